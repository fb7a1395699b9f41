/*
 * Opens the jade picker for slot 0 of hero h1 with no jade worn.
 */
import { HunYuChangeMode } from '../../../../../core/enums/popups';
import { tour } from '../../../../../ui/view/tour';

export default tour({ account: 'rich', args: [[HunYuChangeMode.HERO, 0, null, { code: 'h1' }]] });
