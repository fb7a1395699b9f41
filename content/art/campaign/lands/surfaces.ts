/** What roads are made of, and what covers the ground beside them. */
import { dark, light } from '../../../draw/colour';
import { random } from '../../../draw/random';
import { ellipse, line, path, place } from '../../../draw/shape';
import { type meadow, stone } from '../../scene/nature';

/** The right end of its picture fits the left one. Figures stand between top and bottom. */
export const ROAD = { width: 960, top: 480, bottom: 872 } as const;
/**
 * How far a drawing may reach from its own x, with its size counted in. If it reaches farther,
 * `around` leaves out a copy that would still show, and the scrolling road gets a seam.
 */
const REACH = 130;

/** Draws something that may cross an end of the road's picture, and its rest at the other end. */
export const around = (x: number, y: number, drawing: string, size = 1) =>
  [x - ROAD.width, x, x + ROAD.width]
    .filter((at) => at > -REACH && at < ROAD.width + REACH)
    .map((at) => place(at, y, drawing, size))
    .join('');

/**
 * `next` is the road's own run of random numbers. The road goes on using it for its plants
 * afterwards, so a surface that draws one number more or less also shifts the plants.
 */
export type Surface = (colour: string, next: () => number) => string;

/** Larger where the road is nearer. */
const strewn = (count: number, next: () => number, one: () => string) =>
  Array.from({ length: count }, () => {
    // One number sets both height and size. At 0 a thing lies at 496 with size 0.7, at 1 it would
    // lie at 856 with 1.2, so it stays 16 inside both edges.
    const depth = next();
    return around(next() * ROAD.width, ROAD.top + 16 + depth * (ROAD.bottom - ROAD.top - 32), one(), 0.7 + depth * 0.5);
  }).join('');

/**
 * Wide pale patches first, then smaller dark ones on top; the other strewn surfaces start from
 * these.
 */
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
      // One stretch of a crack, 12 to 28 to the right and up to 10 up or down.
      const step = () => `l${Math.round(12 + next() * 16)},${Math.round(next() * 20 - 10)}`;
      // After two stretches a side branch goes off by 8,13 and 14,4. The move by -22,-17 is the
      // way back to the fork, so it must change with the branch. Then the crack runs on.
      const crack = `M-50,0 ${step()} ${step()} l8,13 l14,4 m-22,-17 ${step()} ${step()}`;
      return shine
        ? line(crack, shine, 9, 0.22) + line(crack, light(shine, 0.3), 2.4, 0.85)
        : line(crack, dark(colour, 0.5), 2.4, 0.55);
    });

/** Slabs that lie loosely in the ground, flat as the eye sees them and larger where the road is nearer. */
export const flagstones: Surface = (colour, next) => {
  let drawing = '';
  // The rows get 7.5% higher towards the viewer. The number of slabs is rounded so that whole ones
  // fill the width: at a height of 20 it is 960 / 66, which gives 15 slabs of 64.
  for (let y = ROAD.top + 4, h = 20; y < ROAD.bottom + 20; y += h, h *= 1.075) {
    const count = Math.round(ROAD.width / (h * 3.3));
    const length = ROAD.width / count;
    // Shifts the row by up to one slab, so that the joints of neighbouring rows don't line up.
    // What then sticks out on the right is drawn again on the left by `around`.
    const shift = next();
    for (let i = 0; i < count; i++) {
      // About one slab in seven is missing, and the ground shows there.
      if (next() < 0.14) continue;
      const [rx, ry] = [length * (0.4 + next() * 0.06), h * (0.36 + next() * 0.05)];
      const corners = Array.from({ length: 7 }, (_, k) => {
        // Each corner stays within the first 0.7 of its own seventh of the turn, so the corners
        // keep their order and the outline can't cross itself.
        const turn = ((k + next() * 0.7) / 7) * 2 * Math.PI;
        return `${(Math.cos(turn) * rx).toFixed(1)},${(Math.sin(turn) * ry).toFixed(1)}`;
      });
      const slab = (fill: string) => path(`M${corners.join(' ')} Z`, { fill, stroke: fill, width: 5 });
      const top = slab(light(colour, 0.12 + next() * 0.26));
      // The same shape in a darker tone, 3 lower, gives the slab its thickness.
      drawing += around((i + shift) * length, y, place(0, 3, slab(dark(colour, 0.2))) + top);
    }
  }
  return drawing;
};

/** A boardwalk: its planks lie across the way. */
export const planks: Surface = (colour, next) => {
  // The planks go 14 past the road at both sides because its winding edge strays by up to 10. The
  // width must divide 960: 48 gives 20 planks and no gap at the seam.
  const [width, slant, top, bottom] = [48, 110, ROAD.top - 14, ROAD.bottom + 14];
  // A piece of a slanting line, with 0 at the top and 1 at the bottom of the plank. For x 0 it
  // starts at 55,466 and ends at -55,886.
  const along = (x: number, from: number, to: number) =>
    `M${x + slant * (0.5 - from)},${top + (bottom - top) * from} l${-slant * (to - from)},${(bottom - top) * (to - from)}`;
  return Array.from({ length: ROAD.width / width }, (_, i) => {
    const fill = next() < 0.5 ? light(colour, next() * 0.16) : dark(colour, next() * 0.1);
    const knot = next() * 0.6;
    const plank =
      path(`${along(0, 0, 1)} h${width} l${slant},${top - bottom} Z`, {
        fill,
        stroke: dark(colour, 0.32),
        width: 2.5,
      }) +
      line(along(16, knot, knot + 0.3) + along(31, knot + 0.14, knot + 0.38), dark(colour, 0.25), 1.8, 0.45) +
      line(along(24, 0.1, 0.102) + along(24, 0.9, 0.902), dark(colour, 0.45), 5);
    return around(i * width, 0, plank);
  }).join('');
};

/**
 * Typed after the meadow, so that the meadow itself can serve as a cover too.
 */
export type Cover = typeof meadow;

/**
 * `share` thins out the number asked for: of 44, gravel draws 18. The seed starts its own random
 * run and leaves the road's alone. Nothing is repeated at the other end, so the caller has to keep
 * a margin at the sides.
 */
const covered =
  (one: (colour: string) => string, share: number): Cover =>
  (seed, count, x, y, w, h, colour) => {
    const next = random(seed);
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
