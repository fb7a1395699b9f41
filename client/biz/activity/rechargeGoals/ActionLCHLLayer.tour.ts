/*
 * Pays once before the page opens, so that the goals have a payment to count, and waits for the
 * info.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import { payAndGoOn } from '../parts/tourPayment';
import type { ActionLCHLLayer } from './ActionLCHLLayer';

const FIFTY_YUAN = 90005;

export default tour<ActionLCHLLayer>({
  account: 'middle',
  async prepare(hand) {
    await payAndGoOn(hand, FIFTY_YUAN);
  },
  open: inHub(ActHubType.TYPE_活动, ActType.TYPE_累充好礼),
  ready: ({ info }) => info !== undefined,
});
