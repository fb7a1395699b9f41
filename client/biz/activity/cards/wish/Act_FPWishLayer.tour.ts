/*
 * Shows the flip-card wish layer for a tour, both untouched and after a wish for three gifts.
 */
import { FlipTab } from '../../../../../protocol/enums/cardEvents';
import { ActFlopCardWishSelectRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { FLIP_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_FPWishLayer } from './Act_FPWishLayer';

export default tour<Act_FPWishLayer>({
  account: 'middle',
  ...inEvent(FLIP_CARDS, FlipTab.WISH),
  // The list of gifts is empty until the first response has been shown.
  ready: ({ gifts }) => gifts.length > 0,
  states: { wished: { prepare: (hand) => hand.ask(ActFlopCardWishSelectRequest, { selectids: [1, 3, 4] }) } },
});
