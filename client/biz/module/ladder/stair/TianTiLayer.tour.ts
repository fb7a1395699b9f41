import { tour } from '../../../../ui/view/tour';
import { climb } from './tourLadder';

export default tour({
  account: 'rich',
  states: {
    climbed: { prepare: (hand) => climb(hand, 4) },
    closed: { prepare: (hand) => hand.leap('week') },
  },
});
