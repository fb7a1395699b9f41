/*
 * Opens two letters and a notice, each by its code and tab index.
 */
import { tour } from '../../../ui/view/tour';

export default tour({
  account: 'middle',
  args: [[{ code: 'm2' }, 0]],
  states: {
    many: { args: [[{ code: 'm3' }, 0]] },
    notice: { args: [[{ code: 'm1' }, 1]] },
  },
});
