/** Large pictures of activities and contests: panels and their lettering. */

import { whole } from '../../cast/whole';
import { dark, light } from '../../draw/colour';
import { lookNamed } from '../../draw/figure/looks';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { badge } from '../common/badge';
import { coins } from '../common/coins';
import { ingot } from '../common/tokens';
import { wordButton } from '../kit/buttons';
import { ribbon } from '../kit/frames';
import type { Entry, Picture } from '../picture';

const ui = (name: string, width: number, height: number, draw: () => string, room?: number): Picture => ({
  address: `res/ui/${name}.png`,
  width,
  height,
  scale: 1.5,
  room,
  draw,
});

/** A framed ground of brocade with light from the middle of its upper half. */
export function brocade(w: number, h: number, colour: string, inside = ''): string {
  // The inner panel, inset by 10, serves three times: as the filled face, as the clip for the
  // contents and as the dark line round them. The corner radii shrink as the frames go inwards,
  // 30, 27, 25 and 22, which keeps the bands of the frame nearly even round the corners.
  const shape = roundRect(10, 10, w - 20, h - 20, 22);
  // The plain colour sits at 45 percent of the height, with a lighter tone above and a darker one
  // below.
  const face = gradient([
    [0, light(colour, 0.24)],
    [0.45, colour],
    [1, dark(colour, 0.5)],
  ]);
  // inside is drawn in the coordinates of the whole picture but cut off at the panel, so nothing
  // in it shows within 10 of the border. The dark line follows the clipped part to cover its cut
  // edge. A title or ribbon that should overlap the frame has to be added by the caller after this
  // returns. For a height of 760 the rays start at about y = 274.
  return (
    path(roundRect(1, 1, w - 2, h - 2, 30), { fill: '#2a1408' }) +
    path(roundRect(4, 4, w - 8, h - 8, 27), { fill: '#c8862a' }) +
    path(shape, { fill: face }) +
    clipped(shape, rays(w / 2, h * 0.36, Math.max(w, h), 22, '#fff0c0', 0.14) + inside) +
    path(shape, { stroke: '#5a2a08', width: 4 }) +
    path(roundRect(6, 6, w - 12, h - 12, 25), { stroke: '#ffe9a0', width: 2.4 })
  );
}

/**
 * The figure is reckoned as 480 high, so a height of 344 gives a scale of about 0.72. right makes
 * only the horizontal scale negative; the vertical one is passed separately and stays positive,
 * which mirrors the figure and keeps it upright at (x, y).
 */
const hero = (name: string, x: number, y: number, height: number, right = false) =>
  place(x, y, whole(lookNamed(name)), (right ? -height : height) / 480, 0, height / 480);

/**
 * Returns a drawing function, so the call can stand directly in the list below. Badge, lettering
 * and outline all derive from the one colour.
 */
const placing = (text: string, colour: string) => () =>
  place(4, 6, badge('laurels-trophy', colour, 60)) +
  label(text, 116, 50, 'banner', { size: 40, width: 8, fill: light(colour, 0.72), stroke: dark(colour, 0.72) });

/**
 * In the large panel the ribbon is added outside brocade() and so lies over its frame, centred by
 * 150 + 300 / 2 = 300. For the touzhu_beishu pictures the number in the name is the tenth and not
 * the factor: the third one reads 1.3.
 */
const festivePictures: readonly Picture[] = [
  // The festive panel behind offers and the choice of a name
  ui(
    'chaozhishouchong_bg',
    600,
    760,
    () =>
      brocade(
        600,
        760,
        '#b02c24',
        glow(300, 260, 260, '#ffd88a', 0.7) + hero('貂蝉', 436, 500, 344) + hero('哪吒', 170, 500, 300, true),
      ) + place(150, 0, ribbon(300)),
  ),
  ui(
    'chaozhishouchong_bg_x',
    600,
    160,
    () =>
      glow(300, 120, 280, '#ffd24a', 0.7, 60) +
      // The middle is left to the button.
      [40, 474].map((x) => place(x, 60, coins.gem(), 0.86)).join('') +
      [120, 388].map((x) => place(x, 76, ingot(), 0.86)).join(''),
  ),

  ui('guanjun', 180, 72, placing('冠军', '#f2b92e')),
  ui('yajun', 180, 72, placing('亚军', '#a8bccc')),
  ui('siqiang', 180, 72, placing('四强', '#d08a4a')),
  ui('baqiang', 180, 72, placing('八强', '#5a8ac0')),

  ...[1, 2, 3].map((times) =>
    ui(`touzhu_beishu${times}`, 120, 90, () => label(`1.${times}倍`, 60, 66, 'banner', { size: 44, width: 9 })),
  ),
  ui('xinshou_tiaoguo', 130, 56, () => wordButton(130, 56, 'wood', '跳过', 24)),
];

export const entries: Entry[] = [{ pictures: festivePictures }];
