/*
 * Tours the management dialog as two accounts, one of them under `member`.
 */
import { tour } from '../../../../ui/view/tour';
import { hallArgs } from './tourHall';

export default tour({ account: 'all', args: hallArgs, states: { member: { account: 'rich' } } });
