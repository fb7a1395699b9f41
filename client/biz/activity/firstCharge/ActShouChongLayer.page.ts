/*
 * Lays out the dialog of the daily payment gifts: the cost in picture digits, two tabs, a list of
 * rewards and one button. It holds no logic; the view swaps the tabs' images, fills the texts and
 * shows the dots.
 */
import { UIText } from '../../../core/text/UIText';
import { digits, img, lab } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnClose, btnGold } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * Shared by both images of a tab, so that swapping them moves nothing.
 */
const TAB = { y: 378, width: 180 };

/**
 * The literal type of `tab` keeps names such as `img_btn1` exact for the view. The label ignores
 * the mouse because the click belongs to the image at the same place.
 */
const tierTab = <const N extends 1 | 2>(tab: N, x: number) =>
  [
    img(`img_btn${tab}`, { ...Kit.tab_off, ...TAB, x }),
    img(`img_select${tab}`, { ...Kit.tab_on, ...TAB, x, visible: false }),
    lab(`lab_select${tab}`, { ...Words.button2, x, y: 398, width: TAB.width, align: 'center', mouseEnabled: false }),
    img(`img_red${tab}`, { ...Kit.dot, x: x + 154, y: 374, visible: false }),
  ] as const;

/**
 * The reward list is 454 wide, just enough for four cells of 100 with three gaps of 18.
 */
export const UI_meirishouchong = DialogPage(
  'view/UI_meirishouchong',
  {},
  img(
    '',
    { skin: 'res/ui/shouchong_daily.png', width: 600, height: 700 },
    digits('fot_cost', {
      skin: 'res/fnt_shuzi_huang.png',
      x: 34,
      y: 226,
      width: 90,
      align: 'right',
      scaleX: 1.6,
      scaleY: 1.6,
    }),
    ...tierTab(1, 114),
    ...tierTab(2, 306),
    img(
      '',
      { ...Kit.sheet, x: 34, y: 438, width: 532, height: 144 },
      rewardList('list_reward', { x: 39, y: 22, width: 454, height: 100, size: 100, spaceX: 18 }),
    ),
    btnGold('btn_go', UIText.TEXT_ACT_MRSC_INFO2[0]!, { centerX: 0, y: 598, width: 230 }),
    btnClose(),
  ),
);
