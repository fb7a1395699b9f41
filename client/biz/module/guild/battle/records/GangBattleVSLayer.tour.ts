/*
 * Shows the pairings window after intoBattle has prepared the account.
 */
import { tour } from '../../../../../ui/view/tour';
import { intoBattle } from '../tourBattle';

export default tour({ account: 'all', prepare: intoBattle });
