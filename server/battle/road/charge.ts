/** The anger that the match-3 phase gives. It is all that the server takes of a line-up that the client sends. */
import { Position } from '../../../protocol/enums/fight';
import type { BattleReq } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { daily, SECOND } from '../../game/time/periods';
import { lineupOf } from '../playback';
import type { Team } from '../team';
import type { Teams } from './fight';

const MOST_ANGER = 12;
/** What the luckiest of many played boards had won after one move, and then by the second. */
const [AT_ONCE, PER_SECOND] = [20, 8];

type Angers = readonly { position?: number; anger?: number }[];

const angerAt = (format: Angers, slot: number) =>
  format.find(({ position }) => position === Position.FUL + slot)?.anger;

/** What the day's last match-3 phase gained, by slot. */
const lastOf = (player: Player) => player.doc<{ gains?: Record<number, number> }>('charge', () => ({}), daily);

/** Whether there is a charge for a quick challenge to inherit. */
export const chargedToday = (player: Player): boolean => lastOf(player).gains !== undefined;

function withAngers(teams: Teams, angerOf: (slot: number, usual: number) => number): Team {
  const { format } = lineupOf(teams);
  const heroes = teams.left.heroes.map((hero) => {
    const usual = angerAt(format, hero.slot);
    return usual === undefined ? hero : { ...hero, anger: Math.min(angerOf(hero.slot, usual), MOST_ANGER) };
  });
  return { ...teams.left, heroes };
}

/** The left team with the angers that the client reports, as far as they can have been won since the challenge. */
export function charged(player: Player, teams: Teams, battleReq: BattleReq | null, challenged: number): Team {
  const gains: Record<number, number> = {};
  lastOf(player).gains = gains;
  let left = AT_ONCE + Math.floor((PER_SECOND * (player.turn.now - challenged)) / SECOND);
  return withAngers(teams, (slot, usual) => {
    const named = Math.min(angerAt(battleReq?.format ?? [], slot) ?? usual, MOST_ANGER);
    const gain = Math.min(Math.max(named - usual, 0), left);
    left -= gain;
    gains[slot] = gain;
    return usual + gain;
  });
}

export function chargedAsBefore(player: Player, teams: Teams): Team {
  const { gains } = lastOf(player);
  return gains ? withAngers(teams, (slot, usual) => usual + (gains[slot] ?? 0)) : teams.left;
}
