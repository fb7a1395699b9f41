/** What stands around a hero on its dais, and the light of a new level. */

import { colours } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { blob, disc, line, path, place, rect } from '../../draw/shape';
import { label } from '../../draw/text';
import { sandglass, scroll } from '../common/keepsakes';
import { ribbon } from '../kit/frames';
import { type Entry, picturesAt } from '../picture';
import { sparks } from '../scene/nature';

/**
 * Prefix for the pieces of this file, which share their folder with those of heroPage.ts.
 */
const piece = picturesAt('view_assets/hero/img/');

/** Red lacquer with pointed ends in a golden edge. */
function plaque(w: number, h: number, colour: string): string {
  // Makes the same outline smaller by an inset, so gold and lacquer keep one shape.
  const shape = (inset: number) => {
    // The tips move in faster than the straight edges, or the gold would look thin at the points.
    // At height 60, an inset of 4 gives 5.6 and 26.8, one of 8 gives 11.2 and 28.4.
    const [tip, corner] = [inset * 1.4, h * 0.42 + inset * 0.4];
    return `M${tip},${h / 2} L${corner},${inset} H${w - corner} L${w - tip},${h / 2} L${w - corner},${h - inset} H${corner} Z`;
  };
  return (
    blob(shape(4), colours.gold, { rim: 4 }) +
    path(shape(8), {
      fill: gradient([
        [0, colour],
        [1, '#2a0e0a'],
      ]),
    }) +
    line(`M${h * 0.6},11 H${w - h * 0.6}`, '#ffffff', 1.5, 0.25)
  );
}

/**
 * Ends at 400 whatever its top, which must therefore be less. Both ends are transparent, so no
 * hard edge shows.
 */
const beam = (x: number, top: number, width: number, alpha: number) =>
  rect(x - width / 2, top, width, 400 - top, {
    fill: gradient([
      [0, '#ffe27a', 0],
      [0.7, '#ffe9a0', alpha],
      [1, '#ffffff', 0],
    ]),
  });

/**
 * Beams near the middle start higher: at x 160 the top is 0, at x 40 it is 132. Odd ones are
 * narrow and strong and begin 50 lower, which breaks up the slope.
 */
const column = () =>
  glow(160, 250, 150, '#ffc83a', 0.6, 190) +
  [40, 72, 104, 134, 160, 188, 218, 250, 280]
    .map((x, i) => beam(x, Math.abs(x - 160) * 1.1 + (i % 2) * 50, i % 2 ? 8 : 20, i % 2 ? 0.95 : 0.6))
    .join('') +
  sparks('level', 22, 30, 40, 260, 340, '#ffffff');

/**
 * Three strokes on one ellipse, the widest first, or it would dull the thin white one. The widest
 * still leaves 6 free at the sides and 5 above and below.
 */
const ring = () =>
  path(disc(180, 55, 166, 42), { stroke: '#ffb01e', width: 16, alpha: 0.35 }) +
  path(disc(180, 55, 166, 42), { stroke: '#ffd95a', width: 8, alpha: 0.8 }) +
  path(disc(180, 55, 166, 42), { stroke: '#ffffff', width: 3 });

/**
 * The two small icons are keepsakes drawn elsewhere and brought down to 0.4.
 */
const pictures = [
  piece('img_mingpai', 320, 60, () => plaque(320, 60, '#7a2416')),
  piece('img_zhanlipai', 250, 48, () => plaque(250, 48, '#4a2214')),
  piece('img_manji', 300, 72, () => ribbon(300) + label('满级', 150, 45, 'banner', { size: 38, width: 7, spacing: 6 })),
  piece('img_xiangqing', 40, 40, () => place(0, 0, scroll(), 0.4)),
  piece('img_chongsheng', 40, 40, () => place(0, 0, sandglass(), 0.4)),
  piece('img_guangzhu', 320, 440, column),
  piece('img_guanghuan', 360, 110, ring),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/view_assets/hero.atlas', pictures }];
