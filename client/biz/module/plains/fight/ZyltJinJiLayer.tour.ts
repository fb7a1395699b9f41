/*
 * Stages the promotion scene at level 1 with the match barred, and at level 4 with it allowed.
 */
import { tour } from '../../../../ui/view/tour';
import { climbTo } from '../tourPlains';

export default tour({
  account: 'rich',
  args: [[1, false]],
  states: { last: { prepare: (hand) => climbTo(hand, 4, 10), args: [[4, true]] } },
});
