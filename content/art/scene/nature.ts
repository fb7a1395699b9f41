/** Mountains, clouds, water, trees and what grows between them. */
import { dark, light } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { random } from '../../draw/random';
import { blob, circle, disc, ellipse, line, path, place, rect } from '../../draw/shape';

/**
 * Gives text, not a number, so a path can take it as it is; callers that need a number again wrap
 * it in Number(). One decimal keeps the drawn paths short.
 */
const fixed = (value: number) => value.toFixed(1);

/**
 * Starts at the corner 0,0 and covers the whole w by h, so it must come first in a picture:
 * anything drawn before it would be hidden.
 */
export const sky = (w: number, h: number, stops: Parameters<typeof gradient>[0]) =>
  rect(0, 0, w, h, { fill: gradient(stops) });

/** The sky of three colours, for pictures that are mostly of one size. */
export const airOf =
  (width: number, height: number) =>
  (top: string, middle: string, foot: string, w = width, h = height) =>
    sky(w, h, [
      [0, top],
      [0.55, middle],
      [1, foot],
    ]);

/**
 * One line of mountains with a misty foot. `y` is their foot, `height` the highest peak. The right end fits the left
 * one, so that such a picture can be laid side by side.
 */
export function mountains(
  seed: string,
  w: number,
  y: number,
  height: number,
  top: string,
  foot: string,
  jagged = 1,
): string {
  // The same seed gives the same ridge again. Two ridges in one picture therefore need different
  // seeds, or they would run in parallel.
  const next = random(seed);
  // One phase for each of the four waves below, drawn once so that every x sees the same shift.
  const phase = Array.from({ length: 4 }, () => next() * Math.PI);
  // Whole numbers of waves, about as many on each screen of 640.
  const waves = [0.9, 2.3, 7, 17].map((count) => Math.max(1, Math.round((count * w) / 640)));
  // The first two waves run in half turns: from x = 0 to x = w they may change their sign, which
  // Math.abs in the sum below takes away. The last two are added with their sign, so they are
  // doubled to full turns. At w = 640 the counts are 1, 2, 7 and 17; wave 0 ends on sin(phase +
  // π), the negative of its start, and its size is the same at both ends. Dropping the doubling or
  // the rounding would leave a step at the seam.
  const wave = (i: number, x: number) => Math.sin((x / w) * Math.PI * waves[i]! * (i < 2 ? 1 : 2) + phase[i]!);
  // The outline starts 800 below the foot, so the body reaches well down behind whatever is drawn
  // in front of it later.
  let d = `M0,${y + 800} L0,${y}`;
  // The last point falls on the right edge only if w is a multiple of 8, as 640 is with 80 steps.
  // The seam needs that point, since its height must match the one at x = 0.
  for (let x = 0; x <= w; x += 8) {
    // With jagged at 1 the four shares add up to 1.45 at most, and the division by 1.4 below
    // brings that to about 1.04 times `height`. The two fine waves may be negative, so a valley
    // can dip a little under y.
    const rise =
      Math.abs(wave(0, x)) * 0.9 +
      Math.abs(wave(1, x)) * 0.45 +
      wave(2, x) * 0.07 * jagged +
      wave(3, x) * 0.03 * jagged;
    d += ` L${x},${fixed(y - (height / 1.4) * rise)}`;
  }
  // The middle stop puts the foot colour near y, because the shape is about height + 800 tall: a
  // height of 180 gives 180 / 980, about 0.18. The cap of 0.9 keeps the stop below the last one,
  // and takes effect only above a height of 7200.
  return path(`${d} L${w},${y + 800} Z`, {
    fill: gradient([
      [0, top],
      [Math.min(0.9, height / (height + 800)), foot],
      [1, foot],
    ]),
  });
}

/**
 * One closed outline around its own origin, with a straight base at y = 46. It is shared by all
 * clouds, which differ only in place, scale and paint.
 */
const CLOUD =
  'M0,40 C-30,40 -34,10 -6,8 C-4,-18 34,-26 46,-4 C60,-30 108,-26 110,4 C134,-4 152,14 140,30 C170,30 170,46 148,46 H10 Z';

