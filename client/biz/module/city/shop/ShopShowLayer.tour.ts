/*
 * Opens the purchase dialog on the third goods of the item shop, with 1000 to spend, and raises
 * the count to its maximum.
 */
import { ItemShopRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import type { ShopShowLayer } from './ShopShowLayer';

export default tour<ShopShowLayer>({
  account: 'middle',
  // The tuple is the constructor's one argument; its host has a BuyItem that does nothing.
  args: async (hand) => [[(await hand.ask(ItemShopRequest, { type: 1 })).goods[2], 1000, { BuyItem() {} }]],
  act: (_, hand) => hand.tap('ShopShowLayer btn_max'),
});
