/*
 * Opens the besieged city after its first gate has fallen.
 */
import { tour } from '../../../../ui/view/tour';
import { askSiege, firstGateHasFallen, siegeUntil } from './tourSiege';

export default tour({
  account: 'rich',
  prepare: (hand) => siegeUntil(hand, firstGateHasFallen),
  // The record is the argument itself here, since this constructor takes it bare and not inside an
  // array.
  args: async (hand) => [await askSiege(hand)],
});
