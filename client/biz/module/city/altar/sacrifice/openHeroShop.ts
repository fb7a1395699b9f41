/*
 * Opens the shop of type `ShopType.HERO`; views use it directly as a click handler.
 */
import { ShopType } from '../../../../../../protocol/enums/shop';
import { openShopOf } from '../../../../common/shop/openShopOf';

export const openHeroShop = () => openShopOf(ShopType.HERO);
