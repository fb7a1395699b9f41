/** What the tables and a panel record say about a war order. */
import type { OrderRewards, WarOrderKind, WelfareRow } from '../../../../content/tables/activity/goals/warOrders';
import type { ItemValue } from '../../../../content/tables/values';
import { ActType } from '../../../../protocol/enums/activity';
import type { Values } from '../../../../protocol/enums/values';
import { WarOrderMgr } from './WarOrderMgr';

export const DAILY = ActType.TYPE_日常战令;
export const CLIMB = ActType.TYPE_爬塔战令;

export const WarOrderRewardState = { NOT_AVAILABLE: 1, AVAILABLE: 2, GET_IT_AGAIN: 3 } as const;
export const WarOrderWelfareState = { ...WarOrderRewardState, RECEIVED: 4 } as const;
export type RowState = Values<typeof WarOrderWelfareState>;

/** What the panel replies of both kinds share, with the kind as its `id`. */
export interface OrderPanel {
  id: WarOrderKind;
  cost: boolean;
  costTimes: number;
  rewardIds: readonly number[];
  costRewardIds: readonly number[];
  allRewardIds: readonly number[];
  allCostRewardIds: readonly number[];
}

export interface Level extends OrderRewards {
  kind: WarOrderKind;
  /** The level, or the floor. */
  id: number;
}

export const levelsOf = (kind: WarOrderKind): Level[] =>
  kind === DAILY
    ? WarOrderMgr.getTable('DAILY_ORDER').rows.map((row) => ({ ...row, kind, id: row.lv }))
    : WarOrderMgr.getTable('CLIMB_ORDER').rows.map((row) => ({ ...row, kind, id: row.layer }));

export const welfareOf = (kind: WarOrderKind) => WarOrderMgr.getTable('ALL_WELFARE').getCfgs('type', kind);

/** The level that a score reaches, and the points of the next one, or of the last. */
export function dailyStanding(score: number): { level: number; goal: number } {
  const points = WarOrderMgr.getTable('DAILY_ORDER').rows.map(({ dailyUpPoint }) => dailyUpPoint);
  const level = points.filter((needed) => needed <= score).length;
  return { level, goal: points[level] ?? points.at(-1)! };
}

/** The paid rewards of all levels, each kind of goods once. */
export function advancedTotals(kind: WarOrderKind): ItemValue[] {
  const totals: ItemValue[] = [];
  for (const goods of levelsOf(kind).flatMap(({ PayRewardValue }) => PayRewardValue)) {
    const total = totals.find(({ type, id }) => type === goods.type && id === goods.id);
    if (total) total.count += goods.count;
    else totals.push({ ...goods });
  }
  return totals;
}

function stateOf(isReached: boolean, isBought: boolean, hasFree: boolean, hasPaid: boolean): RowState {
  if (hasFree && hasPaid) return WarOrderWelfareState.RECEIVED;
  if (!isReached) return WarOrderRewardState.NOT_AVAILABLE;
  return hasFree && !isBought ? WarOrderRewardState.GET_IT_AGAIN : WarOrderRewardState.AVAILABLE;
}

export const levelState = (info: OrderPanel, id: number, reached: number) =>
  stateOf(reached >= id, info.cost, info.rewardIds.includes(id), info.costRewardIds.includes(id));

export const welfareState = (info: OrderPanel, { id, buyNumber }: WelfareRow) =>
  stateOf(info.costTimes >= buyNumber, info.cost, info.allRewardIds.includes(id), info.allCostRewardIds.includes(id));

export const hasOpenWelfare = (info: OrderPanel): boolean =>
  welfareOf(info.id).some((row) => welfareState(info, row) === WarOrderWelfareState.AVAILABLE);
