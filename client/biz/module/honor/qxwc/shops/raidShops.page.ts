/*
 * Lays out the raid's two shops. The supply shop names its panel, cabinet and list so that its
 * view can resize them once the goods are known, while the vault's shop has fixed heights and a
 * countdown above the shelves.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { countdown } from '../../../../../ui/parts/controls/bars';
import { panel, popupNamed } from '../../../../../ui/parts/layout/panel';
import { Kit } from '../../../../../ui/tables/Kit';
import { cabinet, goodsList } from '../../../../common/shop/shelves';
import { chamber } from '../popupParts';
import { supplyHeights } from './supplyHeights';

/**
 * Starts at the heights of one shelf, from the same function the view uses later. The cabinet
 * begins at 300 and the frame is 328 taller than it, which leaves 28 below it at either size.
 */
export const UI_qxwc_junbei = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_junbei',
  {},
  popupNamed(
    'img_panel',
    UIText.TEXT_QXWC_JBSHOP_TITLE,
    { width: 600, height: supplyHeights(1).frame },
    chamber('junbei'),
    cabinet('img_cabinet', { y: 300, height: supplyHeights(1).cabinet }, goodsList('list_shop', { centerX: 0 })),
  ),
);

export const UI_qxwc_shangcheng = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_shangcheng',
  {},
  panel(
    UIText.TEXT_QXWC_MAIN_BTN_LAB_3,
    { height: 830 },
    img('', { ...Kit.field, centerX: 0, y: 50, width: 340, height: 48 }, countdown('lab_time', { x: 56, y: 13 })),
    cabinet('', { y: 114, height: 688 }, goodsList('list_shop')),
  ),
);
