/** What several kinds of headwear share, in head space. */
import { dark } from '../../colour';
import { blob, disc, edge, line, lock } from '../../shape';
import type { Look } from '../look';
import { GOLD, gem } from '../materials';

/**
 * Default horn colour, also the base for the marks that horns and oxhorns get from rings.
 */
export const HORN = '#e9dcc0';

/**
 * Runs the drawing for -1, the left, and then for 1, the right, so the right half is painted
 * later.
 */
export const bothSides = (f: (side: number) => string) => f(-1) + f(1);

/**
 * The head's middle is x 242: a distance of 92 gives 150 on the left and 334 on the right.
 */
export const beside = (k: number, x: number) => 242 + k * x;

export const rings = (list: string, colour: string) => line(list, dark(colour, 0.5), 3.2, 0.8);

export const ear = (o: string, i: string, colour: string, inner: string = '#f6b9a8') =>
  `${blob(o, colour)}<path d="${i}" fill="${inner}"/>`;

/**
 * Light and tie are fractions of the radius, so they keep their fit at any size.
 */
export const bun = (x: number, y: number, r: number, colour: string, accent: string) =>
  blob(disc(x, y, r), colour, {
    lights: [
      `M${x - r * 0.6},${y - r * 0.3} q${r * 0.5},${-r * 0.5} ${r},0 l-4,8 q${-r * 0.4},${-r * 0.4} ${-r * 0.8},0 z`,
    ],
  }) + edge(`M${x - r * 0.8},${y + r * 0.66} Q${x},${y + r * 1.15} ${x + r * 0.8},${y + r * 0.62}`, 7, accent);

/**
 * The pin runs from its first point to the gem at its second. The thread below ends at y1 + 34,
 * just inside the bead, which is centred at y1 + 38 with radius 5.
 */
export const hairpin = (x0: number, y0: number, x1: number, y1: number, accent: string) =>
  blob(lock(x0, y0, x1, y1, 9, 3), GOLD, { rim: 3.5 }) +
  gem(x1, y1, 8, accent) +
  line(`M${x1},${y1 + 8} v26`, GOLD, 3) +
  gem(x1, y1 + 38, 5, '#fff');

/**
 * A bowl and two cheek pieces, which leave the face free.
 */
const HELMET = [
  'M140,190 C126,104 176,58 244,58 C318,58 360,108 344,200 L318,184 C316,150 290,130 216,128 C186,130 172,150 168,182 Z',
  'M138,180 C128,220 132,258 150,276 L168,240 L166,180 Z',
  'M346,186 C356,226 350,262 332,284 L314,244 L318,180 Z',
];

/**
 * Other paths may be passed in, but light and trim keep the shape of the default ones.
 */
export const helm = (hero: Look, paths = HELMET) =>
  blob(paths, hero.metal, { lights: ['M176,104 Q236,58 316,106 L306,124 Q240,84 186,122 Z'], lightAlpha: 0.6 }) +
  edge('M150,184 C158,146 186,128 216,128 C290,130 318,150 332,190', 8);

/**
 * The height moves everything together: 128 puts the ends at 150 and 146 and the gem at 130.
 */
export const diadem = (accent: string, y = 128) =>
  edge(`M160,${y + 22} Q216,${y - 6} 322,${y + 18}`, 8) + gem(214, y + 2, 10, accent);
