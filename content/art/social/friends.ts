/** The hearts that friends give each other, and the band of peach blossom below their list. */
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { around, blob, circle, disc, edge, line, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { GOLD, leaf, mirrored, solid } from '../artifacts/parts';
import { type Entry, picturesAt } from '../picture';

const piece = picturesAt('view_assets/haoyou/img/');

/**
 * Drawn around 0,0, from -24 to 24 in height. It serves as the shape of the heart and again as the
 * clip for the ribbon, so both change together.
 */
const HEART = 'M0,24 C-34,2 -28,-24 -12,-24 Q-3,-24 0,-14 Q3,-24 12,-24 C28,-24 34,2 0,24 Z';
/**
 * The right wing only, from x 14 outward; `mirrored` supplies the left one.
 */
const WING = 'M14,-6 Q24,-26 39,-24 Q40,-14 34,-11 Q38,-4 30,-1 Q30,7 16,6 Z';

const heart = () => blob(HEART, '#f0486a', { rim: 3, lights: [disc(-13, -13, 7, 5)] });
const word = (text: string) => label(text, 42, 78, 'art', { size: 20 });

/**
 * The wings go first, so that the heart covers their roots.
 */
const flyingHeart = () => place(42, 36, mirrored(solid(WING, '#fff6e4', { rim: 2.5 })) + heart()) + word('赠送');

/**
 * The ribbon's arms run straight to -30 and 30, and the clip cuts them off at the curved outline.
 * The bow is added after the clip, since it must not be cut.
 */
const wrappedHeart = () =>
  glow(42, 38, 38, '#ffd24a', 0.9) +
  place(
    42,
    38,
    heart() +
      clipped(HEART, line('M0,-24 V24 M-30,-4 H30', GOLD, 6)) +
      mirrored(solid('M0,-5 Q8,-18 15,-11 Q17,-2 0,-3 Z', GOLD, { rim: 2 })),
    1.1,
  ) +
  word('领取');

/**
 * The turn is taken from `x`, so the blossoms differ without any chance in it: 18 gives 126
 * degrees, 44 gives 308.
 */
const blossom = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    around(5, () => circle(0, -6, 5.2, { fill: '#ffd0dc', stroke: '#d8688c', width: 1 })) +
      circle(0, 0, 4.5, { fill: '#ff8aa8' }) +
      circle(0, 0, 2, { fill: '#ffe27a' }),
    scale,
    x * 7,
  );

const BLOSSOMS = [
  [18, 22, 1.1],
  [44, 44, 1.25],
  [62, 18, 0.95],
  [88, 36, 0.8],
  [20, 56, 0.75],
] as const;

const bough = () =>
  line('M0,46 Q30,42 48,30 T92,34 M30,40 Q24,30 18,22 M48,30 L62,18', '#3a1a14', 4.5) +
  leaf(34, 28, 0.4, -20) +
  leaf(70, 36, 0.4, 140) +
  BLOSSOMS.map(([x, y, scale]) => blossom(x, y, scale)).join('');

const BAND = roundRect(3, 3, 542, 62, 14);

/**
 * The bough grows at the left end. Moving it by -274 puts the middle of the band at 0, where
 * `mirrored` folds it, and the outer `place` moves the pair back, so a blossom at 44 appears again
 * at 504. The clip keeps both inside the band, and the edge is drawn last to cover the cut.
 */
const band = () =>
  path(BAND, {
    fill: gradient([
      [0, '#6a2444'],
      [1, '#b0506a'],
    ]),
  }) +
  clipped(BAND, rays(274, 90, 300, 28, '#ffd0dc', 0.12) + place(274, 0, mirrored(place(-274, 0, bough())))) +
  edge(BAND, 3);

export const entries: Entry[] = [
  {
    atlas: 'res/atlas/view_assets/haoyou.atlas',
    pictures: [
      piece('img_give', 84, 84, flyingHeart),
      piece('img_collect', 84, 84, wrappedHeart),
      piece('img_band', 548, 68, band),
    ],
  },
];
