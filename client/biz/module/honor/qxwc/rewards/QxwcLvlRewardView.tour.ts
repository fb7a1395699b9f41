/*
 * Opens the view on the record the server gives, and again with passStage set to 25.
 */
import { tour } from '../../../../../ui/view/tour';
import { askRaid } from '../tourRaid';

export default tour({
  account: 'rich',
  args: async (hand) => [await askRaid(hand)],
  states: { deep: { args: async (hand) => [{ ...(await askRaid(hand)), passStage: 25 }] } },
});
