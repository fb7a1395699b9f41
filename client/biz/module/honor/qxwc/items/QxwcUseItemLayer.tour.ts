/*
 * Shows the item dialog on a hard floor, for kind 0 and for kind 1.
 */
import { tour } from '../../../../../ui/view/tour';
import { openHardFloor, shownMap } from '../tourPopups';

export default tour({
  account: 'middle',
  prepare: openHardFloor,
  args: () => [[0, shownMap()]],
  states: { poison: { args: () => [[1, shownMap()]] } },
});
