/*
 * Adds a state with a new account raised by a server command.
 */
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  states: { unranked: { account: 'new', prepare: (hand) => hand.gm('levelUp_30') } },
});
