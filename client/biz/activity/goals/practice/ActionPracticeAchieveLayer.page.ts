/*
 * Lays out the practice page: a banner with slogan, time left and help above a board of goals,
 * whose go and get buttons share one place.
 */
import { Page } from '../../../../engine/pages/page';
import { btnHelp } from '../../../../ui/parts/controls/buttons';
import { banner, board, boardList, SCREEN, slogan, timeLeft } from '../../parts/scene';
import { getOrGo, goalRow } from '../goalRow';

export const UI_xiuxingdabiao = Page(
  'view/huodong/changzhu/UI_xiuxingdabiao',
  SCREEN,
  banner(
    'xiuxing',
    slogan('lab_tip', '日日精进，达标即领好礼', { y: 290 }),
    timeLeft(),
    btnHelp('btn_info', { x: 566, y: 312 }),
  ),
  board(boardList('list_array', goalRow(...getOrGo()))),
);
