/** The four rankings that the whole server is measured by. */
import { LAST_STAGE, stages } from '../../../content/tables/campaign/campaign';
import { stageLevel } from '../../../content/tables/campaign/stageFights';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RankType } from '../../../protocol/enums/social';
import type { Player } from '../../game/player';
import type { Turn } from '../../game/turn';
import { arenaBoard } from '../contest/arena/arena';
import { type Rival, rival } from '../player/rivals';
import { rivalFloor, towerRanking } from '../trial/tower';
import { ranking } from './ranking';

export interface RankKind {
  type: RankType;
  opens: FuncModule;
  board: ReturnType<typeof ranking>;
  /** Never more than that of a stronger one, nor less than on the day before. */
  invented(rival: Rival): number;
  /** Under this name the value travels in an entry, and stands in the player's document `doc`. */
  field: 'mapId' | 'floor' | 'power';
  doc: string;
  /** The value of one who has done nothing yet. A score is what lies above it. */
  base: number;
}

export type Values = Partial<Record<RankKind['field'], number>>;

const stageByLevel: number[] = [];
/** The last stage is left to real players: a tie goes to the invented, and nobody could ever be first again. */
const rivalStages = ({ level }: Rival) =>
  (stageByLevel[level] ??= stages.rows.findLast(({ id }) => id < LAST_STAGE && stageLevel(id) <= level)?.id ?? 0);
const rivalPower = ({ power }: Rival) => power;

const boardOf = (name: string, invented: RankKind['invented']) => ({ invented, board: ranking({ name, invented }) });

export const campaignRanks: RankKind = {
  type: RankType.TYPE_ZHENGZHAN,
  opens: FuncModule.TYPE_野外排行榜,
  ...boardOf('campaign', rivalStages),
  field: 'mapId',
  doc: 'campaign',
  base: 1,
};
export const towerRanks: RankKind = {
  type: RankType.TYPE_XIULIANTA,
  opens: FuncModule.TYPE_镇妖塔排行榜,
  invented: rivalFloor,
  board: towerRanking,
  field: 'floor',
  doc: 'tower',
  base: 0,
};
/** The arena keeps its board, and answers for it, by itself. */
export const arenaRanks = {
  type: RankType.TYPE_JINGJICHANG,
  opens: FuncModule.TYPE_论道会排行榜,
  board: arenaBoard,
  base: 0,
};
export const powerRanks: RankKind = {
  type: RankType.TYPE_ZHANLI,
  opens: FuncModule.TYPE_战力排行榜,
  ...boardOf('power', rivalPower),
  field: 'power',
  doc: 'power',
  base: 0,
};

export const RANK_KINDS = [campaignRanks, towerRanks, arenaRanks, powerRanks];

export const scoreIn = ({ field, base }: RankKind, values: Values = {}): number => (values[field] ?? base) - base;

/** The best of the invented players. */
export function bestRival(turn: Turn, kind: RankKind) {
  const strongest = rival(turn, 0);
  return { code: strongest.code, score: kind.invented(strongest) };
}

/** It does not read the board, so a red point may ask this without waking at everybody's progress. */
export const isFirst = (player: Player, kind: RankKind): boolean =>
  scoreIn(kind, player.find<Values>(kind.doc)) > bestRival(player.turn, kind).score && kind.board.isLedBy(player);
