/*
 * Opens the exchange as the 'middle' account and waits until its list holds goods; an undefined or
 * empty array is not ready.
 */
import { tour } from '../../../../../ui/view/tour';
import type { SjdhShopLayer } from './SjdhShopLayer';

export default tour<SjdhShopLayer>({ account: 'middle', ready: ({ list_shop }) => Boolean(list_shop.array?.length) });
