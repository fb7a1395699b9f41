/*
 * Offers the two requests of the practice as static functions: the panel's through
 * `bareOperation`, and the reward's through `operation`. It keeps no state.
 */
import { ActPracticeAchievePanelRequest, ActPracticeAchieveRewardRequest } from '../../../../../protocol/messages';
import { BaseMgr } from '../../../../net/BaseMgr';
import { bareOperation, operation } from '../../../../net/operation';

/** The requests of the week's practice. */
export class ActPracticeAchieveMgr extends BaseMgr {
  static readonly getActPracticeAchievePanelInfo = bareOperation(ActPracticeAchievePanelRequest);
  static readonly sendActPracticeAchieveReward = operation(ActPracticeAchieveRewardRequest);
}
