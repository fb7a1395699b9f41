/*
 * Shows the standing top bar with few and with long numbers.
 */
import { tour } from '../../../../../ui/view/tour';

export default tour({ account: 'new', standing: true, open: () => {}, states: { longNumbers: { account: 'all' } } });
