/*
 * Tours the record list, plain and after some fights won.
 */
import { tour } from '../../../../ui/view/tour';
import { winUpTo } from '../tourPlains';

export default tour({ account: 'rich', states: { fought: { prepare: (hand) => winUpTo(hand, 5) } } });
