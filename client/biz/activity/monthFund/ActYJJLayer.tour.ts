/*
 * Shows the fund dialog on the middle account. Its state buys the second tier and opens that tab.
 */
import { tour } from '../../../ui/view/tour';
import { payAndGoOn } from '../parts/tourPayment';
import type { ActYJJLayer } from './ActYJJLayer';

const FIFTY_YUAN = 90005;
const SECOND_TIER = 91014;

export default tour<ActYJJLayer>({
  account: 'middle',
  ready: ({ info }) => info !== undefined,
  states: {
    bought: {
      // The month card is listed first, since the fund is refused without it.
      prepare: (hand) => payAndGoOn(hand, FIFTY_YUAN, SECOND_TIER),
      act: (_view, hand) => hand.tap('ActYJJLayer img_type2'),
    },
  },
});