/**
 * The paint thins out downwards, so that the straight base of the outline does not show: an alpha
 * of 0.9 becomes 0.675 halfway and 0 at the foot. x and y are the origin of the outline, not its
 * middle, and most of the cloud lies to the right of it.
 */
export const cloud = (x: number, y: number, scale: number, alpha = 0.9, colour = '#fff') =>
  place(
    x,
    y,
    path(CLOUD, {
      fill: gradient([
        [0, colour, alpha],
        [0.5, colour, alpha * 0.75],
        [1, colour, 0],
      ]),
    }),
    scale,
  );

/** A round tree of many puffs, 170 high at scale 1; y is where it stands. */
export function tree(x: number, y: number, scale: number, colour: string, seed: string): string {
  // Puffs and petals draw from this one generator in turn. The puffs take 39 numbers first, so
  // another count of puffs also moves every petal.
  const next = random(seed);
  // Each is a centre and a radius: up to 58 to either side of the trunk, 82 to 158 above the
  // ground, 20 to 38 in radius.
  const puffs = Array.from({ length: 13 }, () => [(next() - 0.5) * 116, -82 - next() * 76, 20 + next() * 18] as const);
  const trunk = 'M-9,0 Q-4,-40 -14,-84 L-6,-86 Q0,-60 6,-52 Q14,-66 30,-88 L36,-82 Q14,-46 11,0 Q0,5 -9,0 Z';
  // A smaller, paler disc inside each puff, moved up and to the left as if lit from there. A puff
  // of radius 30 gets one of 16.8, moved 6 left and 9.6 up.
  const lit = puffs.map(([px, py, r]) =>
    path(disc(px - r * 0.2, py - r * 0.32, r * 0.56), { fill: light(colour, 0.55), alpha: 0.42 }),
  );
  const petals = Array.from({ length: 16 }, () =>
    circle(Number(fixed((next() - 0.5) * 120)), Number(fixed(-70 - next() * 90)), 2.4, {
      fill: light(colour, 0.8),
      alpha: 0.8,
    }),
  );
  // Later parts cover earlier ones: the crown has to follow the trunk, whose forked ends reach up
  // to -88 and would otherwise show in front of the leaves.
  return place(
    x,
    y,
    ellipse(0, 2, 44, 9, { fill: '#2a3a1c', alpha: 0.28 }) +
      blob(trunk, '#6b4128', { rim: 4 }) +
      blob(
        puffs.map(([px, py, r]) => disc(px, py, r)),
        colour,
        { rim: 4, top: 0.35, bottom: 0.26 },
      ) +
      lit.join('') +
      petals.join(''),
    scale,
  );
}

/** A leaning pine with flat plates of needles. */
export function pine(x: number, y: number, scale: number, mirrored = false): string {
  // px, py is the middle of the lower edge and w is half the width, so 42 gives a plate 84 wide.
  // Every other measure is a share of w, which keeps the form the same at each size.
  const plate = (px: number, py: number, w: number) =>
    blob(
      `M${px - w},${py} Q${px - w},${py - w * 0.3} ${px - w * 0.5},${py - w * 0.3} Q${px - w * 0.3},${py - w * 0.62} ${px},${py - w * 0.5} ` +
        `Q${px + w * 0.4},${py - w * 0.62} ${px + w * 0.55},${py - w * 0.26} Q${px + w},${py - w * 0.3} ${px + w},${py} Q${px},${py + w * 0.16} ${px - w},${py} Z`,
      '#3f8a5a',
      { rim: 4, top: 0.36, lights: [`M${px - w},${py - w} h${2 * w} v${w * 0.62} h${-2 * w} z`], lightAlpha: 0.22 },
    );
  // The plates go from the lowest to the highest, so that each upper one lies over the one
  // beneath. They sit left and right of the trunk to follow its bend.
  return place(
    x,
    y,
    ellipse(0, 2, 34, 7, { fill: '#2a3a1c', alpha: 0.28 }) +
      blob('M-9,0 Q2,-40 -8,-80 Q-16,-120 14,-160 L22,-156 Q-2,-118 4,-80 Q12,-38 9,0 Z', '#7a4a30', { rim: 4 }) +
      plate(-34, -78, 42) +
      plate(38, -112, 46) +
      plate(10, -150, 52),
    mirrored ? -scale : scale,
  );
}

