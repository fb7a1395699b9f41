/*
 * Lays out the main page, the purchase popup and the welfare panel of the war orders from shared
 * builders. The first argument of an element is the name by which the layer classes reach it, such
 * as `list_richang` or `btn_get`; the `name` option may differ from it. Builders that compose
 * names keep them as literal types, so the composed fields stay known to the type checker. Much
 * starts hidden and is shown by the layers once a record is there.
 */
import { UIText } from '../../../core/text/UIText';
import { box, img, lab, scroll } from '../../../engine/pages/elements';
import { type AnyEl, cell, DialogPage, list } from '../../../engine/pages/page';
import { barText, progressBar } from '../../../ui/parts/controls/bars';
import { btnGold, btnSmallGold, btnSmallGreen, btnSmallRed, btnSmallWood } from '../../../ui/parts/controls/buttons';
import { redDot } from '../../../ui/parts/controls/marks';
import { pressable } from '../../../ui/parts/controls/pressable';
import { itemGrid, rewardList } from '../../../ui/parts/goods/itemCell';
import { heading, panel, popup } from '../../../ui/parts/layout/panel';
import { listRow } from '../../../ui/parts/layout/rows';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { activityHost } from '../parts/host';
import { banner, board, SCREEN, slogan, timeLeft } from '../parts/scene';

const ICON = 72;
const ROW = 92;
/**
 * This width is shared by the track, its rows, the summary panel and the welfare list.
 */
const TRACK = { x: 46, width: 548 };
/**
 * The strip from 196 to 400 encloses the paid list, which runs from 218 to 394, and ends before
 * the buttons at 414.
 */
const PAID = { x: 196, width: 204 };
/**
 * For overlays, so that taps are not caught by a lock, stamp or veil lying over an item.
 */
const DEAF = { mouseEnabled: false };

/**
 * The gap is part of the cell's width. The element must be called `lock`, because `showPaid`
 * switches it by that name; `lockName` changes only the `name` option.
 */
const paidCell = (size: number, gap: number, lockName = 'img_lock') =>
  cell(
    { width: size + gap, height: size },
    itemGrid({ size }),
    img('lock', { ...Kit.lock, ...DEAF, name: lockName, width: 22, height: 26 }),
  );

/**
 * Cells of 72 plus 16 make 88, so the width of 176 has room for two.
 */
const paidList = (x: number, y: number, lockName?: string) =>
  list('lst_reward', { x, y, width: 176, height: ICON, direction: 'horizontal' }, paidCell(ICON, 16, lockName));

const rowButtons = (x: number, y: number) => {
  // All three buttons share one place, which works because `showRowButton` shows at most one of
  // them.
  const place = { x, y, width: 128 };
  return [
    btnSmallGold('btn_get', '领取', place),
    btnSmallWood('btn_no', '未达成', place),
    btnSmallRed('btn_again', '继续领取', place),
  ] as const;
};

/**
 * The rail passes through the middle of the medal: 40 plus half of 8 and 8 plus half of 72 both
 * give 44. It is as high as the row, so it runs from edge to edge. The veil comes after the paid
 * list, to lie over it until the order is bought.
 */
const level = (numberName: string) =>
  cell(
    { width: TRACK.width, height: ROW },
    img('', { skin: 'zhanling/row.png', width: TRACK.width, height: ROW }),
    img('img_rail', { skin: 'zhanling/rail.png', x: 40, width: 8, height: ROW }),
    img(
      'img_medal',
      { x: 8, y: 10, width: 72, height: 72 },
      lab('lab_step', { ...Words.count, name: numberName, fontSize: 22, centerX: 0, centerY: -1 }),
    ),
    itemGrid({ size: ICON, x: 104, y: 10 }, 'img_reward'),
    img('img_taken', { ...Kit.stamp_got, ...DEAF, x: 96, y: 20, width: 88, height: 52 }),
    paidList(218, 10),
    img('img_heidi', { skin: 'zhanling/veil.png', ...PAID, ...DEAF, height: ROW }),
    ...rowButtons(414, 15),
  );

/** What belongs to one kind: how far it is, its two buttons and its track. */
const kindBox = <const N extends string, const K extends readonly AnyEl[]>(kind: N, numberName: string, ...kids: K) =>
  box(
    `box_${kind}` as const,
    { ...SCREEN, visible: false },
    img('', { ...Kit.glass, x: 72, y: 290, width: 244, height: 76 }),
    img('', { skin: 'zhanling/medal.png', x: 24, y: 280, width: 96, height: 96 }),
    ...kids,
    btnSmallGreen(`go_${kind}` as const, '前往', { name: 'btn_go', x: 324, y: 312, width: 100 }),
    img(
      `fuli_${kind}` as const,
      pressable({ name: 'btn_fuli', skin: 'zhanling/gift.png', x: 544, y: 196, width: 80, height: 80 }),
      lab('', { ...Words.art, text: '全民福利', centerX: 0, y: 66 }),
      redDot(),
    ),
    list(`list_${kind}` as const, { name: 'list_array', ...TRACK, y: 554, height: 328, repeatX: 1 }, level(numberName)),
  );

/**
 * Has the same x and width as the medal picture in `kindBox`, so the centred number falls in the
 * medal's middle.
 */
const STANDING = { ...Words.power, fontSize: 28, x: 24, y: 312, width: 96, align: 'center' } as const;

