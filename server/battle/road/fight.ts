/** A battle from its teams to its report, and what all kinds of mode share. */
import { battles } from '../../../content/tables/battle/battles';
import { type ItemValue, summed } from '../../../content/tables/values';
import { FightResult, type FightType } from '../../../protocol/enums/fight';
import type { Player } from '../../game/player';
import type { Turn } from '../../game/turn';
import { grant } from '../../rules/goods/goods';
import { playbackOf } from '../playback';
import { type Battle, type Outcome, simulate } from '../simulate';
import { fileReport, type Report } from './reports';

/** The left team is the player's. */
export type Teams = Pick<Battle, 'left' | 'right'>;

export interface Fought extends Teams {
  won: boolean;
  outcome: Omit<Outcome, 'script' | 'statistic'>;
  playback: Report;
}

/** For a type that the battle table does not list. */
const USUAL_ROUNDS = 20;

export const roundsOf = (type: FightType): number => battles.find(type)?.huihe ?? USUAL_ROUNDS;

export const drawSeed = (turn: Turn): number => turn.random.below(2 ** 32);

/** Fights and files the report. It is played from `start` on: a battle that follows another gives that one's end. */
export function fight(
  player: Player,
  type: FightType,
  { left, right }: Teams,
  { seed = drawSeed(player.turn), start = player.turn.now }: { seed?: number | string; start?: number } = {},
): Fought {
  const battle = { left, right, seed, rounds: roundsOf(type) };
  const whole = simulate(battle);
  const playback = fileReport(player, type, (code) => playbackOf(battle, whole, { type, code, now: start }));
  const { script, statistic, ...outcome } = whole;
  return { left, right, won: outcome.result === FightResult.WIN, outcome, playback };
}

/** A battle that counts as soon as it is answered. `reply` has the fields that all such replies share. */
export function fightAtOnce(
  player: Player,
  type: FightType,
  teams: Teams,
  pays: (fought: Fought) => readonly ItemValue[],
) {
  const fought = fight(player, type, teams);
  const { playback } = fought;
  const rewards = grant(player, summed(pays(fought)));
  return { ...fought, reply: { battleResp: { playback }, battleResult: playback.result, rewards } };
}
