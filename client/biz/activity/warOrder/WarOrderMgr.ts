/*
 * Gives the war order screens their four config tables under short keys, and one claim operation
 * for each kind of order.
 */
import { WarOrderClimbRewardRequest, WarOrderDailyRewardRequest } from '../../../../protocol/messages';
import { rowGetter, tableGetter } from '../../../core/cfg/ownTables';
import { Res } from '../../../core/res/Res';
import { BaseMgr } from '../../../net/BaseMgr';
import { operation } from '../../../net/operation';

const TableType = {
  BUY_ORDER_REWARD: Res.CONFIG.WARORDER_BUY_ORDER_REWARD,
  DAILY_ORDER: Res.CONFIG.WARORDER_DAILY_ORDER,
  CLIMB_ORDER: Res.CONFIG.WARORDER_CLIMB_ORDER,
  ALL_WELFARE: Res.CONFIG.WARORDER_ALL_WELFARE,
} as const;

/** The tables and requests of the two war orders. */
export class WarOrderMgr extends BaseMgr {
  static readonly TableType = TableType;
  static readonly getTable = tableGetter(TableType);
  /**
   * Tied to the table of purchasable orders, so callers pass only the kind. `offerOrder` allows
   * for a missing row.
   */
  static readonly getCfg = rowGetter(TableType, 'BUY_ORDER_REWARD');

  /**
   * Both claims take the same `{ type, id }`, which lets `claimReward` choose between them by kind
   * alone.
   */
  static readonly sendWarOrderDailyReward = operation(WarOrderDailyRewardRequest);
  static readonly sendWarOrderClimbReward = operation(WarOrderClimbRewardRequest);
}
