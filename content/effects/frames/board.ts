/** The effects of the match-3 board, whose cells are 80 wide. */
import { light } from '../../draw/colour';
import { path, place } from '../../draw/shape';
import type { Drawing } from './blows';
import { clamp, fivePoints, glint, hump, many, out, polar, shine, spikes, wave } from './strokes';

/** A stone bursts into stars. */
export const crush =
  (colour: string): Drawing =>
  (time) => {
    const grown = out(time);
    const alpha = 1 - time ** 2;
    return (
      shine(0, 0, 28 + 40 * grown, colour, alpha) +
      wave(0, 16 + 50 * grown, 8 * (1 - time), colour, alpha) +
      spikes(0, 0, 56 * grown, 16 * (1 - time), 8, '#fff', clamp(1 - time * 1.6)) +
      many(9, 'crush', (i, a, b, c) => {
        const [x, y] = polar((26 + 46 * b) * grown, i * 0.698 + a);
        return fivePoints(
          x,
          y + 24 * time * time,
          (5 + 6 * c) * (1 - time * 0.6),
          light(colour, 0.4),
          time * 5 + a * 6,
          alpha,
        );
      })
    );
  };

/** Light runs both ways along a row; turned, along a column. */
export const sweep =
  (colour: string): Drawing =>
  (time) => {
    const reach = 118 * out(time);
    const alpha = 1 - time ** 2;
    const width = 26 * (1 - time) + 2;
    const beam = (w: number) => `M${-reach},0 Q0,${-w} ${reach},0 Q0,${w} ${-reach},0 Z`;
    return (
      path(beam(width * 2), { fill: colour, alpha: alpha * 0.5 }) +
      path(beam(width), { fill: '#fff', alpha }) +
      [-1, 1].map((side) => shine(side * reach * 0.9, 0, 26 * (1 - time * 0.5), colour, alpha)).join('') +
      many(8, 'sweep', (_i, a, b) => glint(-reach + 2 * reach * a, 30 * (b - 0.5), 9, light(colour, 0.6), alpha))
    );
  };

/** Points both ways along the column that a striped stone will blast; turned, along its row. */
export const pointer: Drawing = (time) => {
  const arrow = path('M0,-10 L14,7 L0,3 L-14,7 Z', { fill: '#fffbe0', stroke: '#6a2a04', width: 2.5 });
  const away = 26 + 5 * hump(time);
  return place(0, -away, arrow) + place(0, away, arrow, 1, 180);
};
