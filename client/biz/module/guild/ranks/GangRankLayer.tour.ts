/*
 * Shows the ranking by power, and in the state `level` by level.
 */
import { tour } from '../../../../ui/view/tour';

export default tour({ account: 'all', states: { level: { account: 'rich', args: [[1]] } } });
