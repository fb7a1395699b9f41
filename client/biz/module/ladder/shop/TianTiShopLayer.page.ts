/*
 * Lays out the ladder's shop as a panel with the purse at the top and, below it, a cabinet around
 * the goods list that TianTiShopLayer fills.
 */
import { UIText } from '../../../../core/text/UIText';
import { DialogPage } from '../../../../engine/pages/page';
import { panel } from '../../../../ui/parts/layout/panel';
import { cabinet, goodsList, purse } from '../../../common/shop/shelves';

export const UI_tianti_shangdian = DialogPage(
  'view/zhucheng/kuafuzhan/UI_tianti_shangdian',
  {},
  panel(
    UIText.TEXT_TIANTI_SHOP_TITLE,
    { height: 830 },
    purse({ x: 215, y: 50 }),
    cabinet('', { y: 114, height: 688 }, goodsList('list_shop')),
  ),
);
