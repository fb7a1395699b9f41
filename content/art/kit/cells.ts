/** Cells of 100 x 100. Order: background of the quality, the thing, ring of the quality, marks. */
import { dark, light, mix, qualities } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { gradient, radial } from '../../draw/paint';
import { faded, path, place, roundRect } from '../../draw/shape';
import { padlock, tick } from './marks';

/**
 * A quality without an entry falls back to the colours of quality 0.
 */
const colourOf = (quality: number) => qualities[quality] ?? qualities[0];

export function cellBack(quality: number): string {
  const colour = colourOf(quality);
  // Lighter than the quality's own colour at the first stop and nearly dark at the last, so that
  // the thing in front stands out.
  const face = radial(
    [
      [0, light(colour, 0.5)],
      [0.5, mix(colour, '#2a1420', 0.18)],
      [1, dark(colour, 0.7)],
    ],
    0.5,
    0.4,
    0.75,
  );
  // The dark plate fills the whole cell and the face is inset by 5. That edge is covered later by
  // `cellRing`, whose stroke runs from 2 to 7. The glow belongs to the back, so the thing is drawn
  // over it.
  return (
    path(roundRect(0, 0, 100, 100, 16), { fill: dark(colour, 0.82) }) +
    path(roundRect(5, 5, 90, 90, 11), { fill: face }) +
    path('M8,42 Q50,24 92,42 V17 Q92,8 83,8 H17 Q8,8 8,17 Z', { fill: '#fff', alpha: 0.13 }) +
    // Rare things shine.
    (quality >= 5 ? glow(50, 48, 44, light(colour, 0.4), 0.7) : '')
  );
}

export function cellRing(quality: number): string {
  const colour = colourOf(quality);
  // Light, darker, light and dark again from corner to corner, which makes the ring look like
  // polished metal.
  const rim = gradient(
    [
      [0, light(colour, 0.8)],
      [0.35, light(colour, 0.15)],
      [0.6, light(colour, 0.45)],
      [1, dark(colour, 0.35)],
    ],
    0,
    0,
    1,
    1,
  );
  // Drawn once for the upper left corner, with the corner of the cell as its origin. The other
  // three are this piece turned about that point.
  const pin = path('M1,20 V9 Q1,1 9,1 H20 L15,8 H11 Q8,8 8,11 V15 Z', {
    fill: quality >= 5 ? '#ffe27a' : light(colour, 0.62),
    stroke: dark(colour, 0.8),
    width: 2,
  });
  // The thin dark line lies on the inner border of the ring and parts it from the face. The pins
  // come last because they cover the ring at the corners.
  return (
    path(roundRect(4.5, 4.5, 91, 91, 12), { stroke: rim, width: 5 }) +
    faded(0.6, path(roundRect(7.6, 7.6, 84.8, 84.8, 9), { stroke: dark(colour, 0.7), width: 1.5 })) +
    pin +
    place(100, 0, pin, 1, 90) +
    place(100, 100, pin, 1, 180) +
    place(0, 100, pin, 1, 270)
  );
}

/**
 * Has no quality, so its colours are fixed. The insets 0, 3 and 8 go with radii 16, 14 and 10,
 * which keeps the corners roughly parallel.
 */
export const emptyCell = () =>
  path(roundRect(0, 0, 100, 100, 16), { fill: '#c9a873' }) +
  path(roundRect(3, 3, 94, 94, 14), { fill: '#dcc08e', stroke: '#b58a50', width: 2.5 }) +
  path(roundRect(8, 8, 84, 84, 10), { stroke: '#f0dcb0', width: 2, alpha: 0.8 });

/**
 * Half transparent, so the thing beneath remains visible. It has to precede the tick or the
 * padlock, or it would dim them too.
 */
const shade = () => path(roundRect(4, 4, 92, 92, 12), { fill: '#120a08', alpha: 0.5 });
export const chosenCell = () => shade() + place(22, 22, tick(), 1.17);
export const lockedCell = () => shade() + place(28, 24, padlock(), 0.44);

/** Around a cell that can be taken; only its glow reaches outside. */
export const cellLight = () =>
  [
    [11, 0.16],
    [7, 0.3],
    [3.5, 0.9],
  ]
    .map(([width, alpha]) =>
      path(roundRect(1, 1, 98, 98, 16), { stroke: width! > 4 ? '#ffd24a' : '#fff3b0', width, alpha }),
    )
    .join('');
