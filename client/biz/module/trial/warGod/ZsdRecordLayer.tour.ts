/*
 * Shows the victory list of seat 204, as it stands and after a challenge.
 */
import { GodWarChanllengeExecuteRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'all',
  args: [{ id: 204 }],
  states: { won: { prepare: (hand) => hand.ask(GodWarChanllengeExecuteRequest, { id: 204, evolve: 5 }) } },
});
