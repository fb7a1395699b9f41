/*
 * Tours the flip-card shop inside its event window, as it stands and after payments that use up
 * packs.
 */
import { FlipTab } from '../../../../../protocol/enums/cardEvents';
import { tour } from '../../../../ui/view/tour';
import { payAndGoOn } from '../../parts/tourPayment';
import { FLIP_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_FPShopLayer } from './Act_FPShopLayer';

export default tour<Act_FPShopLayer>({
  account: 'middle',
  ...inEvent(FLIP_CARDS, FlipTab.SHOP),
  // The view counts as ready once `info` has been set.
  ready: ({ info }) => info !== undefined,
  states: { soldOut: { prepare: (hand) => payAndGoOn(hand, 92501, 92501, 92501, 92502) } },
});
