/*
 * Shows the picker in two states: place 2 with nothing worn, and place 4 with piece 43104 worn.
 */
import { EquipSelectMode } from '../../../../../core/enums/popups';
import { tour } from '../../../../../ui/view/tour';

const hero = { base: { code: 'h1' } };

export default tour({
  account: 'rich',
  args: [[EquipSelectMode.PUT_ON, 2, hero]],
  states: { change: { args: [[EquipSelectMode.CHANGE, 4, hero, 43104]] } },
});
