import { tour } from '../../../../ui/view/tour';
import { climb } from './tourLadder';

// At the top the opponents are the same at each opening, so no new figures join the pools while leaks are counted.
export default tour({
  account: 'all',
  prepare: (hand) => climb(hand, 14),
  states: {
    climbing: { account: 'rich' },
    closed: { prepare: (hand) => hand.leap('week') },
  },
});
