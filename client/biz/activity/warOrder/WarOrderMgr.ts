import {
  WarOrderClimbPanelRequest,
  WarOrderClimbRewardRequest,
  WarOrderDailyPanelRequest,
  WarOrderDailyRewardRequest,
} from '../../../../protocol/messages';
import type { CfgKey, CfgTable } from '../../../core/cfg/CfgTable';
import { CfgTables } from '../../../core/cfg/CfgTables';
import type { RowOf } from '../../../core/cfg/rows';
import { Res } from '../../../core/res/Res';
import { BaseMgr } from '../../../net/BaseMgr';
import { bareOperation, operation } from '../../../net/operation';

const TableType = {
  BUY_ORDER_REWARD: Res.CONFIG.WARORDER_BUY_ORDER_REWARD,
  DAILY_ORDER: Res.CONFIG.WARORDER_DAILY_ORDER,
  CLIMB_ORDER: Res.CONFIG.WARORDER_CLIMB_ORDER,
  ALL_WELFARE: Res.CONFIG.WARORDER_ALL_WELFARE,
} as const;
type TableKey = keyof typeof TableType;
type Row<Key extends TableKey> = RowOf<(typeof TableType)[Key]>;

/** The tables and requests of the two war orders. */
export class WarOrderMgr extends BaseMgr {
  static readonly TableType = TableType;

  static readonly getWarOrderDailyPanelInfo = bareOperation(WarOrderDailyPanelRequest);
  static readonly getWarOrderClimbPanelInfo = bareOperation(WarOrderClimbPanelRequest);
  static readonly sendWarOrderDailyReward = operation(WarOrderDailyRewardRequest);
  static readonly sendWarOrderClimbReward = operation(WarOrderClimbRewardRequest);

  static getTable<Key extends TableKey>(key: Key): CfgTable<Row<Key>> {
    return CfgTables.getTable(TableType[key]);
  }

  static getCfg<Key extends TableKey = 'BUY_ORDER_REWARD'>(
    id: CfgKey,
    key: Key = 'BUY_ORDER_REWARD' as Key,
    field?: string,
  ): Row<Key> | undefined {
    return WarOrderMgr.getTable(key).getCfg(id, field);
  }
}
