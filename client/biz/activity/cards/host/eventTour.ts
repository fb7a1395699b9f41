import type { Hand } from '../../../../app/dev/play/Hand';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { CardEvent } from './events';

/** The `prepare` of a tour: the event runs, whichever week it is. */
export const during =
  ({ type }: CardEvent) =>
  (hand: Hand) =>
    hand.gm(`activity_${type}_1`);

/** For the tour of a page: `tour({ account, ...inEvent(FLIP_CARDS, FlipTab.SHOP) })`. */
export const inEvent = (event: CardEvent, tab: number) => ({
  prepare: during(event),
  open: () => ServiceHub.ui.showView(event.host, [tab]),
});
