/*
 * Feeds the result layer with what razeFort resolves to.
 */
import { tour } from '../../../../../ui/view/tour';
import { razeFort } from '../tourBattle';

export default tour({
  account: 'all',
  prepare: (hand) => hand.leapToWeekday(0, 12),
  args: async (hand) => [await razeFort(hand)],
  frames: [3000],
});
