/*
 * Needs no arguments, since the view reads its rows from a table.
 */
import { tour } from '../../../../ui/view/tour';

export default tour({ account: 'rich' });
