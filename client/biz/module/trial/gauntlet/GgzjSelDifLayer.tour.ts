/*
 * Tours the choice with two difficulties unlocked, then with one.
 */
import { tour } from '../../../../ui/view/tour';

export default tour({ account: 'rich', args: [[1, 2]], states: { weak: { account: 'middle', args: [[1]] } } });
