import { tour } from '../../../../../ui/view/tour';
import { leapToMonday, razeFort } from '../tourBattle';

export default tour({
  account: 'all',
  prepare: (hand) => leapToMonday(hand, 12),
  args: async (hand) => [await razeFort(hand)],
  frames: [3000],
});
