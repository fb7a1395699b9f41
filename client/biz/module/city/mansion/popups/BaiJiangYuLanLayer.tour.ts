/*
 * Shows the preview for position 0, then for 4 and 3.
 */
import { tour } from '../../../../../ui/view/tour';

export default tour({ account: 'middle', args: [[0]], states: { gods: { args: [[4]] }, sealed: { args: [[3]] } } });
