/*
 * Shows the ranking without and with a climb made before.
 */
import { tour } from '../../../../ui/view/tour';
import { climb } from '../stair/tourLadder';

export default tour({ account: 'rich', states: { placed: { account: 'all', prepare: (hand) => climb(hand, 14) } } });