/**
 * Has no x or width of its own: `showSummaries` sets both from the number of goods, and shows the
 * box only then.
 */
const summary = <const N extends string>(name: N, title: string) =>
  img(
    `box_${name}` as const,
    { ...Kit.field, height: 104, visible: false },
    lab('', { ...Words.note, name: 'lab_title', text: title, x: 36, y: 10 }),
    list(
      `list_${name}` as const,
      { name: 'lst_reward', x: 36, y: 38, height: 55, direction: 'horizontal' },
      paidCell(55, 3),
    ),
  );

/**
 * The two kind boxes fill the same screen area and both start hidden; `showOrder` shows the one
 * that belongs to the selected tab. Only the daily box has a time label and a progress bar.
 * `btn_buy` and `img_get` stand outside the boxes, as both kinds use them.
 */
export const UI_rongyuzhanling = DialogPage(
  'view/rongyuzhanling/UI_rongyuzhanling',
  {},
  box(
    '',
    SCREEN,
    banner('zhanling_richang'),
    board(
      scroll(
        'panel_reward',
        { x: 26, y: 28, width: TRACK.width, height: 104 },
        summary('unlock', UIText.TEXT_ACT_WARORDER_INFO3),
        summary('cost', UIText.TEXT_ACT_WARORDER_INFO4),
      ),
      img('', { skin: 'zhanling/head.png', x: 26, y: 138, width: TRACK.width, height: 36 }),
    ),
    kindBox(
      'richang',
      'lab_lv',
      timeLeft({ x: 24, y: 124, width: 240 }),
      lab('lab_lv', STANDING),
      slogan('', '活跃度提升战令等级', { x: 126, y: 300, fontSize: 19 }),
      progressBar('prg_task', { x: 124, y: 330, width: 182, fill: 'gold' }, barText('lab_progress')),
    ),
    kindBox(
      'pata',
      'lab_layer',
      lab('lab_floor', STANDING),
      slogan('', '已通关镇妖塔层数\n每20层解锁一档奖励', { x: 126, y: 304, fontSize: 19 }),
    ),
    img('img_get', { ...Kit.stamp_done, x: 212, y: 650, width: 216, height: 128, visible: false }),
    btnGold('btn_buy', '解锁进阶', { x: 432, y: 308, width: 184, visible: false }),
    activityHost(),
  ),
);

/**
 * Five items of 82 take 410 of the list's 450. A shelf is 150 high, so the two in the popup, at
 * 212 and 372, stand 10 apart.
 */
const shelf = <const N extends string>(title: string, name: N, y: number) =>
  box(
    '',
    { x: 30, y, width: 480, height: 150 },
    heading(title, { x: 20 }),
    img('', { ...Kit.field, y: 38, width: 480, height: 108 }),
    rewardList(name, { x: 15, y: 51, width: 450, height: 82, size: 82, repeatX: 5 }),
  );

/**
 * The button has no caption; the price goes into `lab_buy`, which covers the same 160 to 380 and
 * lets taps through to the button.
 */
export const UI_goumaizhanling = DialogPage(
  'view/rongyuzhanling/UI_goumaizhanling',
  {},
  popup(
    '购买战令',
    { height: 650 },
    img('', { skin: 'res/ui/zhanling_goumai.png', x: 30, y: 50, width: 480, height: 150 }),
    shelf('购买立即获得', 'lst_reward1', 212),
    shelf('升级累计可得', 'lst_reward2', 372),
    btnGold('btn_buy', '', { x: 160, y: 540, width: 220 }),
    lab('lab_buy', { ...Words.button, ...DEAF, x: 160, y: 556, width: 220, align: 'center' }),
  ),
);

/**
 * The stamp `img_get` lies where the buttons are. The two do not meet, because `showRow` shows the
 * stamp only for RECEIVED, the state in which the buttons are hidden.
 */
const welfareRow = () =>
  listRow(
    140,
    lab('lab_con', { ...Words.head, fontSize: 24, x: 20, y: 12 }),
    lab('lab_rate', { ...Words.note, right: 22, y: 16 }),
    itemGrid({ size: ICON, x: 24, y: 52 }),
    img('', { skin: 'zhanling/plate.png', x: 124, y: 46, width: PAID.width, height: 84 }),
    paidList(146, 52, 'img_suo'),
    ...rowButtons(402, 58),
    img('img_get', { ...Kit.stamp_got, x: 412, y: 56 }),
  );

/**
 * `lab_number` receives the purchase count that opens the rows below. The list ends at 832, inside
 * the panel's height of 860.
 */
export const UI_qunminfuli = DialogPage(
  'view/rongyuzhanling/UI_qunminfuli',
  {},
  panel(
    '全民福利',
    { height: 860 },
    img(
      '',
      { skin: 'res/ui/zhanling_fuli.png', x: 26, y: 50, width: TRACK.width, height: 150 },
      lab('', { ...Words.art, fontSize: 24, text: '全服购买次数', x: 34, y: 68 }),
      lab('lab_number', { ...Words.power, fontSize: 44, x: 190, y: 54 }),
      lab('', { ...Words.art, fontSize: 18, text: '购买越多，全服福利越丰厚', x: 34, y: 106 }),
    ),
    list('lst_item', { x: 26, y: 210, width: TRACK.width, height: 622, repeatX: 1 }, welfareRow()),
  ),
);
