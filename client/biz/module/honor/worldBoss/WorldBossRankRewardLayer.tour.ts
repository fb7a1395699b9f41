/*
 * Opens the view for rank 14, and for a player without a rank.
 */
import { tour } from '../../../../ui/view/tour';

export default tour({ account: 'rich', args: [[14]], states: { unranked: { args: [[0]] } } });
