/*
 * Hands the tour the first offered place and the main reply, the pair the detail view's
 * constructor takes.
 */
import { tour } from '../../../../ui/view/tour';
import { askMain, climbTo } from '../tourPlains';

export default tour({
  account: 'rich',
  async args(hand) {
    const info = await askMain(hand);
    return [[info.show[0], info]];
  },
  states: { three: { prepare: (hand) => climbTo(hand, 5, 1) } },
});