/** Draws something at many places of a rectangle. */
function strewn(
  seed: string,
  count: number,
  [x, y, w, h]: readonly [x: number, y: number, w: number, h: number],
  one: (x: number, y: number, next: () => number) => string,
): string {
  // One generator serves the places and whatever `one` draws with `next`. If `one` takes more or
  // fewer numbers for an item, all items after it move.
  const next = random(seed);
  const at = (from: number, size: number) => Number(fixed(from + next() * size));
  // Arguments are evaluated from left to right, so each item takes its x first, then its y, and
  // only then its own numbers.
  return Array.from({ length: count }, () => one(at(x, w), at(y, h), next)).join('');
}

/** Tufts of grass and small flowers. */
export const meadow = (seed: string, count: number, x: number, y: number, w: number, h: number, colour: string) =>
  strewn(seed, count, [x, y, w, h], (px, py, next) => {
    // About seven in ten are grass, the rest flowers. A flower takes one number more than a tuft,
    // for its colour.
    if (next() < 0.7)
      return line(
        `M${px},${py} q-3,-7 -7,-9 M${px},${py} q0,-8 1,-12 M${px},${py} q4,-6 8,-8`,
        dark(colour, 0.26),
        2.2,
        0.7,
      );
    // The index runs from 0 to 3 as long as next() stays below 1; the exclamation mark relies on
    // that. A new colour needs the factor 4 raised as well.
    const petal = ['#fff', '#ffd24a', '#ff9ab8', '#c8a8ff'][Math.floor(next() * 4)]!;
    return circle(px, py, 3.4, { fill: petal }) + circle(px, py, 1.4, { fill: '#d8781c' });
  });

/**
 * x, y is the middle of the base and all measures are shares of w. At w = 50 the base runs from
 * -25 to 25 and the shadow is 62 wide, so it shows on both sides.
 */
export const stone = (x: number, y: number, w: number, colour = '#a8a094') =>
  place(
    x,
    y,
    ellipse(0, 1, w * 0.62, w * 0.14, { fill: '#2a3a1c', alpha: 0.3 }) +
      blob(
        `M${-w / 2},0 Q${-w * 0.56},${-w * 0.34} ${-w * 0.2},${-w * 0.48} Q${w * 0.1},${-w * 0.6} ${w * 0.34},${-w * 0.36} Q${w * 0.6},${-w * 0.2} ${w / 2},0 Q0,${w * 0.1} ${-w / 2},0 Z`,
        colour,
        {
          rim: 4,
          shades: [`M${w * 0.08},${-w} h${w} v${w * 1.2} h${-w} z`],
          lights: [
            `M${-w * 0.4},${-w * 0.2} q${w * 0.1},${-w * 0.2} ${w * 0.3},${-w * 0.2} l${-w * 0.04},${w * 0.1} z`,
          ],
        },
      ),
  );

/**
 * Leaf, vein, then petals, the middle petal last so that it lies over the two outer ones. Without
 * the flower the empty string keeps the sum a plain drawing of the leaf.
 */
export const lotus = (x: number, y: number, scale: number, flower = true) =>
  place(
    x,
    y,
    blob(disc(0, 0, 24, 9), '#4fae6a', { rim: 3, lights: ['M-18,-3 q10,-6 26,-4 l-4,4 z'] }) +
      line('M0,0 L22,3', '#2f7a48', 2) +
      (flower
        ? blob(
            [
              'M0,-2 Q-16,-8 -16,-20 Q-4,-16 0,-2 Z',
              'M0,-2 Q16,-8 16,-20 Q4,-16 0,-2 Z',
              'M0,-2 Q-9,-14 0,-27 Q9,-14 0,-2 Z',
            ],
            '#ff9ab8',
            { rim: 3, top: 0.5 },
          )
        : ''),
    scale,
  );

/** A falling stream from y down; the spray hides where it ends. */
export const waterfall = (x: number, y: number, w: number, h: number) =>
  path(`M${x},${y} h${w} L${x + w + h * 0.06},${y + h} H${x - h * 0.06} Z`, {
    fill: gradient([
      [0, '#ffffff', 0.95],
      [0.7, '#c8ecff', 0.75],
      [1, '#e8f8ff', 0.1],
    ]),
  }) +
  line(
    `M${x + w * 0.25},${y + 4} V${y + h * 0.72} M${x + w * 0.55},${y + 10} V${y + h * 0.84} M${x + w * 0.8},${y + 4} V${y + h * 0.66}`,
    '#7cc4ec',
    2,
    0.7,
  );

