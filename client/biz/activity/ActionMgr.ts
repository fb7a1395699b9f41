import { ActChanllengeExecuteRequest } from '../../../protocol/messages';
import { BaseMgr } from '../../net/BaseMgr';
import { onceOperation } from '../../net/operation';

/** The requests of the activities. */
export class ActionMgr extends BaseMgr {
  static readonly getFightExecute = onceOperation(ActChanllengeExecuteRequest);
}
