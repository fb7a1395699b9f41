/*
 * Shows the contest hub to a rich account, and locked to a middling one.
 */
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'rich',
  // The list is empty at world level 44, so the world is raised first.
  prepare: (hand) => hand.gm('worldLevel_50'),
  states: { locked: { account: 'middle' } },
});
