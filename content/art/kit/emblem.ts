/*
 * Draws a round toothed medal with one sign on a coloured face, and picks sign and colour for a
 * camp by its number. All parts are measured from the radius and drawn around the origin, then
 * moved together, so x and y name the upper left corner and not the centre.
 */
import { camps, dark, light } from '../../draw/colour';
import { gradient, radial } from '../../draw/paint';
import { circle, path, place } from '../../draw/shape';
import { label } from '../../draw/text';

/** A toothed golden medallion with a sign; `size` is its diameter. */
export function medallion(sign: string, colour: string, x: number, y: number, size: number): string {
  const r = size / 2;
  // 32 points, 11.25 degrees apart. Each fourth one lies on the full radius and makes one of eight
  // tips; odd ones lie at 0.88 of it, the rest at 0.92.
  const teeth = Array.from({ length: 32 }, (_, i) => {
    const angle = (i * Math.PI) / 16;
    const at = i % 4 === 0 ? r : i % 2 ? r * 0.88 : r * 0.92;
    return `${(at * Math.cos(angle)).toFixed(2)},${(at * Math.sin(angle)).toFixed(2)}`;
  });
  const gold = gradient(
    [
      [0, '#fff3c0'],
      [0.4, '#e0a83a'],
      [0.6, '#f8dc8a'],
      [1, '#7a4a12'],
    ],
    0,
    0,
    1,
    1,
  );
  const face = radial(
    [
      [0, light(colour, 0.45)],
      [0.7, colour],
      [1, dark(colour, 0.55)],
    ],
    0.42,
    0.35,
    0.7,
  );
  return place(
    x + r,
    y + r,
    path(`M${teeth.join(' L')} Z`, { fill: gold, stroke: '#3a1d08', width: size * 0.03 }) +
      circle(0, 0, r * 0.76, { fill: face, stroke: '#3a1d08', width: size * 0.03 }) +
      path(
        `M${-r * 0.6},${-r * 0.2} A${r * 0.64},${r * 0.64} 0 0 1 ${r * 0.6},${-r * 0.2} Q0,${-r * 0.5} ${-r * 0.6},${-r * 0.2} Z`,
        {
          fill: '#fff',
          alpha: 0.28,
        },
      ) +
      label(sign, 0, r * 0.4, 'title', {
        size: r * 1.12,
        fill: '#fffbe6',
        stroke: dark(colour, 0.75),
        width: r * 0.16,
      }),
  );
}

export function campEmblem(camp: number, x: number, y: number, size: number): string {
  // A number without a camp gets this sign on brown instead of failing.
  const [sign, colour] = camps[camp] ?? ['全', '#8a6a4a'];
  return medallion(sign, colour, x, y, size);
}
