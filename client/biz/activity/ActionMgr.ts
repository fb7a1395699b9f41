import { ActChanllengeExecuteRequest } from '../../../protocol/messages';
import { BaseMgr } from '../../net/BaseMgr';
import { executeOperation } from '../../net/operation';

/** The requests of the activities. */
export class ActionMgr extends BaseMgr {
  static readonly getFightExecute = executeOperation(ActChanllengeExecuteRequest);
}
