import {
  TowerChanllengeBattleClearRequest,
  TowerChanllengeExecuteRequest,
  TowerPassRewardRequest,
  TowerPassUIRequest,
  TowerTaskRequest,
} from '../../../../protocol/messages';
import type { CfgKey, CfgTable } from '../../../core/cfg/CfgTable';
import { CfgTables } from '../../../core/cfg/CfgTables';
import type { RowOf } from '../../../core/cfg/rows';
import { Res } from '../../../core/res/Res';
import { BaseMgr } from '../../../net/BaseMgr';
import { bareOperation, clearOperation, executeOperation, operation } from '../../../net/operation';

const { TOWER, TOWER_LVREWARD, TOWER_ZHULI_GIFT } = Res.CONFIG;
const TableType = { TOWER, TOWER_LVREWARD, TOWER_ZHULI_GIFT } as const;
type TableKey = keyof typeof TableType;
type Row<Key extends TableKey> = RowOf<(typeof TableType)[Key]>;

/** The tables and requests of the tower. */
export class TowerMgr extends BaseMgr {
  static readonly TableType = TableType;

  static readonly getTaskInfo = bareOperation(TowerTaskRequest);
  static readonly getZhuliInfo = bareOperation(TowerPassUIRequest);
  static readonly buyZhuliGift = operation(TowerPassRewardRequest);
  static readonly getFightExecute = executeOperation(TowerChanllengeExecuteRequest);
  static readonly clearFight = clearOperation(TowerChanllengeBattleClearRequest);

  static getTable<Key extends TableKey>(key: Key): CfgTable<Row<Key>> {
    return CfgTables.getTable(TableType[key]);
  }

  static getCfg<Key extends TableKey = 'TOWER'>(
    id: CfgKey,
    key: Key = 'TOWER' as Key,
    field?: string,
  ): Row<Key> | undefined {
    return TowerMgr.getTable(key).getCfg(id, field);
  }
}
