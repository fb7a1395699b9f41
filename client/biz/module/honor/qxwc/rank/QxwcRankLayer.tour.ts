/*
 * Shows the ranking as it opens, and with the raid played to floor 4.
 */
import { tour } from '../../../../../ui/view/tour';
import { raidUntil } from '../tourRaid';

export default tour({
  account: 'rich',
  states: { placed: { prepare: (hand) => raidUntil(hand, ({ stage }) => stage === 4) } },
});
