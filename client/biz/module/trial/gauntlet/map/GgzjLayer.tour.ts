/*
 * Opens the map at difficulty 1, with difficulties 2 and 3 as further states.
 */
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  args: [1],
  states: { elite: { account: 'rich', args: [2] }, nightmare: { account: 'all', args: [3] } },
});
