/*
 * Opens the failed-unload dialog on the formation kinds 1, 2 and 3.
 */
import { tour } from '../../../../../../ui/view/tour';

export default tour({ account: 'middle', args: [[{ failFormats: [1, 2, 3] }]] });
