/*
 * Opens the catalogue on its other tabs, by the index each state passes.
 */
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'middle',
  states: { frames: { args: [1] }, figures: { args: [2] }, titles: { args: [3] } },
});
