/*
 * Builds SVG lights that fade to nothing at their edge, filled with gradients that are only
 * references, so the finished picture also needs `definitionsFor`.
 */
import { light } from './colour';
import { radial, radialAt } from './paint';
import { ellipse, path } from './shape';

/** A soft light; lies behind rare things and things to take. */
export const glow = (x: number, y: number, radius: number, colour: string, alpha = 0.8, radiusY = radius) =>
  ellipse(x, y, radius, radiusY, {
    fill: radial([
      [0, light(colour, 0.7), alpha],
      [0.35, colour, alpha * 0.55],
      [1, colour, 0],
    ]),
  });

/** Rays around a point that fade out at the radius. */
export function rays(x: number, y: number, radius: number, count: number, colour: string, alpha = 0.16, turn = 0) {
  const point = (angle: number) =>
    `${(x + radius * Math.cos(angle)).toFixed(1)},${(y + radius * Math.sin(angle)).toFixed(1)}`;
  const step = (2 * Math.PI) / count;
  const all = Array.from({ length: count }, (_, i) => {
    const from = turn + i * step;
    // A ray fills 45% of its step and leaves the rest as a gap: with 12 rays, 13.5 of 30 degrees.
    return `M${x},${y} L${point(from)} L${point(from + step * 0.45)} Z`;
  });
  // Given in drawing coordinates, so the fade starts at the common centre whatever box the rays
  // fill.
  const fill = radialAt(
    [
      [0, colour, Math.min(1, alpha * 2)],
      [0.45, colour, alpha],
      [1, colour, 0],
    ],
    x,
    y,
    radius,
  );
  return path(all.join(' '), { fill });
}
