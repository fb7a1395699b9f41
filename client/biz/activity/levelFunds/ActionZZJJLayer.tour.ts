/*
 * Tours the fund for the campaign inside the hub, first as it stands and then bought, by paying
 * for the charge row that FUND_GOODS gives this type.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import { payAndGoOn } from '../parts/tourPayment';
import type { ActionZZJJLayer } from './ActionZZJJLayer';

export default tour<ActionZZJJLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_福利, ActType.TYPE_征战基金),
  ready: ({ info }) => info !== undefined,
  states: { bought: { prepare: (hand) => payAndGoOn(hand, 91016) } },
});
