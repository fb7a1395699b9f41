/*
 * Opens the removal pop-up with arguments from `seatArgs`.
 */
import { tour } from '../../../../ui/view/tour';
import { seatArgs } from '../tourPlatform';

export default tour({ account: 'all', args: seatArgs });
