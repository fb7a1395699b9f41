/*
 * Lays out the tower screen: the scrolling floors behind, the leaders and round buttons over them,
 * and a board with the task and the counters below. The floor list is fixed by its top and bottom
 * distances, so its height follows the screen. It ends 246 above the bottom while the board
 * reaches up to 116 + 142 = 258, so the last 12 of it lie behind the board. `btnLookRank` and
 * `btn_gift` start hidden.
 */
import { UIText } from '../../../core/text/UIText';
import type { Button } from '../../../engine/controls/button';
import { box, btn, img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list, type Props } from '../../../engine/pages/page';
import { btnAdd, btnClose } from '../../../ui/parts/controls/buttons';
import { redDot } from '../../../ui/parts/controls/marks';
import { pressable } from '../../../ui/parts/controls/pressable';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { frame } from '../../../ui/parts/layout/panel';
import { screen } from '../../../ui/parts/layout/scene';
import { GOOD, Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { redFor } from '../../common/redPoint/badges';
import { floorCell, STOREY } from './components/floorCell';

/**
 * Width and height of a round button; the 56 wide picture leaves 8 free on either side.
 */
const SIGN = 72;

/**
 * A round button with picture, caption and red dot. The caller's props are spread last, so they
 * can override the size as well as set the place.
 */
const sign = <const N extends string>(name: N, skin: string, text: string, props: Props<Button>) =>
  btn(
    name,
    pressable({ ...Kit.btn_round, width: SIGN, height: SIGN, ...props }),
    img('', { skin, width: 56, height: 56, centerX: 0, centerY: -3 }),
    lab('', { ...Words.art, fontSize: 18, text, centerX: 0, bottom: -12 }),
    redDot({ right: -4, top: -4 }),
  );

/**
 * Returns two labels, the words at 384 and the value at 526, so that rows line up in columns. The
 * tuple is spread into the board, and `as const` keeps its exact type, including the name of the
 * value label.
 */
const counter = <const N extends string>(name: N, words: string, value: string, y: number) =>
  [
    lab('', { ...Words.body, fontSize: 21, text: words, x: 384, y }),
    lab(name, { ...Words.body, fontSize: 21, color: GOOD, text: value, x: 526, y }),
  ] as const;

/**
 * One row of the list of leaders. Rows are 32 high and the list is 96, so three fit.
 */
const leader = () =>
  cell(
    { width: 196, height: 32 },
    img('img_rank', { width: 30, height: 30 }),
    lab('lab_leader', { ...Words.art, fontSize: 17, stroke: 3, x: 32, centerY: 0 }),
  );

/** The tower stands between the bar above and its own board, and shows more floors on a long phone. */
export const UI_xiulianta = DialogPage(
  'view/xiulianta/UI_xiulianta',
  {},
  screen(
    'res/ui/xiulianta_bg.jpg',
    list('list_floor', { width: STOREY.width, top: 90, bottom: 246, repeatX: 1 }, floorCell()),
    img(
      '',
      { ...Kit.glass, x: 6, y: 116, width: 210, height: 112 },
      list('list_top', { x: 8, y: 8, width: 196, height: 96, repeatX: 1, mouseEnabled: false }, leader()),
    ),
    sign('btnLookRank', 'tongyong/paihang_xiulianta.png', UIText.TEXT_XLT_LAB_1, { x: 8, y: 236, visible: false }),
    btnClose({ right: 12, top: 116 }),
    sign('btn_order', 'tongyong/zl_pata.png', '爬塔战令', { x: 558, y: 196 }),
    sign('btn_gift', 'xiulianta/btn_libao.png', '助力礼包', { x: 558, y: 292, visible: false }),
    frame(
      '',
      { x: 0, width: 640, height: 142, bottom: 116 },
      sign('btn_task', Kit.chest_ready.skin, UIText.TEXT_GJ_REWARD_LAB_TITLE, {
        x: 34,
        y: 28,
        scripts: [redFor('主城_修炼塔_常规目标')],
      }),
      box(
        'img_task',
        { x: 124, y: 24, width: 200, height: 90 },
        lab('lab_task', { ...Words.body, fontSize: 20, y: 2 }),
        rewardList('list_task', { y: 28, width: 200, height: 60, size: 58 }),
      ),
      ...counter('lab_times', UIText.TEXT_XLT_LAB_4, '', 38),
      ...counter('lab_buytimes', UIText.TEXT_XLT_LAB_5, '0', 78),
      btnAdd('btn_addtimes', { x: 562, y: 32 }),
    ),
  ),
);
