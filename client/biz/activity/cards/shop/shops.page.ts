/*
 * Lays out the three event shops with one set of nodes, which is why a single `shopPage` can fill
 * them all. They differ in path and banner, and one has an extra picture at the end.
 */
import { UIText } from '../../../../core/text/UIText';
import { img } from '../../../../engine/pages/elements';
import { Page } from '../../../../engine/pages/page';
import { packRow } from '../../../../ui/parts/layout/rows';
import { banner, board, boardList, SCREEN, slogan, timeLeft } from '../../parts/scene';

/**
 * `as const` makes this a tuple, so each element keeps its own type when spread into `Page`.
 */
const shop = (name: string) =>
  [
    banner(name, slogan('lab_tip', UIText.TEXT_ACT_FP_SHOP_INFO2), timeLeft()),
    board(boardList('list_array', packRow())),
  ] as const;

export const UI_libaoshangcheng = Page('view/huodong/fanpai/UI_libaoshangcheng', SCREEN, ...shop('fanpai_shop'));
export const UI_huodongshangcheng = Page('view/huodong/zhouka/UI_huodongshangcheng', SCREEN, ...shop('zhouka_shop'));
export const UI_shenmokachi_huodongshangcheng = Page(
  'view/huodong/shenmokachi/UI_shenmokachi_huodongshangcheng',
  SCREEN,
  ...shop('shenmo_shop'),
  img('', { skin: 'res/ui/shenmo_gathering.png', x: 46, y: 686, width: 548, height: 192 }),
);
