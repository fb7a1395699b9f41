/*
 * Adds a tour state in which the combo box was tapped.
 */
import { tour } from '../../../ui/view/tour';

export default tour({
  account: 'middle',
  states: { kinds: { act: (_view, hand) => hand.tap('McGmView comboBox_item') } },
});
