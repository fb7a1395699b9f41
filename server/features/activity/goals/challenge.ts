/*
 * Runs a daily set of challenge fights and keeps the best victories over each of them. A request
 * picks one of today's rows and builds the enemy team from it, and the battle mode hands the
 * finished fight to `settle`. That step notes the attempt, pays a victory and offers it to two
 * lists of records, which are shared by all players. The panel and the red point read the player's
 * own progress, while the video answer reads the shared records.
 */
import { CHALLENGE_DAYS, type ChallengeRow, challenges } from '../../../../content/tables/activity/goals/challenge';
import type { Draft } from '../../../../protocol/codec';
import { ActType, CanGet } from '../../../../protocol/enums/activity';
import { FightType } from '../../../../protocol/enums/fight';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActChallengeInfoRequest,
  ActChallengeVideoRequest,
  ActChanllengeExecuteRequest,
  ActChanllengeRequest,
  type ChallengeClear,
} from '../../../../protocol/messages';
import { enemyTeam } from '../../../battle/enemies';
import type { Fought } from '../../../battle/road/fight';
import { battleMode } from '../../../battle/road/mode';
import { pin } from '../../../battle/road/reports';
import { savedTeam } from '../../../battle/road/teams';
import { powerOf } from '../../../battle/team';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import type { Turn } from '../../../game/turn';
import { activity } from '../../../rules/activity/activity';
import { wornFrame } from '../../../rules/player/looks';

const limited = activity(ActType.TYPE_开服限时挑战);
/**
 * A challenge enters `tried` at its first settled fight, won or lost, and `won` at its victory.
 * The first puts out the red point, the second bars another fight.
 */
const progressOf = limited.doc('progress', () => ({ tried: [] as number[], won: [] as number[] }));

/**
 * The day is capped, so from `CHALLENGE_DAYS` on the rows of the last day stay on offer.
 */
function todays(player: Player): ChallengeRow[] {
  const day = Math.min(limited.day(player), CHALLENGE_DAYS);
  return challenges.rows.filter(({ layer }) => layer === day);
}

/** `shelf` is where its report is pinned; a record takes over that of the one it pushes out. */
type Clear = Required<Draft<ChallengeClear>> & { shelf: number };
/**
 * How many records are kept of each kind: one for the least power, three for the fewest rounds.
 */
const PLACES = { power: 1, rounds: 3 };

const clearsOf = (turn: Turn, id: number) =>
  turn.doc(`challenge/${id}`, (): Record<keyof typeof PLACES, Clear[]> => ({ power: [], rounds: [] }));

/** The lowest values come first, and of equal ones the earlier. */
function noteClear(player: Player, id: number, kind: keyof typeof PLACES, value: number, { playback }: Fought): void {
  const best = clearsOf(player.turn, id)[kind];
  // Counts the records that are as good or better. With 4, 6 and 9 on the list, a new 6 gets place
  // 2, behind the earlier 6.
  const place = best.filter((clear) => clear.value <= value).length;
  // Must come before the next line, which would otherwise push out a record for a fight that earns
  // no place.
  if (place >= PLACES[kind]) return;
  // While the list has room, its length is the next free shelf. When it is full, the last record
  // goes and its shelf is used again, so a kind has no more shelves than places.
  const shelf = best.length < PLACES[kind] ? best.length : best.pop()!.shelf;
  const battleCode = pin(player.turn, `challenge/${id}/${kind}/${shelf}`, playback);
  const { nickname, head } = player.profile;
  const holder = { nickname, head, headFrame: wornFrame(player), playerCode: player.code };
  // Inserting at the counted place keeps the list sorted, on which both the count above and the
  // removal of the last record rely.
  best.splice(place, 0, { ...holder, value, battleCode, shelf });
}

const mode = battleMode({
  type: FightType.TYPE_限时挑战,
  execute: ActChanllengeExecuteRequest,
  settle(player, id: number, fought) {
    const { tried, won } = progressOf(player);
    if (!tried.includes(id)) tried.push(id);
    // A lost fight pays nothing and sets no record, but it already counts as tried.
    if (!fought.won) return [];
    won.push(id);
    // Measures the player's own side, which `matchup` puts on the left. The weaker the winning
    // team, the better the record.
    noteClear(player, id, 'power', powerOf(fought.left), fought);
    noteClear(player, id, 'rounds', fought.outcome.rounds, fought);
    return challenges.find(id)!.itemValue;
  },
});

/**
 * Lets through a row of today that the player has not won yet, so its reward cannot be earned
 * twice. The enemy is built from the row and a seed made of the id, with nothing taken from the
 * player.
 */
function matchup(player: Player, id: number) {
  const { playerlv, dps, main, heroid } = todays(player).find((row) => row.id === id) ?? refuse(Result.ActNoOpen);
  if (progressOf(player).won.includes(id)) refuse(Result.ActHadGet);
  const right = enemyTeam({ seed: `challenge${id}`, level: playerlv, power: dps, leader: main, pool: heroid });
  return { left: savedTeam(player), right, about: id };
}

// An enemy who has proved too strong does not keep it lit.
limited.redPoint(RedPointId.活动_限时挑战, (player) =>
  todays(player).some(({ id }) => !progressOf(player).tried.includes(id)),
);

limited.answer(ActChallengeInfoRequest, ({ player }) => ({
  tcs: todays(player).map(({ id }) => {
    // The reward is paid as the fight is settled, so a victory shows as taken at once and there is
    // no state in which it waits to be claimed.
    const victory = progressOf(player).won.includes(id);
    return { id, victory, canget: victory ? CanGet.TAKEN : CanGet.NOT_YET };
  }),
}));

limited.answer(ActChanllengeRequest, ({ req, player }) => ({
  battle: mode.challenge(player, () => matchup(player, req.id)),
}));

limited.answer(ActChallengeVideoRequest, ({ req, turn }) => {
  // The id is looked up first, so an unknown one is refused before a document is opened under its
  // name. Without any victory `bestpower` is undefined and `bestrounds` an empty list.
  const { power, rounds } = clearsOf(turn, challenges.find(req.id)?.id ?? refuse(Result.ParamError));
  return { bestpower: power[0], bestrounds: rounds };
});
