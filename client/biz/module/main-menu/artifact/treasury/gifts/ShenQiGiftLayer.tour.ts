/*
 * Counts the popup as ready once the pack can be bought.
 */
import { tour } from '../../../../../../ui/view/tour';
import type { ShenQiGiftLayer } from './ShenQiGiftLayer';

export default tour<ShenQiGiftLayer>({ account: 'rich', ready: ({ btn_buy }) => btn_buy.visible });
