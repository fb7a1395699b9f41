/*
 * Tours the reward list at level 4 with reward 1 claimed.
 */
import { tour } from '../../../../ui/view/tour';

export default tour({ account: 'rich', args: [[4, [1]]] });
