import { ChibiChanllengeBattleClearRequest, ChibiChanllengeExecuteRequest } from '../../../../protocol/messages';
import { BaseMgr } from '../../../net/BaseMgr';
import { clearOperation, executeOperation } from '../../../net/operation';

/** The requests of the glory battlefield's events. */
export class GWarMgr extends BaseMgr {
  static readonly getHSCBFightExecute = executeOperation(ChibiChanllengeExecuteRequest);
  static readonly clearHSCBFight = clearOperation(ChibiChanllengeBattleClearRequest);
}
