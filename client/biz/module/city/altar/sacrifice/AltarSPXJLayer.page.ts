/*
 * Lays out the page where shards are given up: a socket for the chosen shard hovers above the
 * fire, and the board holds the grid of shards, the camp tabs and the row that sets the amount.
 * One timeline drives the wheel, the fire and the socket, so all three share the length ROUND. The
 * item in the socket starts hidden, and the layer class shows it once a shard is chosen.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, type KeyEl, list, Page, timeLine } from '../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../ui/parts/controls/bars';
import { btnAdd, btnMinus, btnRed, btnSmallWood } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { campTabs } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { backdrop, board, SCREEN, turning, wheel } from '../altarParts';
import { BUTTONS_Y, fire, flickering, ROUND, tool } from './sacrificeParts';

/**
 * The socket is also placed at this y, so it does not jump when the timeline starts.
 */
const HOVER = { y: 226, ms: 1500 };
/**
 * One key every 1500 ms, by turns at y 226 and 236: 226 at 0, 236 at 1500, 226 at 3000. ROUND must
 * hold an even number of these steps, so that the last key is back at 226 and the loop closes
 * without a jump.
 */
const hovering = Array.from(
  { length: ROUND / HOVER.ms + 1 },
  (_, step): KeyEl => ({
    node: 'img_socket',
    at: step * HOVER.ms,
    values: { y: HOVER.y + (step % 2) * 10 },
    ease: 'cubicInOut',
  }),
);

/**
 * Five cells of 112 fill the list's width of 560. The selection frame lies over the item at the
 * same place and size, so it has the mouse switched off to leave taps to the item.
 */
export const UI_suipianxianji = Page(
  'view/zhucheng/jitan/UI_suipianxianji',
  SCREEN,
  backdrop('suipian'),
  wheel(310, 230),
  fire('hunhuo', 432, 130),
  img('', { skin: 'jitan/liantai.png', x: 210, y: 386, width: 220, height: 120 }),
  img(
    'img_socket',
    { skin: 'jitan/kan.png', x: 274, y: HOVER.y, width: 92, height: 92 },
    itemGrid({ size: 92, visible: false }, 'item_chosen'),
  ),
  tool('btn_wujiangshop', 'shangdian', UIText.TEXT_ALTAR_SHOP, 12),
  board(
    img(
      'img_jianghun',
      { ...Kit.field, x: 28, y: 32, width: 572, height: 292 },
      list(
        'list_jianghun',
        { x: 6, y: 4, width: 560, height: 284, repeatX: 5 },
        cell(
          { width: 112, height: 124 },
          itemGrid({ size: 88, x: 12, y: 8 }),
          img('img_select', { ...Kit.cell_chosen, x: 12, y: 8, width: 88, height: 88, mouseEnabled: false }),
          progressBar('prg_num', { x: 10, y: 103, width: 92, height: 19 }, barText('lab_prg', { fontSize: 16 })),
        ),
      ),
      emptyHint('box_empty', UIText.TEXT_ALTAR_NO_SHARDS, { x: 86, y: 52 }),
    ),
    campTabs({ x: 40, y: 328 }),
    box(
      'boxBtn',
      { y: BUTTONS_Y },
      btnMinus('btn_reduce', { x: 46, y: 14 }),
      img(
        '',
        { ...Kit.field, x: 96, y: 10, width: 128, height: 48 },
        lab('lab_selectnum', { ...Words.head, centerX: 0, centerY: 0 }),
      ),
      btnAdd('btn_add', { x: 234, y: 14 }),
      btnSmallWood('btn_max', UIText.TEXT_ALTAR_MAX, { x: 294, y: 4 }),
      btnRed('btn_jianghunxianji', UIText.TEXT_ALTAR_INFO12, { x: 404, width: 192 }),
    ),
  ),
  timeLine('ani1', [...turning(ROUND), ...flickering(), ...hovering]),
);
