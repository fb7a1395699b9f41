import { ActChanllengeExecuteRequest, CommonGiftRequest } from '../../../protocol/messages';
import { BaseMgr } from '../../net/BaseMgr';
import { executeOperation, operation } from '../../net/operation';

/** The requests of the activities. */
export class ActionMgr extends BaseMgr {
  static readonly getFightExecute = executeOperation(ActChanllengeExecuteRequest);
  static readonly getCommonGift = operation(CommonGiftRequest);
}
