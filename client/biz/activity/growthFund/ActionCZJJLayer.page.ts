/*
 * Lays out the growth fund page: a banner with the slogan and the purchase button, over a board
 * whose list repeats one row for each level. The purchase button starts hidden, so nobody sees it
 * before the layer knows whether the fund was bought.
 */
import { img, lab } from '../../../engine/pages/elements';
import { Page } from '../../../engine/pages/page';
import { btnRed, btnSmallGold } from '../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { listRow } from '../../../ui/parts/layout/rows';
import { Words } from '../../../ui/parts/Words';
import { banner, board, boardList, SCREEN, slogan } from '../parts/scene';

/**
 * Shared by both reward cells of a row; they take no mouse input.
 */
const REWARD = { size: 70, y: 15, mouseEnabled: false };

/**
 * One row, 100 high, whose named nodes the layer fills when it renders a level.
 */
const level = () =>
  listRow(
    100,
    img('img_tree', { x: 8, y: 12, width: 72, height: 72 }),
    lab('lab_condition', { ...Words.head, fontSize: 22, x: 82, centerY: 0 }),
    itemGrid({ ...REWARD, x: 246 }, 'img_reward1bg'),
    itemGrid({ ...REWARD, x: 324 }, 'img_reward2bg'),
    btnSmallGold('btn_receive', '', { x: 408, y: 19, width: 124 }),
  );

export const UI_fuli_chengzhangjijin = Page(
  'view/fuli/UI_fuli_chengzhangjijin',
  SCREEN,
  banner(
    'chengzhangjijin',
    slogan('', '一次投入，十倍仙玉返还'),
    btnRed('btn_buy', '', { x: 34, y: 306, width: 240, visible: false }),
  ),
  board(boardList('list_array', level())),
);
