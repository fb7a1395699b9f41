/*
 * Lays out the page of the limited exchange and the dialog of its shop. ActionXSDHLayer and
 * ActionShopLayer are built on them and fill the named elements; texts that stay the same are set
 * here. The page has the hero on the right, mirrored by its negative scaleX, and the points,
 * rewards and shop button on the left. The dialog puts a row of tabs and the purse above one
 * cabinet of goods.
 */
import { UIText } from '../../../core/text/UIText';
import { btn, img, lab, skeleton } from '../../../engine/pages/elements';
import { cell, DialogPage, list, Page } from '../../../engine/pages/page';
import { btnGold } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { frame, panel } from '../../../ui/parts/layout/panel';
import { TabColors } from '../../../ui/parts/layout/tabs';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { cabinet, goodsList, purse } from '../../common/shop/shelves';
import { banner, SCREEN, timeLeft } from '../parts/scene';

/** The hero of the round stands on an island in the moonlit sea. */
export const UI_xianshiduihuan = Page(
  'view/huodong/changzhu/UI_xianshiduihuan',
  SCREEN,
  banner(
    'duihuan',
    img('', { skin: 'res/ui/duihuan_dao.png', x: 290, y: 440, width: 350, height: 260 }),
    skeleton('sk_role', { x: 474, y: 566, scaleX: -1.45, scaleY: 1.45 }),
    img(
      '',
      { ...Kit.glass_line, x: 364, y: 606, width: 220 },
      lab('lab_name', { ...Words.name, centerX: 0, centerY: 0 }),
    ),
    timeLeft({ y: 296 }),
    img(
      '',
      { ...Kit.glass, x: 30, y: 344, width: 290, height: 226 },
      lab('lab_info3', { ...Words.art, text: UIText.TEXT_ACT_XSDH_INFO3, centerX: 0, y: 14 }),
      img('img_icon', { x: 72, y: 46, width: 56, height: 56 }),
      lab('lab_num', { ...Words.power, fontSize: 34, x: 134, y: 54 }),
      rewardList('list_reward', { size: 80, x: 15, y: 124, width: 260, height: 88 }),
    ),
    btnGold('btn_go', UIText.TEXT_ACT_XSDH_INFO4, { x: 65, y: 582, width: 220 }),
  ),
  frame(
    '',
    { x: 20, y: 672, height: 270 },
    lab('lab_content', { ...Words.body, text: UIText.TEXT_ACT_XSDH_INFO5, x: 50, y: 36, width: 510, leading: 8 }),
  ),
);

/**
 * One button serves both looks: selected, which renderTab sets, swaps tab_off for the skin of
 * tab_on. The label colours are handed over as one text joined by commas.
 */
const shopTab = () =>
  cell(
    { width: 160, height: 64 },
    btn('btn_tab', {
      ...Kit.tab_off,
      selectedSkin: Kit.tab_on.skin,
      width: 160,
      labelSize: Words.head.fontSize,
      labelColors: TabColors.join(),
    }),
  );

/**
 * Two tabs take 2 * 160 + 4 = 324 of the 340 given to the list, which ends at x 374, short of the
 * purse at 396. The two labels at the bottom start hidden, and showTab decides when they appear.
 */
export const UI_huodong_shangcheng = DialogPage(
  'view/huodong/UI_huodong_shangcheng',
  {},
  panel(
    UIText.TEXT_ACTSHOP_INFO1,
    { height: 850 },
    list('list_type', { x: 34, y: 54, width: 340, height: 64, direction: 'horizontal', spaceX: 4 }, shopTab()),
    purse({ x: 396, y: 56 }),
    cabinet('', { y: 120, height: 704 }, goodsList('list_shop')),
    lab('lab_info1', { ...Words.art, text: UIText.TEXT_ACT_MRLC_INFO1, x: 190, y: 820, visible: false }),
    lab('lab_time', { ...Words.art, color: '#b6ff8a', x: 286, y: 820, visible: false }),
  ),
);
