/*
 * Shows the shop in several states, by buying, scrolling or opening it elsewhere. The args are
 * page, group and shop, counted from 0: [0, 2, 2] is the third shop of the third group.
 */
import { ItemShopBuyRequest, StrategyShopUpdateRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import type { ShopLayer } from './ShopLayer';

export default tour<ShopLayer>({
  account: 'middle',
  // Goods land in one list or the other, depending on whether the group has several shops, so
  // either will do.
  ready: ({ list_shop, list_shopex }) => [list_shop, list_shopex].some(({ array }) => array?.length),
  states: {
    sold: { prepare: (hand) => hand.ask(ItemShopBuyRequest, { id: 1001, num: 1 }) },
    vip: { act: ({ list_shop }) => list_shop.scrollTo(99) },
    heroes: { args: [[0, 1, 0]] },
    guild: { args: [[0, 2, 2]] },
    books: { args: [[0, 4, 0]], prepare: (hand) => hand.ask(StrategyShopUpdateRequest) },
    boss: { args: [[1, 0, 1]] },
  },
});
