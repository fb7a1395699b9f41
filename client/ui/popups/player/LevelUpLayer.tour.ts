/*
 * Pictures level 10, level 120, and four moments of the opening.
 */
import { tour } from '../../view/tour';

export default tour({
  account: 'middle',
  args: [[9, 10]],
  states: { nothing: { args: [[119, 120]] }, opening: { frames: [0, 150, 300, 600] } },
});
