/*
 * Lays out the mission screen: a title and controls, a bar for the intel the player holds, the
 * list of missions, and a row of buttons at the bottom. A mission's row holds the parts for each
 * of its states at once, some in the same place, and the layer decides by visibility which are
 * seen. The refresh buttons share a place in the same way. Names given here are the fields that
 * the layer writes to.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, btn, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { barText, progressBar } from '../../../../ui/parts/controls/bars';
import {
  btnClose,
  btnGold,
  btnGreen,
  btnHelp,
  btnSmallGold,
  btnSmallGreen,
  btnSmallRed,
} from '../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../../ui/parts/layout/hints';
import { frame, titlePlate } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

const INTEL = 'item/dj_qingbao.png';
/**
 * The drawn size of a row; the cell is 8 higher, which leaves a gap to the next one.
 */
const ROW = { width: 564, height: 134 };
/**
 * Accepting, collecting and hurrying share this place, so no more than one of the three may be
 * visible in a row.
 */
const ACTION = { x: 406, y: 58, width: 140 };
/**
 * The free and the paid refresh button lie on top of each other. Both start hidden, since which
 * one applies is known when the progress arrives.
 */
const REFRESH = { x: 40, y: 922, width: 210 };

/**
 * The two boxes split the row by state: box_hurry belongs to a running mission, box_accept to the
 * others, and inside it the cost goes with btn_accept but not with btn_get. The stamp is anchored
 * at its middle, so that it shrinks towards that point and not towards a corner when its scale is
 * animated. It comes last, to lie over the rest of the row.
 */
const missionRow = cell(
  { width: ROW.width, height: ROW.height + 8 },
  img('', { ...Kit.row, ...ROW }),
  img('img_flag', { x: 14, y: -2, width: 40, height: 52 }),
  lab('lab_title', { ...Words.head, fontSize: 24, x: 62, y: 12 }),
  rewardList('list_reward', { x: 16, y: 52, width: 228, height: 76, size: 68, spaceX: 8 }),
  box(
    'box_accept',
    {},
    box(
      'box_cost',
      { x: 402, y: 18 },
      lab('', { ...Words.note, text: UIText.TEXT_JIAOFEI_LAB_1, y: 4 }),
      img('', { skin: INTEL, x: 50, width: 34, height: 34 }),
      lab('lab_cost', { ...Words.body, x: 88, y: 3 }),
    ),
    btnSmallGreen('btn_accept', UIText.TEXT_JIAOFEI_BTN_1, ACTION),
    btnSmallGold('btn_get', UIText.TEXT_JIAOFEI_BTN_6, ACTION),
  ),
  box(
    'box_hurry',
    {},
    progressBar('prg_time', { x: 250, y: 76, width: 146, fill: 'gold' }, barText('lab_time')),
    img('', { ...Kit.cur_gem, x: 440, y: 18, width: 34, height: 34 }),
    lab('lab_price', { ...Words.body, x: 480, y: 21 }),
    btnSmallRed('btn_hurry', '加 速', ACTION),
  ),
  img('img_stamp', {
    skin: 'jiaofei/img_stamp.png',
    x: 322,
    y: 70,
    width: 140,
    height: 110,
    anchorX: 0.5,
    anchorY: 0.5,
    visible: false,
  }),
);

/**
 * The list shows one column of cells 142 high in a height of 488, so a fourth row is cut off and
 * hints at more below. The content hangs from the bottom edge, and its box lets taps through where
 * it has nothing of its own.
 */
export const UI_jiaofei = DialogPage(
  'view/zhengzhan/UI_jiaofei',
  { openEffect: null },
  img('', { skin: 'res/ui/jiaofei_bg.jpg', width: 640, height: 1280, bottom: 0 }),
  box(
    '',
    { width: 640, height: 1136, bottom: 0, mouseThrough: true },
    box('', { width: 640, y: 144 }, titlePlate(UIText.TEXT_JIAOFEI_TITLE, 260)),
    btnHelp('btn_help', { x: 12, y: 112 }),
    btnClose({ right: 12, top: 112 }),
    btn('btn_privilege', pressable({ skin: 'jiaofei/btn_privilege.png', x: 546, y: 250, width: 84, height: 92 })),
    frame('', { x: 10, y: 346, width: 620, height: 674 }),
    progressBar('prg_intel', { x: 168, y: 384, width: 410, fill: 'blue' }, barText('lab_intel')),
    img('', { skin: INTEL, x: 56, y: 372, width: 48, height: 48 }),
    lab('', { ...Words.head, fontSize: 24, text: '情报', x: 110, y: 380 }),
    list('lst_items', { x: 38, y: 426, width: ROW.width, height: 488, repeatX: 1 }, missionRow),
    emptyHint('box_empty', '暂无奇遇，刷新试试吧', { x: 120, y: 560 }),
    btnGreen('btn_free', UIText.TEXT_JIAOFEI_BTN_3, { ...REFRESH, visible: false }),
    btnGreen(
      'btn_refresh',
      '',
      { ...REFRESH, visible: false },
      img('img_refresh', { x: 26, y: 14, width: 38, height: 38 }),
      lab('lab_refresh', { ...Words.button2, centerX: -22, centerY: -3 }),
      lab('', { ...Words.button, text: UIText.TEXT_JIAOFEI_BTN_4, x: 110, centerY: -3 }),
    ),
    img(
      '',
      { ...Kit.field, x: 258, y: 934, width: 134, height: 46 },
      img('', { skin: 'item/dj_jiaofeishuaxinquan.png', x: 6, y: 3, width: 40, height: 40 }),
      lab('lab_tickets', { ...Words.body, x: 52, centerY: 0 }),
    ),
    btnGold('btn_all', UIText.TEXT_JIAOFEI_BTN_7, { x: 400, y: 922, width: 200 }),
  ),
);
