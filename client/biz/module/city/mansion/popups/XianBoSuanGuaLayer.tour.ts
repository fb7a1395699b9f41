/*
 * Shows the popup untouched, and with the second card tapped.
 */
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'rich',
  states: { chosen: { act: (_, hand) => hand.tap('XianBoSuanGuaLayer box_cards[1] img_icon') } },
});
