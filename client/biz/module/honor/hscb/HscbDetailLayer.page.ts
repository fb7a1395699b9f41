/*
 * Lays out a camp: the guardian with its skills above, the ladder of levels in the middle, help
 * and remaining tries at the foot. Names given here become members of the page, and
 * HscbDetailLayer fills them. The parts stack without overlap: guardian from 50 to 320, list from
 * 330 to 746, tries from 764.
 */
import { UIText } from '../../../../core/text/UIText';
import { html, img, lab, skeleton } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnClose, btnHelp, btnSmallGold, btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { triesBar } from '../../../../ui/parts/controls/triesBar';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { frame, titlePlate } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * Left edge of guardian and list. Both are 548 wide and so end at 574, as does the bar of tries
 * with 284 + 290.
 */
const LEFT = 26;
/**
 * Counted from the guardian's picture, not from the frame, because the words are its children.
 */
const WORDS = 280;
const TITLE = { ...Words.power, fontSize: 20, stroke: 4, x: WORDS };
/**
 * Shared by both buttons of a row on purpose: showLevel shows at most one of them.
 */
const BUTTON = { x: 438, y: 22, width: 100 };

/**
 * The negative scaleX turns the figure round to face the words on its right.
 */
const guardian = img(
  'img_camp',
  { x: LEFT, y: 50, width: 548, height: 270 },
  skeleton('ani_boss', { x: 124, y: 250, scaleX: -0.8, scaleY: 0.8 }),
  lab('lab_boss', { ...Words.art, fontSize: 24, x: WORDS, y: 18 }),
  lab('', { ...TITLE, text: UIText.TEXT_HSCB_DETAIL_LAB_3, y: 58 }),
  img('img_skill0', { x: WORDS, y: 88, width: 72, height: 72 }),
  img('img_skill1', { x: WORDS + 88, y: 88, width: 72, height: 72 }),
  lab('', { ...TITLE, text: UIText.TEXT_HSCB_DETAIL_LAB_4, y: 172 }),
  lab('lab_restraint', { ...Words.art, stroke: 4, x: WORDS, y: 200, width: 246, wordWrap: true, leading: 4 }),
);

/**
 * One rung of the ladder. The condition is an html element because its text carries markup. Sweep,
 * fight and lock share the right end, and showLevel picks one for each level.
 */
const level = listRow(
  96,
  img(
    '',
    { skin: 'hscb/guanqia.png', x: 8, y: 16, width: 48, height: 64 },
    lab('lab_rank', { ...Words.power, centerX: 0, y: 12 }),
  ),
  img('', { skin: 'tongyong/zhanli.png', width: 28, height: 28, x: 60, y: 18 }),
  lab('lab_dps', { ...Words.head, fontSize: 24, x: 92, y: 19 }),
  html('html_condition', { ...Words.note, fontSize: 16, x: 60, y: 56, width: 196 }),
  rewardList('list_reward', { x: 247, y: 19, width: 180, height: 58, size: 58, spaceX: 3 }),
  btnSmallGreen('btn_sweep', UIText.TEXT_HSCB_DETAIL_BTN_LAB_1, BUTTON),
  btnSmallGold('btn_fight', UIText.TEXT_HSCB_DETAIL_BTN_LAB_2, BUTTON),
  img('img_lock', { ...Kit.lock, x: 468, centerY: 0 }),
);

/**
 * The list is 416 high for rows of 96, so at most four whole rows show at once and the rest need
 * scrolling.
 */
export const UI_daying_xiangqing = DialogPage(
  'view/zhucheng/rongyaozhanchang/huoshaochibi/UI_daying_xiangqing',
  {},
  frame(
    '',
    { height: 870 },
    guardian,
    titlePlate('', 340, 'lab_title'),
    btnClose(),
    list('list_level', { x: LEFT, y: 330, width: 548, height: 416, repeatX: 1 }, level),
    btnHelp('btn_info', { x: 34, y: 772 }),
    triesBar({ x: 284, y: 764, width: 290 }, 'btn_add'),
  ),
);
