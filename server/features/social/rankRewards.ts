/** The milestones of the rankings: who reaches one first is named, and every player may claim its reward. */
import { type MilestoneRow, rankSchedule } from '../../../content/tables/social/rankSchedule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { MilestoneState } from '../../../protocol/enums/social';
import { RankProgressRewardDrawRequest, RankProgressRewardInfoRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { onChange } from '../../game/changes';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import type { Turn } from '../../game/turn';
import { claim } from '../../rules/goods/claim';
import { rankedPlayer } from '../../rules/player/cards';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { admitted } from '../../rules/player/playerIndex';
import {
  bestRival,
  campaignRanks,
  powerRanks,
  type RankKind,
  scoreIn,
  towerRanks,
  type Values,
} from '../../rules/social/serverRanks';

/**
 * Each ranking is paired with its own badge. The list serves both to look a ranking up by the type
 * in a request and to hook up changes and badges at load.
 */
const KINDS = [
  [campaignRanks, RedPointId.排行榜_进度宝箱_征战],
  [towerRanks, RedPointId.排行榜_进度宝箱_修炼塔],
  [powerRanks, RedPointId.排行榜_进度宝箱_战力],
] as const;

/** The real players who were at a milestone before all others. Invented ones never fall back, and need no entry. */
const pioneersOf = (turn: Turn) => turn.doc('milestones', (): { id: number; code: string }[] => []);
/**
 * The ids of the milestones whose reward this player has claimed. The document shares its name
 * with the pioneers' one, but it is kept under the player and not under the turn.
 */
const takenBy = (player: Player) => player.doc('milestones', (): number[] => []);

const rowsOf = (kind: RankKind) => rankSchedule.rows.filter(({ type }) => type === kind.type);

/**
 * A recorded pioneer goes before the best rival, and undefined means that nobody has been there.
 * With a condition of 100 and no entry, a rival at 120 is named and one at 80 is not.
 */
function firstAt(turn: Turn, kind: RankKind, { id, condition }: MilestoneRow): string | undefined {
  const { code, score } = bestRival(turn, kind);
  return admitted(turn, pioneersOf(turn)).find((one) => one.id === id)?.code ?? (score >= condition ? code : undefined);
}

/**
 * Milestones that nobody has reached are left out. The state depends on the player's own claims
 * alone, not on his own score.
 */
const reached = (player: Player, kind: RankKind) =>
  rowsOf(kind).flatMap((row) => {
    const finishplayercode = firstAt(player.turn, kind, row);
    const state = takenBy(player).includes(row.id) ? MilestoneState.CLAIMED : MilestoneState.CLAIMABLE;
    return finishplayercode ? [{ id: row.id, state, finishplayercode }] : [];
  });

const kindOf = (type: number) => KINDS.find(([kind]) => kind.type === type)?.[0] ?? refuse(Result.ParamError);

answer(RankProgressRewardInfoRequest, ({ req: { type }, player, turn }) => {
  const rfinfos = reached(player, kindOf(type));
  // One player may be first at several milestones, and the set has his card sent once.
  const codes = new Set(rfinfos.map(({ finishplayercode }) => finishplayercode));
  return { rfinfos, psiminfos: [...codes].map((code) => rankedPlayer(turn, code)) };
});

answer(RankProgressRewardDrawRequest, ({ req: { type, id }, player, turn, grant }) => {
  const kind = kindOf(type);
  checkOpen(player, kind.opens);
  // The search stays within the chosen ranking, so the id of another ranking's milestone is
  // refused.
  const row = rowsOf(kind).find((one) => one.id === id) ?? refuse(Result.ParamError);
  const codes = { taken: Result.TaskRewarded, early: Result.TaskCantReward };
  claim(takenBy(player), id, firstAt(turn, kind, row) !== undefined, codes);
  return { rewards: grant(row.itemValue) };
});

for (const [kind, badge] of KINDS) {
  onChange<Values>(kind.doc, ({ turn, code }, after, before) => {
    const [from, to] = [scoreIn(kind, before), scoreIn(kind, after)];
    // One change may pass several milestones: from 90 to 250 it passes both 100 and 200. A score
    // that was already at 100 does not pass it again, and firstAt keeps out those who come after a
    // pioneer or a rival.
    for (const row of rowsOf(kind))
      if (from < row.condition && row.condition <= to && !firstAt(turn, kind, row))
        pioneersOf(turn).push({ id: row.id, code });
  });

  // The badge needs the ranking's function to be open, as the claim does; otherwise it would light
  // for a reward that is refused.
  redPoint(
    badge,
    (player) =>
      isOpen(player, kind.opens) && reached(player, kind).some(({ state }) => state === MilestoneState.CLAIMABLE),
  );
}
