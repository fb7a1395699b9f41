/*
 * Lays out the screen shared by the trials fought in series. The painted scene and the leader's
 * figure fill the upper part, with the leaders and the player's record on the left. A framed block
 * below holds the chest, the stage rewards and the rank rewards, and the start button stands under
 * them. Parts with a name are filled by the view class, and what differs between trials, such as
 * scene and title, is left empty here.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, digits, img, lab, skeleton } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnBig, btnClose, btnHelp, btnRound } from '../../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../../ui/parts/goods/itemCell';
import { frame, titlePlate } from '../../../../../ui/parts/layout/panel';
import { GOOD, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * Shrinks the round button so that it fits beside the heading of its panel.
 */
const DETAIL = { scaleX: 0.75, scaleY: 0.75 };
const GOLDEN = { ...Words.power, fontSize: 22, stroke: 5 };
const HEAD = { ...Words.head, fontSize: 22 };

/**
 * Three rows of 36 fill the list's 108 exactly, one for each place that the view shows.
 */
const leaders = img(
  '',
  { ...Kit.glass, x: 10, y: 200, width: 226, height: 170 },
  lab('', { ...GOLDEN, text: UIText.TEXT_SJSL_LAB_3, x: 16, y: 14 }),
  btnRound('img_xiangqing1', 'tongyong/paihang_jingjichang.png', { ...DETAIL, x: 170, y: 4 }),
  list(
    'list_top',
    { x: 10, y: 56, width: 206, height: 108, repeatX: 1, repeatY: 3 },
    cell(
      { width: 206, height: 36 },
      img('img_medal', { width: 26, height: 30 }),
      lab('lab_name', { ...Words.art, fontSize: 18, stroke: 4, x: 30, y: 4 }),
      lab('lab_best', { ...GOLDEN, fontSize: 18, stroke: 4, right: 2, y: 4 }),
    ),
  ),
);

/**
 * The digits end at 4 + 108 = 112 and the unit starts at 116. Aligned to the right, the number
 * grows leftwards and its last digit stays beside the unit.
 */
const record = img(
  '',
  { ...Kit.glass, x: 10, y: 380, width: 160, height: 96 },
  lab('', { ...GOLDEN, text: UIText.TEXT_SJSL_LAB_5, x: 16, y: 12 }),
  digits('fot_best', { skin: 'res/fnt_shuzi_huang.png', x: 4, y: 44, width: 108, align: 'right', spaceX: -7 }),
  lab('', { ...Words.art, fontSize: 24, text: UIText.TEXT_SJSL_LAB_9, x: 116, y: 52 }),
);

/**
 * The chest is two nodes in one spot: the still picture `btn_box`, which takes the taps, and the
 * skeleton `ui_box`, which starts hidden and does not play by itself. The view decides which of
 * them is seen.
 */
const firstClear = img(
  '',
  { ...Kit.sheet, x: 36, y: 662, width: 568, height: 116 },
  skeleton('ui_box', {
    source: 'view_assets/fight/ani/box/skeleton.sk',
    autoPlay: false,
    x: 62,
    y: 98,
    scaleX: 0.8,
    scaleY: 0.8,
    visible: false,
  }),
  img('btn_box', { ...Kit.chest_closed, x: 14, y: 8, width: 96, height: 96 }),
  lab('', { ...HEAD, text: UIText.TEXT_SJSL_LAB_4, x: 122, y: 14 }),
  lab('lab_boxStage', { ...Words.score, fontSize: 22, x: 122, y: 44 }),
  lab('lab_boxState', { ...Words.note, color: GOOD, x: 122, y: 78 }),
  rewardList('list_box', { x: 306, y: 20, width: 250, height: 76, size: 76 }),
);

/**
 * Two sheets side by side under the chest: 244 + a gap of 6 + 318 = 568, the width of the chest's
 * sheet. `lab_unranked` lies over the place of `list_rank` and is shown when the player has no
 * rank and the list is empty. `as const` keeps the tuple, so the names inside still reach the
 * page's type when it is spread.
 */
const rewards = [
  img(
    '',
    { ...Kit.sheet, x: 36, y: 784, width: 244, height: 122 },
    lab('', { ...HEAD, text: UIText.TEXT_SJSL_LAB_1, x: 16, y: 12 }),
    rewardList('list_stage', { x: 16, y: 44, width: 150, height: 66, size: 66 }),
    btnRound('img_xiangqing2', Kit.chest_open.skin, { x: 170, y: 46 }),
  ),
  img(
    '',
    { ...Kit.sheet, x: 286, y: 784, width: 318, height: 122 },
    lab('', { ...HEAD, text: UIText.TEXT_SJSL_LAB_2, x: 16, y: 12 }),
    lab('lab_myRank', { ...Words.note, right: 16, y: 14 }),
    rewardList('list_rank', { x: 16, y: 44, width: 286, height: 66, size: 66 }),
    lab('lab_unranked', { ...Words.note, text: '上榜后每日发放排名奖励', centerX: 0, y: 64, visible: false }),
  ),
] as const;

/**
 * Scene and content both hang from the bottom edge, so they keep their places to each other on
 * screens of different height. The start button begins in the middle; when `box_today` is shown on
 * the left, the view moves the button to the right.
 */
export const UI_shenjiangshilian = DialogPage(
  'view/fuben/shenjiangshilian/UI_shenjiangshilian',
  { openEffect: null },
  img('img_scene', { width: 640, height: 1280, bottom: 0 }),
  box(
    '',
    { width: 640, height: 1136, bottom: 0, mouseThrough: true },
    skeleton('sk_leader', { x: 410, y: 556, scaleX: -1.35, scaleY: 1.35 }),
    box('', { width: 640, y: 144 }, titlePlate('', 340, 'lab_trial')),
    btnHelp('btn_help', { x: 12, y: 112 }),
    btnClose({ right: 12, top: 112 }),
    leaders,
    record,
    img(
      '',
      { ...Kit.glass_line, x: 260, y: 584, width: 300 },
      lab('lab_start', { ...Words.art, fontSize: 28, centerX: 0, centerY: 0 }),
    ),
    frame('', { x: 10, y: 636, width: 620, height: 384 }),
    firstClear,
    ...rewards,
    box(
      'box_today',
      { x: 52, y: 924, visible: false },
      lab('lab_today', { ...HEAD }),
      lab('', { ...Words.note, text: UIText.TEXT_SJSL_LAB_TIP, y: 32 }),
    ),
    btnBig('btn_start', UIText.TEXT_SJSL_BTN_LAB_2, { centerX: 0, y: 910 }),
  ),
);
