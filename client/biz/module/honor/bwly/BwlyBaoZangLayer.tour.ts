/*
 * Shows the treasure dialog for a siege at `CHOSEN` and, with another account, for one at `HELD`.
 */
import { SiegeState } from '../../../../../protocol/enums/siege';
import { tour } from '../../../../ui/view/tour';
import { siegeAt } from './tourSiege';

export default tour({
  account: 'rich',
  // The inner array is the single argument that the constructor takes apart as `[record]`.
  args: async (hand) => [[await siegeAt(hand, SiegeState.CHOSEN)]],
  states: { guard: { account: 'all', args: async (hand) => [[await siegeAt(hand, SiegeState.HELD)]] } },
});
