/*
 * Lays out the daily board as a hidden pane: a grid of three by three tasks, a box for each row
 * and column, and the count with its boxes below. Positions are given as middles and turned into
 * corners by `around`. The names built here are how the view and the tests find the cells, so they
 * must stay in step with the positions the server sends.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { btnHelp } from '../../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../../ui/parts/controls/marks';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { rewardList } from '../../../../../ui/parts/goods/itemCell';
import { boxBar } from '../../../../../ui/parts/progress/boxBar';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { bannerSkin, SCREEN } from '../../../parts/scene';

export const PLAIN_CELL = 'tongyong/9gerenwu_di.png';
export const COUNT_BOXES = 4;

/**
 * The middles lie 138 apart, so cells of 136 leave a gap of 2.
 */
const CELL = 136;
const CHEST = 80;
/** The middles of the columns and rows, and where their boxes stand; the backdrop joins them by beams. */
const COLUMNS = [112, 250, 388];
const ROWS = [290, 428, 566];
/**
 * The x serves the boxes at the end of the rows, the y those below the columns.
 */
const BOXES = { x: 540, y: 672 };

/**
 * Turns a middle into a top left corner: a cell of 136 around x 112 starts at 44 and ends at 180.
 */
const around = (x: number, y: number, size: number) => ({
  x: x - size / 2,
  y: y - size / 2,
  width: size,
  height: size,
});
/**
 * Leaves 8 on either side of the cell: 136 - 16 = 120 wide, starting at 8.
 */
const SMALL = { ...Words.art, fontSize: 17, stroke: 4, align: 'center', x: 8, width: CELL - 16 } as const;

/**
 * Positions run from 1 to 9 by rows: row 1, column 2, counted from zero, gives 1 * 3 + 2 + 1 = 6,
 * around (388, 428). The inner names repeat in each cell, so a label is found through its
 * `img_task` parent.
 */
const taskCell = (position: number, x: number, y: number) =>
  img(
    '',
    pressable({ name: `img_task${position}`, skin: PLAIN_CELL, ...around(x, y, CELL) }),
    lab('', { ...SMALL, name: 'lab_task', y: 74 }),
    lab('', { ...SMALL, name: 'lab_progress', fontSize: 20, y: 97 }),
    img('', { ...Kit.stamp_got, name: 'img_got', centerX: 0, y: 12, visible: false }),
    redDot({ right: 0, top: 0 }),
  );

/**
 * `positions` are the digits of the line's tasks and end up in the name. Row box 123 stands around
 * (540, 286), 4 above the middle of its row, and column box 147 around (112, 672).
 */
const lineBox = (positions: string, x: number, y: number) =>
  box(
    '',
    pressable({ name: `img_box${positions}`, ...around(x, y, CHEST) }),
    img('', { name: 'img_icon', skin: UISkin.BOX_SKIN[0], width: CHEST, height: CHEST }),
    redDot({ right: -6, top: 0 }),
  );

/** The nine tasks with a box at the end of each line, and below them the boxes of the count. `showBoard` fills it. */
export const boardPane = () =>
  box(
    'img_qmdj',
    { ...SCREEN, visible: false },
    img('', { skin: bannerSkin('shenmo_board'), y: -72, width: 640, height: 1000 }),
    img(
      '',
      { ...Kit.glass, x: 135, y: 175, width: 230, height: 34 },
      lab('lab_qmdj_info1', { ...Words.art, text: UIText.TEXT_ACT_SMKC_JIANGLIN_INFO1, x: 20, centerY: 0 }),
      lab('lab_qmdj_time', { ...Words.art, color: '#b6ff8a', x: 118, centerY: 0 }),
    ),
    btnHelp('btn_qmdj_info', { x: 490, y: 108 }),
    ...ROWS.flatMap((y, row) => COLUMNS.map((x, column) => taskCell(row * 3 + column + 1, x, y))),
    ...['123', '456', '789'].map((line, row) => lineBox(line, BOXES.x, ROWS[row]! - 4)),
    ...['147', '258', '369'].map((line, column) => lineBox(line, COLUMNS[column]!, BOXES.y)),
    img(
      '',
      { ...Kit.glass, x: 472, y: 614, width: 152, height: 104 },
      lab('lab_qmdj_info4', { ...Words.art, fontSize: 18, text: UIText.TEXT_ACT_SMKC_TASK_INFO5, centerX: 0, y: 8 }),
      rewardList('list_qmdj_reward', { x: 12, y: 34, width: 130, height: 62, size: 60, spaceX: 8 }),
    ),
    img(
      '',
      { ...Kit.row, x: 16, y: 722, width: 608, height: 172 },
      lab('lab_qmdj_info3', { ...Words.body, fontSize: 20, centerX: 0, y: 10 }),
      lab('lab_qmdj_tasknum', { ...Words.power, fontSize: 46, text: '0', x: 16, y: 52, width: 96, align: 'center' }),
      lab('lab_qmdj_info2', { ...Words.note, text: UIText.TEXT_ACT_SMKC_TASK_INFO3, x: 24, y: 112 }),
      boxBar('box_counts', COUNT_BOXES, { x: 116, y: 34, width: 456 }),
    ),
  );
