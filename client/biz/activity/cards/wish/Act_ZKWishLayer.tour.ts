/*
 * Shows the weekly-card wish layer for a tour, both untouched and after a wish for three gifts.
 */
import { WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import { ActWeeklyCardWishSelectRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { WEEKLY_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_ZKWishLayer } from './Act_ZKWishLayer';

export default tour<Act_ZKWishLayer>({
  account: 'middle',
  ...inEvent(WEEKLY_CARDS, WeeklyTab.WISH),
  // Waits for the first response, since gifts starts out empty and the lanterns have no goods
  // before it.
  ready: ({ gifts }) => gifts.length > 0,
  states: { wished: { prepare: (hand) => hand.ask(ActWeeklyCardWishSelectRequest, { selectids: [1, 3, 4] }) } },
});
