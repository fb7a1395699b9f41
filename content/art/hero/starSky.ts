/** The night in which the orders of a high star stand. */
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { circle, disc, line, path, place, rect, roundRect } from '../../draw/shape';
import { type Entry, picturesAt } from '../picture';
import { sparks } from '../scene/nature';

const GOLD = '#e8c46a';

const piece = picturesAt('view_assets/hero/img/');

/** Small stars, evenly strewn: the two steps never fall into a pattern. */
const dust = (count: number, w: number, h: number) =>
  Array.from({ length: count }, (_, i) =>
    circle(((i * i * 0.1373 + i * 0.7549) % 1) * w, ((i * 0.5698) % 1) * h, i % 7 ? 0.8 : 1.5, {
      fill: '#dfe8ff',
      alpha: 0.35 + (i % 4) * 0.18,
    }),
  ).join('');

/** The rings of an astronomer's disc, with a mark for each of the 28 lunar lodges. */
const astrolabe = (x: number, y: number, r: number) =>
  [1, 0.88].map((share) => path(disc(x, y, r * share), { stroke: GOLD, width: 1.6, alpha: 0.7 })).join('') +
  Array.from({ length: 28 }, (_, i) =>
    place(x, y, line(`M${r * 0.88},0 H${r}`, GOLD, i % 7 ? 1.2 : 4, 0.7), 1, (i * 360) / 28),
  ).join('');

/**
 * `inside` is clipped to the rounded shape, so callers may draw past the edges. The number of
 * stars follows the area: 568 x 312 gives 196.9, of which Array.from takes 196, and 168 x 168
 * gives 31.
 */
function night(w: number, h: number, inside: string): string {
  // The inset of 3 is half the widest outline, so the stroke of 6 ends exactly at the border of
  // the picture.
  const shape = roundRect(3, 3, w - 6, h - 6, 22);
  const sky = gradient([
    [0, '#0b1038'],
    [0.6, '#22225f'],
    [1, '#4a2f78'],
  ]);
  // Both outlines come after the clipped content, so stars and glows cannot cover the frame. The
  // dark one is wider and shows on either side of the gold.
  return (
    path(shape, { fill: sky }) +
    clipped(shape, dust((w * h) / 900, w, h) + inside) +
    path(shape, { stroke: '#3a1d08', width: 6 }) +
    path(shape, { stroke: GOLD, width: 2.5 })
  );
}

/**
 * Left open so that it serves twice: `chart` closes it along the bottom for the dark ridge and
 * strokes it alone for the lit crest. It spans 0 to 568, the width of the chart.
 */
const PEAKS =
  'M0,268 L34,238 L62,258 L104,226 L150,262 L210,246 L268,266 L330,240 L384,260 L452,222 L496,250 L534,230 L568,256';

/**
 * The faint circles, the golden glow and the astrolabe share the centre 96,140. The ridge is drawn
 * over the circles and hides their lower parts, while the glow and the astrolabe follow it and
 * stay whole.
 */
const chart = () =>
  night(
    568,
    312,
    place(340, 116, glow(0, 0, 330, '#6a7cff', 0.42, 74) + glow(40, 0, 190, '#e08aff', 0.3, 40), 1, -20) +
      [190, 290, 390].map((r) => path(disc(96, 140, r), { stroke: GOLD, width: 1, alpha: 0.16 })).join('') +
      sparks('orders', 14, 20, 14, 528, 210, '#ffffff') +
      path(`${PEAKS} V312 H0 Z`, { fill: '#120f33', alpha: 0.92 }) +
      line(PEAKS, '#8f7fd8', 1.5, 0.6) +
      glow(96, 140, 110, '#ffd24a', 0.45) +
      astrolabe(96, 140, 84),
  );

/**
 * Centred on y 12, the middle of a picture 24 high: a `half` of 12 fills it from 0 to 24. The
 * colour stays the same in all stops and only its alpha falls to 0, so the edges fade without
 * turning grey.
 */
const band = (colour: string, half: number, alpha: number) =>
  rect(0, 12 - half, 140, 2 * half, {
    fill: gradient([
      [0, colour, 0],
      [0.5, colour, alpha],
      [1, colour, 0],
    ]),
  });

/**
 * The centres run from 5 to 135 in steps of 10. The margin of 5 at both ends is half a step, so
 * copies laid end to end keep the spacing.
 */
const dots = () => Array.from({ length: 14 }, (_, i) => circle(5 + i * 10, 12, 2.6, { fill: '#c8d4ff' })).join('');

/**
 * In the small square the disc sits at 84,72 with radius 60, which leaves 12 above it and 36
 * below.
 */
const pictures = [
  piece('img_xingkong', 568, 312, chart),
  piece('img_xingjie', 168, 168, () => night(168, 168, rays(84, 72, 110, 12, '#ffe9a0', 0.2) + astrolabe(84, 72, 60))),
  piece('img_xinggui1', 140, 24, dots),
  piece('img_xinggui2', 140, 24, () => band('#ffb01e', 12, 0.85) + rect(0, 10, 140, 4, { fill: '#fff6d0' })),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/view_assets/hero.atlas', pictures }];
