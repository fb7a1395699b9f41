/*
 * Lays out the three fund pages and the purchase popup. `fund` builds a page from a banner, with
 * the purchase button and its effects, above a list of `rung` rows; the three exports differ only
 * in their paths and banner names. The names given to the parts are what fundPage and
 * ActionJJBuyLayer use to reach them, so a renamed part has to be renamed there too. Parts that
 * depend on the purchase start hidden until showInfo sets them.
 */
import { UIText } from '../../../core/text/UIText';
import { box, clip, img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list, Page } from '../../../engine/pages/page';
import { btnGold, btnSmallGold, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { itemGrid, rewardList } from '../../../ui/parts/goods/itemCell';
import { popup } from '../../../ui/parts/layout/panel';
import { listRow } from '../../../ui/parts/layout/rows';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { banner, board, boardList, SCREEN, slogan } from '../parts/scene';

const CELL = 64;
/**
 * The two effects around the purchase button take their places from this, so moving it moves all
 * three.
 */
const BUY = { x: 406, y: 300, width: 200 };
/**
 * Shared by btn_go and btn_get, which may lie on one spot because showRung shows at most one of
 * them.
 */
const ROW_BUTTON = { x: 402, y: 72, width: 132 };
const PLATE = { y: 44, height: 102 };
const TRACK = { ...Words.art, fontSize: 17, stroke: 4, centerX: 0, y: 3 };

/**
 * The cover and the lock come after the item so that they lie on top of it. Both ignore the mouse,
 * which leaves the item underneath free to take the tap.
 */
const lockedReward = () =>
  cell(
    { width: CELL, height: CELL },
    itemGrid({ size: CELL }),
    img('img_block', { skin: 'jijin/block.png', width: CELL, height: CELL, mouseEnabled: false }),
    img('img_lock', { ...Kit.lock, x: 0, y: 0, width: 22, height: 26, mouseEnabled: false }),
  );

/**
 * The free track spans x 16 to 126, the paid one 136 to 386, and the buttons begin at 402. The
 * paid list is 212 wide, which holds exactly three cells: 3 × 64 plus two gaps of 10.
 */
const rung = () =>
  listRow(
    158,
    lab('lab_info', { ...Words.head, fontSize: 24, x: 20, y: 11 }),
    lab('lab_num', { ...Words.note, right: 22, y: 16 }),
    img(
      '',
      { skin: 'jijin/track_free.png', x: 16, y: PLATE.y, width: 110, height: PLATE.height },
      lab('lab_info2', { ...TRACK, text: UIText.TEXT_ACT_SDJJ_INFO3 }),
      rewardList('list_reward1', { x: 23, y: 31, width: CELL, height: CELL, size: CELL }),
    ),
    img(
      '',
      { skin: 'jijin/track_paid.png', x: 136, y: PLATE.y, width: 250, height: PLATE.height },
      lab('lab_info3', { ...TRACK, color: '#ffe9a0', text: UIText.TEXT_ACT_SDJJ_INFO4 }),
      list(
        'list_reward2',
        { x: 19, y: 31, width: 212, height: CELL, direction: 'horizontal', spaceX: 10 },
        lockedReward(),
      ),
    ),
    btnSmallGreen('btn_go', UIText.TEXT_SHENQI_INFO2, ROW_BUTTON),
    btnSmallGold('btn_get', '', ROW_BUTTON),
  );

/**
 * The shine stands before the button and the clip after it, so one lies behind and the other in
 * front; the clip ignores the mouse to keep the button in reach. Its point is the button's middle
 * across: 406 + 200 / 2 = 506.
 */
const fund = (name: string) =>
  box(
    '',
    SCREEN,
    banner(
      name,
      slogan('lab_tip', UIText.TEXT_ACT_JJBUY_INFO2, { y: 272, fontSize: 20 }),
      rewardList('list_reward', { x: 36, y: 302, width: 300, height: 72, size: 72 }),
      img('ui_effect1', {
        skin: 'jijin/shine.png',
        x: BUY.x - 40,
        y: BUY.y - 34,
        width: 280,
        height: 140,
        visible: false,
      }),
      btnGold('btn_buy', UIText.TEXT_ACT_SDJJ_INFO2[0]!, { ...BUY, visible: false }),
      clip('ui_effect2', {
        source: 'res/ani/effect_ui/UI_anniu_guang.ani',
        x: BUY.x + BUY.width / 2,
        y: BUY.y + 33,
        autoPlay: true,
        mouseEnabled: false,
        visible: false,
      }),
    ),
    board(boardList('list_array', rung())),
  );

export const UI_fuli_xiuliantajijin = Page('view/fuli/UI_fuli_xiuliantajijin', SCREEN, fund('xiuliantajijin'));
export const UI_fuli_zhengzhanjijin = Page('view/fuli/UI_fuli_zhengzhanjijin', SCREEN, fund('zhengzhanjijin'));
export const UI_fuli_saodangjijin = Page('view/fuli/UI_fuli_saodangjijin', SCREEN, fund('saodangjijin'));

/**
 * The `const` type parameters keep the label and list names as literals, so that the finished page
 * has typed members such as list_reward1. The field begins at 38 and is 112 high, which fills the
 * shelf's 150.
 */
const shelf = <const L extends string, const N extends string>(label: L, text: string, name: N, y: number) =>
  box(
    '',
    { x: 30, y, width: 480, height: 150 },
    img('', { ...Kit.field, y: 38, width: 480, height: 112 }),
    lab(label, { ...Words.head, fontSize: 24, text, centerX: 0 }),
    rewardList(name, { x: 16, y: 51, width: 448, height: 86, repeatX: 5, spaceX: 14 }),
  );

/**
 * The shelves are 150 high: the first ends at 362, the second runs from 376 to 526, and the button
 * follows at 544.
 */
export const UI_fuli_zhanling = DialogPage(
  'view/fuli/UI_fuli_zhanling',
  {},
  popup(
    UIText.TEXT_ACT_JJBUY_INFO1,
    { height: 650 },
    img('', { skin: 'res/ui/zhanling_bg.png', x: 30, y: 50, width: 480, height: 150 }),
    shelf('lab_info1', UIText.TEXT_ACT_JJBUY_INFO2, 'list_reward1', 212),
    shelf('lab_info2', UIText.TEXT_ACT_JJBUY_INFO3, 'list_reward2', 376),
    btnGold('btn_buy', UIText.TEXT_ACT_JJBUY_INFO4, { x: 160, y: 544, width: 220 }),
  ),
);
