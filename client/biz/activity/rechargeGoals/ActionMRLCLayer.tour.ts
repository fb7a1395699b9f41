/*
 * Pays and then claims goal 1 before the page opens, so that the page is shown with a claim behind
 * it.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { ActMrlcDrawRewardRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import { payAndGoOn } from '../parts/tourPayment';
import type { ActionMRLCLayer } from './ActionMRLCLayer';

const FIFTY_YUAN = 90005;

export default tour<ActionMRLCLayer>({
  account: 'middle',
  async prepare(hand) {
    await payAndGoOn(hand, FIFTY_YUAN);
    // The claim comes after the payment, since the sum paid is what a goal is measured by.
    await hand.ask(ActMrlcDrawRewardRequest, { id: 1 });
  },
  open: inHub(ActHubType.TYPE_活动, ActType.TYPE_每日累充),
  ready: ({ info }) => info !== undefined,
});
