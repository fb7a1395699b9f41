/*
 * Opens the rules by a view name alone, without a tab.
 */
import { tour } from '../../view/tour';

export default tour({ account: 'new', args: [[{ name: 'TianTiLayer' }]] });
