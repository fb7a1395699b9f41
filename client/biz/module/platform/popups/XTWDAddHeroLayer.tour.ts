/*
 * Opens the seated-hero pop-up with arguments from `seatArgs`.
 */
import { tour } from '../../../../ui/view/tour';
import { seatArgs } from '../tourPlatform';

export default tour({ account: 'rich', args: seatArgs });
