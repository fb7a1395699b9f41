/** What effects are made of. All lie around a point. */
import { light } from '../draw/colour';
import { circle, path } from '../draw/shape';
import { halo } from './halo';

/**
 * Three strokes share one radius, widest and faintest first, so the later ones lie on the glow.
 * Width 8 gives strokes of 14.4, 8 and 2.8.
 */
export const ring = (radius: number, width: number, colour: string) =>
  circle(0, 0, radius, { stroke: colour, width: width * 1.8, alpha: 0.35 }) +
  circle(0, 0, radius, { stroke: light(colour, 0.3), width }) +
  circle(0, 0, radius, { stroke: '#fff', width: width * 0.35, alpha: 0.9 });

/** Four long points. */
export function star(size: number, colour: string): string {
  const s = (size * 0.11).toFixed(1);
  // The control points lie 0.11 of the size from the middle and pull the edges inwards. The minus
  // signs are put before s as text, so size must not be negative.
  const d = `M0,${-size} Q${s},-${s} ${size},0 Q${s},${s} 0,${size} Q-${s},${s} ${-size},0 Q-${s},-${s} 0,${-size} Z`;
  return halo(0, 0, size * 0.7, colour, 0.55) + path(d, { fill: light(colour, 0.75) });
}

const point = (x: number, y: number) => `${x.toFixed(1)},${y.toFixed(1)}`;

/** Points of different lengths around the middle. */
export function spikes(outer: number, inner: number, count: number, fill: string, alpha: number, turn = 0) {
  // Even corners are tips, odd ones the notches at inner. The sine shortens a tip to between 0.7
  // and 1 of outer and depends on i alone, so the same arguments give the same drawing.
  const tips = Array.from({ length: count * 2 }, (_, i) => {
    const angle = turn + (i * Math.PI) / count;
    const reach = i % 2 ? inner : outer * (0.7 + 0.3 * Math.abs(Math.sin(i * 2.7)));
    return point(reach * Math.cos(angle), reach * Math.sin(angle));
  });
  return path(`M${tips.join(' L')} Z`, { fill, alpha });
}

/** The moment of a blow. */
export const burst = (radius: number, colour: string) =>
  halo(0, 0, radius * 0.8, colour, 1) +
  spikes(radius, radius * 0.22, 11, colour, 0.6) +
  spikes(radius * 0.75, radius * 0.16, 10, light(colour, 0.5), 0.85, 0.2) +
  spikes(radius * 0.45, radius * 0.12, 8, '#fff', 1);
