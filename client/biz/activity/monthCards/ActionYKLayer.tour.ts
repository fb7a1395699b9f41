/*
 * Shows the month cards inside their hub on the middle account. Its state makes one payment first,
 * large enough to start the noble card.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import { payAndGoOn } from '../parts/tourPayment';
import type { ActionYKLayer } from './ActionYKLayer';

const FIFTY_YUAN = 90005;

export default tour<ActionYKLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_福利, ActType.TYPE_尊贵月卡),
  ready: ({ info }) => info !== undefined,
  states: { running: { prepare: (hand) => payAndGoOn(hand, FIFTY_YUAN) } },
});
