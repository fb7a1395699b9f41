/*
 * Lays out the flash sale page: a banner with slogan and countdown, and a board of plain pack
 * rows.
 */
import { Page } from '../../../../engine/pages/page';
import { packRow } from '../../../../ui/parts/layout/rows';
import { banner, board, boardList, SCREEN, slogan, timeLeft } from '../../parts/scene';

export const UI_xianshiqianggou = Page(
  'view/huodong/changzhu/UI_xianshiqianggou',
  SCREEN,
  banner('xianshiqianggou', slogan('', '良机转瞬即逝，手快者得'), timeLeft()),
  board(boardList('list_array', packRow())),
);
