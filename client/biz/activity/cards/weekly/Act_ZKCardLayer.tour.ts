/*
 * Tours the weekly cards in three states: as first opened, on the second tab, and on the third tab
 * after a payment. The payment belongs to `prepare`, the taps to `act`.
 */
import { WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import { tour } from '../../../../ui/view/tour';
import { payAndGoOn } from '../../parts/tourPayment';
import { WEEKLY_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_ZKCardLayer } from './Act_ZKCardLayer';

export default tour<Act_ZKCardLayer>({
  account: 'middle',
  ...inEvent(WEEKLY_CARDS, WeeklyTab.CARDS),
  ready: ({ info }) => Boolean(info),
  states: {
    second: { act: (_view, hand) => hand.tap('Act_ZKCardLayer img_type2') },
    bought: { prepare: (hand) => payAndGoOn(hand, 92613), act: (_view, hand) => hand.tap('Act_ZKCardLayer img_type3') },
  },
});
