/** What roads are made of, and what covers the ground beside them. */
import { dark, light } from '../../draw/colour';
import { random } from '../../draw/random';
import { ellipse, line, path, place, roundRect } from '../../draw/shape';
import { type meadow, stone } from '../scene/nature';

/** The right end of its picture fits the left one. Figures stand between top and bottom. */
export const ROAD = { width: 960, top: 496, bottom: 872 } as const;
/**
 * How far a drawing may reach to each side of its place. One at 930 is drawn again at -30, while
 * one at 400 is drawn once. Planks reach 118.5 and the largest patches 120; anything beyond 130
 * would be cut off at the seam.
 */
const REACH = 130;

/** Draws something that may cross an end of the road's picture, and its rest at the other end. */
export const around = (x: number, y: number, drawing: string, size = 1) =>
  [x - ROAD.width, x, x + ROAD.width]
    .filter((at) => at > -REACH && at < ROAD.width + REACH)
    .map((at) => place(at, y, drawing, size))
    .join('');

/**
 * Surfaces take every chance value from next, so the same sequence gives the same road. One call
 * more or less changes all that is drawn after it.
 */
export type Surface = (colour: string, next: () => number) => string;

/** Larger where the road is nearer. */
const strewn = (count: number, next: () => number, one: () => string) =>
  Array.from({ length: count }, () => {
    // One number sets both height and size: 0 gives y 512 at 0.7, and close to 1 gives nearly 856
    // at 1.2.
    const depth = next();
    return around(next() * ROAD.width, ROAD.top + 16 + depth * (ROAD.bottom - ROAD.top - 32), one(), 0.7 + depth * 0.5);
  }).join('');

const patches: Surface = (colour, next) =>
  strewn(16, next, () => ellipse(0, 0, 50 + next() * 50, 9 + next() * 8, { fill: light(colour, 0.5), alpha: 0.22 })) +
  strewn(36, next, () => ellipse(0, 0, 8 + next() * 16, 3 + next() * 3, { fill: dark(colour, 0.3), alpha: 0.26 }));

export const earth: Surface = (colour, next) =>
  patches(colour, next) + strewn(16, next, () => place(0, 0, stone(0, 0, 30, dark(colour, 0.14)), 0.3 + next() * 0.25));

export const drifts: Surface = (colour, next) =>
  patches(colour, next) +
  strewn(
    30,
    next,
    () =>
      line('M-50,0 q25,-9 50,0 t50,0', light(colour, 0.6), 3, 0.6) +
      line('M-44,4 q22,-8 44,0 t44,0', dark(colour, 0.25), 2.5, 0.35),
  );

/** With what shines in the cracks, if anything does. */
export const cracked =
  (shine?: string): Surface =>
  (colour, next) =>
    patches(colour, next) +
    strewn(20, next, () => {
      const step = () => `l${Math.round(12 + next() * 16)},${Math.round(next() * 20 - 10)}`;
      // After two steps the crack forks. The branch goes 22 right and 17 down, and the move by
      // -22,-17 leads back to the fork for the last two steps.
      const crack = `M-50,0 ${step()} ${step()} l8,13 l14,4 m-22,-17 ${step()} ${step()}`;
      return shine
        ? line(crack, shine, 9, 0.22) + line(crack, light(shine, 0.3), 2.4, 0.85)
        : line(crack, dark(colour, 0.5), 2.4, 0.55);
    });

/** Rows of blocks, each row higher than the one behind it; their length divides the road's. */
const laid =
  (length: number, height: number, corner: number, grain: string): Surface =>
  (colour, next) => {
    // The dark ground shows through as joints, since each block is drawn in by 1.5 on all sides.
    let drawing = path(roundRect(-20, ROAD.top - 20, ROAD.width + 40, 420, 0), { fill: dark(colour, 0.26) });
    // Each row is 8% higher than the last: flagstones go 34, 36.7, 39.7 and so on.
    for (let y = ROAD.top - 12, h = height; y < ROAD.bottom + 12; y += h, h *= 1.08) {
      const shift = next() * length;
      // A row holds 960 / length blocks, 10 of 96 or 4 of 240; a length that does not divide 960
      // would overlap at the seam. Stopping 1 short keeps a rounding error from adding a block on
      // top of the first.
      for (let x = shift; x < ROAD.width + shift - 1; x += length) {
        const tone = next() < 0.5 ? light(colour, next() * 0.16) : dark(colour, next() * 0.09);
        const block =
          path(roundRect(-length / 2 + 1.5, 1.5, length - 3, h - 3, corner), { fill: tone }) +
          line(`M${-length / 2 + corner + 3},4 h${length - 2 * corner - 6}`, light(colour, 0.5), 2, 0.5) +
          (next() < 0.3 ? line(grain, dark(colour, 0.3), 1.8, 0.5) : '');
        // The remainder brings blocks past the right end back to the left, and around adds the
        // part that crosses the seam.
        drawing += around(x % ROAD.width, y, block);
      }
    }
    return drawing;
  };

export const flagstones = laid(96, 34, 8, 'M-14,4 l8,10 l-5,7 m5,-7 l13,3');
export const planks = laid(240, 22, 2, 'M-90,12 q40,-4 80,0 t70,0');

/**
 * Having the type of meadow, a cover can be used wherever meadow is called.
 */
export type Cover = typeof meadow;

const covered =
  (one: (colour: string) => string, share: number): Cover =>
  (seed, count, x, y, w, h, colour) => {
    const next = random(seed);
    // The share thins out the count: 50 asked of gravel gives 20 stones.
    return Array.from({ length: Math.round(count * share) }, () =>
      place(x + next() * w, y + next() * h, one(colour), 0.6 + next() * 0.5),
    ).join('');
  };

export const gravel = covered((colour) => place(0, 0, stone(0, 0, 30, dark(colour, 0.12)), 0.5), 0.4);
export const ripples = covered(
  (colour) => line('M-20,0 q5,-6 10,0 q5,-6 10,0 q5,-6 10,0 q5,-6 10,0', light(colour, 0.7), 2.4, 0.75),
  0.6,
);
export const curls = covered(
  (colour) => line('M-20,0 h26 q12,-2 9,-11 q-5,-7 -12,-1 q-2,5 4,6', dark(colour, 0.18), 2.4, 0.7),
  0.5,
);
