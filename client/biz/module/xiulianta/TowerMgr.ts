import { TowerChanllengeBattleClearRequest, TowerChanllengeExecuteRequest } from '../../../../protocol/messages';
import { BaseMgr } from '../../../net/BaseMgr';
import { clearOperation, executeOperation } from '../../../net/operation';

/** The requests of the tower. */
export class TowerMgr extends BaseMgr {
  static readonly getFightExecute = executeOperation(TowerChanllengeExecuteRequest);
  static readonly clearFight = clearOperation(TowerChanllengeBattleClearRequest);
}
