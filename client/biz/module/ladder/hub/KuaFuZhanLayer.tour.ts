/*
 * Shows the hub open, and with a card still locked.
 */
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'all',
  states: { locked: { account: 'middle', prepare: (hand) => hand.gm('levelUp_92') } },
});
