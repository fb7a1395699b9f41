/*
 * Opens one toast as a tour entry for a `new` account.
 */
import { tour } from '../view/tour';
import { showTipLayer, type TipLayer } from './TipLayer';

export default tour<TipLayer>({ account: 'new', open: () => showTipLayer('仙玉不足') });
