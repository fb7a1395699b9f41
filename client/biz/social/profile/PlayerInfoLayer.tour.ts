/*
 * Shows the player page on a rich account, and with the provinces unfolded on a new one.
 */
import { tour } from '../../../ui/view/tour';

export default tour({
  account: 'rich',
  states: { provinces: { account: 'new', act: (_view, hand) => hand.tap('PlayerInfoLayer btn_sheng') } },
});
