import { tour } from '../../../../ui/view/tour';

/** The world needs its time to reach the contest. */
export default tour({
  account: 'rich',
  prepare: (hand) => hand.leap(30 * 86_400_000),
  states: { locked: { account: 'middle' } },
});
