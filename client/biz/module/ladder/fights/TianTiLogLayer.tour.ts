/*
 * Shows the fight records after `climb` has filled them.
 */
import { tour } from '../../../../ui/view/tour';
import { climb } from '../stair/tourLadder';

export default tour({ account: 'rich', states: { fought: { prepare: (hand) => climb(hand, 14) } } });
