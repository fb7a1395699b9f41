/*
 * Lays out the material packs page: a banner with slogan and countdown over a board of pack rows.
 */
import { Page } from '../../../../engine/pages/page';
import { packRow } from '../../../../ui/parts/layout/rows';
import { banner, board, boardList, SCREEN, slogan, timeLeft } from '../../parts/scene';

export const UI_libao_cailiaotehui = Page(
  'view/libao/UI_libao_cailiaotehui',
  SCREEN,
  banner('cailiaotehui', slogan('', '天材地宝，缺什么补什么'), timeLeft()),
  board(boardList('list_array', packRow())),
);
