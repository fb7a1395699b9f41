/*
 * Gives the rest of the client static access to the tower's tables and requests, so no instance is
 * needed. A fight uses two of them in turn: `getFightExecute` to run it and `clearFight` to settle
 * it.
 */
import {
  TowerChanllengeBattleClearRequest,
  TowerChanllengeExecuteRequest,
  TowerPassRewardRequest,
} from '../../../../protocol/messages';
import { rowGetter, tableGetter } from '../../../core/cfg/ownTables';
import { Res } from '../../../core/res/Res';
import { BaseMgr } from '../../../net/BaseMgr';
import { clearOperation, executeOperation, operation } from '../../../net/operation';

const { TOWER, TOWER_LVREWARD, TOWER_ZHULI_GIFT } = Res.CONFIG;
/**
 * The one list of tables that both getters below are built from.
 */
const TableType = { TOWER, TOWER_LVREWARD, TOWER_ZHULI_GIFT } as const;

/** The tables and requests of the tower. */
export class TowerMgr extends BaseMgr {
  static readonly TableType = TableType;
  static readonly getTable = tableGetter(TableType);
  /**
   * Reads rows of `TOWER` only; the other two tables are reached through `getTable`.
   */
  static readonly getCfg = rowGetter(TableType, 'TOWER');

  static readonly buyZhuliGift = operation(TowerPassRewardRequest);
  static readonly getFightExecute = executeOperation(TowerChanllengeExecuteRequest);
  static readonly clearFight = clearOperation(TowerChanllengeBattleClearRequest);
}
