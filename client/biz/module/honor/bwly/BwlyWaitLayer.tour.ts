/*
 * Shows the city layer to a tour as the 'rich' account, moving the clock with siegeAt and handing
 * the resulting record to the constructor.
 */
import { SiegeState } from '../../../../../protocol/enums/siege';
import type { Hand } from '../../../../app/dev/play/Hand';
import { tour } from '../../../../ui/view/tour';
import { siegeAt } from './tourSiege';

const at = (state: SiegeState) => ({ args: async (hand: Hand) => [await siegeAt(hand, state)] });

export default tour({
  account: 'rich',
  ...at(SiegeState.CHOSEN),
  states: { vacant: at(SiegeState.VACANT), held: at(SiegeState.HELD), taken: at(SiegeState.TAKEN) },
});
