/*
 * Opens the sale of one piece and raises its count once.
 */
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'rich',
  args: [[{ id: 13104 }]],
  act: (_view, hand) => hand.tap('EquipSellLayer btn_add'),
});
