/*
 * Lays out the two exchange views as panels of one height, each with a purse above a cabinet of
 * goods. Both name their list list_shop.
 */
import { UIText } from '../../../../../core/text/UIText';
import { DialogPage } from '../../../../../engine/pages/page';
import { panel } from '../../../../../ui/parts/layout/panel';
import { campTabs } from '../../../../../ui/parts/layout/tabs';
import { cabinet, goodsList, purse } from '../../../../common/shop/shelves';

const HEIGHT = 830;
const PURSE = { x: 215, y: 50 };

/**
 * The cabinet ends at 114 + 688 = 802, within the panel's 830.
 */
export const UI_lunhuishangdian = DialogPage(
  'view/zhucheng/zhugongfu/UI_lunhuishangdian',
  {},
  panel(
    UIText.TEXT_LUNHUI_TITLE,
    { height: HEIGHT },
    purse(PURSE),
    cabinet('', { y: 114, height: 688 }, goodsList('list_shop')),
  ),
);

/**
 * This cabinet is shorter to make room for the camp tabs: it ends at 114 + 610 = 724, and they
 * begin at 732.
 */
export const UI_yingxiongduihuan = DialogPage(
  'view/zhucheng/zhugongfu/UI_yingxiongduihuan',
  {},
  panel(
    UIText.TEXT_SJDH_TITLE,
    { height: HEIGHT },
    purse(PURSE),
    cabinet('', { y: 114, height: 610 }, goodsList('list_shop')),
    campTabs({ x: 26, y: 732 }),
  ),
);
