/*
 * Shows the achievements window on an account that pastBattle has prepared.
 */
import { tour } from '../../../../../ui/view/tour';
import { pastBattle } from '../tourBattle';

export default tour({ account: 'all', prepare: pastBattle });