/** Floating rock with grass on top; y is the line that things stand on, `depth` how far it reaches down. */
export function island(x: number, y: number, w: number, grass = '#8fc25a', rock = '#a08474', depth = w * 0.5): string {
  // Half the width: points of the rock are set sideways in shares of h and downwards in shares of
  // `depth`. A width of 150 without a given depth makes both 75, with the lowest tip 22.5 right of
  // the middle.
  const h = w / 2;
  // The grass comes last and reaches 6 past the rock on both sides, which hides the rock's flat
  // upper edge and its corners.
  return (
    blob(
      `M${x - h},${y} Q${x - h * 0.84},${y + depth * 0.42} ${x - h * 0.48},${y + depth * 0.5} L${x - h * 0.22},${y + depth * 0.92} ` +
        `L${x + h * 0.06},${y + depth * 0.62} L${x + h * 0.3},${y + depth} L${x + h * 0.58},${y + depth * 0.42} Q${x + h * 0.9},${y + depth * 0.3} ${x + h},${y} Z`,
      rock,
      { rim: 4.5, shades: [`M${x + h * 0.12},${y - 20} h${h} v${depth + 40} h${-h * 0.6} z`], bottom: 0.42 },
    ) +
    line(
      `M${x - h * 0.52},${y + depth * 0.2} l${w * 0.05},${depth * 0.24} M${x - h * 0.06},${y + depth * 0.24} l${-w * 0.04},${depth * 0.3} M${x + h * 0.48},${y + depth * 0.16} l${-w * 0.05},${depth * 0.2}`,
      dark(rock, 0.42),
      3,
      0.7,
    ) +
    blob(
      `M${x - h - 6},${y + 2} Q${x - h * 0.7},${y - w * 0.07} ${x},${y - w * 0.06} Q${x + h * 0.7},${y - w * 0.07} ${x + h + 6},${y + 2} ` +
        `Q${x + h * 0.6},${y + w * 0.09} ${x + h * 0.3},${y + w * 0.045} Q${x},${y + w * 0.11} ${x - h * 0.35},${y + w * 0.045} Q${x - h * 0.7},${y + w * 0.09} ${x - h - 6},${y + 2} Z`,
      grass,
      { rim: 4.5, top: 0.34 },
    )
  );
}

/** A crane in flight, about 60 wide. */
export const crane = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    path('M0,0 Q14,-16 34,-14 Q22,-8 20,0 Q34,2 46,-6 Q38,10 18,10 Q6,10 -12,4 Z', {
      fill: '#fff',
      stroke: '#5a6a88',
      width: 1.6,
    }) +
      line('M34,-14 Q28,-10 27,-6', '#333', 4) +
      circle(-12, 3, 2.6, { fill: '#d8382e' }),
    scale,
  );

/** Blown by the wind. */
export const petals = (
  seed: string,
  count: number,
  x: number,
  y: number,
  w: number,
  h: number,
  colour = '#ffb3cc',
): string =>
  strewn(seed, count, [x, y, w, h], (px, py, next) =>
    place(
      px,
      py,
      path('M0,0 Q8,-7 14,0 Q8,7 0,0 Z', { fill: colour, alpha: Number((0.55 + next() * 0.45).toFixed(2)) }),
      Number((0.5 + next() * 0.9).toFixed(2)),
      Math.round(next() * 360),
    ),
  );

/** Stars, embers, fireflies. */
export const sparks = (seed: string, count: number, x: number, y: number, w: number, h: number, colour: string) =>
  strewn(seed, count, [x, y, w, h], (px, py, next) => glow(px, py, Number(fixed(3 + next() * 7)), colour, 0.95));

/** The light of the hour over everything: a warm glow from the sun, a cool rim. */
export const haze = (w: number, y: number, h: number, colour: string, alpha = 0.75) =>
  rect(0, y, w, h, {
    fill: gradient([
      [0, colour, 0],
      [0.5, colour, alpha],
      [1, colour, 0],
    ]),
  });
