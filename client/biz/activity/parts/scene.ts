/**
 * What the pages of a host share: `Page(path, SCREEN, banner('qiandao', timeLeft()), board(…))`. A page has y 104 to 896
 * to itself, but for the host's title and close button in the upper corners.
 */
import { UIText } from '../../../core/text/UIText';
import type { List } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';
import { box, img, lab } from '../../../engine/pages/elements';
import { type AnyEl, type El, list, type Props } from '../../../engine/pages/page';
import type { Label } from '../../../engine/text/label';
import { frame } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

export const SCREEN = { width: 640, height: 1136 };

/** The picture of that name which `content/art/activity/banner.ts` paints. */
export const bannerSkin = (name: string) => `res/ui/huodong_${name}.jpg`;

/** The page's own picture, behind all of it. What lies on it is placed as on the screen. */
export const banner = <const K extends readonly AnyEl[]>(name: string, ...kids: K) =>
  box('', SCREEN, img('img_banner', { skin: bannerSkin(name), y: -72, width: 640, height: 1000 }), ...kids);

/** A line below the headline. */
export const slogan = <const N extends string>(name: N, text: string, props: Props<Label> = {}) =>
  lab(name, { ...Words.art, fontSize: 22, text, x: 36, y: 274, width: 340, wordWrap: true, leading: 4, ...props });

/** The time until the end, at the banner's foot. `showTimeLeft` lets `lab_time` run. */
export const timeLeft = <const N extends string = 'lab_info1'>(props: Props<Node> = {}, prefix = 'lab_info1' as N) =>
  box(
    'box_time',
    { x: 30, y: 336, width: 290, height: 36, ...props },
    img('', { ...Kit.glass, left: 0, right: 0, height: 36 }),
    lab(prefix, { ...Words.art, text: UIText.TEXT_ACT_MRLC_INFO1, x: 14, centerY: 0 }),
    lab('lab_time', { ...Words.art, color: '#b6ff8a', x: 110, centerY: 0 }),
  );

/** The sheet below the banner: 600 wide, with y 26 to 516 in sight. */
export const board = <const K extends readonly AnyEl[]>(...kids: K) =>
  frame('img_board', { x: 20, y: 380, height: 560, mouseEnabled: true }, ...kids);

/** Rows of 548 that fill the board, or what is left of it below `y`: `boardList('list_array', packRow())`. */
export const boardList = <const N extends string, C>(
  name: N,
  row: El<object, C>,
  { y = 28, ...props }: Props<List> = {},
) => list(name, { x: 26, y, width: 548, height: 516 - y, repeatX: 1, ...props }, row);
