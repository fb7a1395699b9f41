/** What effects are made of. All lie around a point and are made for adding light. */
import { light } from '../draw/colour';
import { circle, path } from '../draw/shape';
import { halo } from './halo';

export const ring = (radius: number, width: number, colour: string) =>
  circle(0, 0, radius, { stroke: colour, width: width * 1.8, alpha: 0.35 }) +
  circle(0, 0, radius, { stroke: light(colour, 0.3), width }) +
  circle(0, 0, radius, { stroke: '#fff', width: width * 0.35, alpha: 0.9 });

/** Four long points. */
export function star(size: number, colour: string): string {
  const s = (size * 0.16).toFixed(1);
  const d = `M0,${-size} Q${s},-${s} ${size},0 Q${s},${s} 0,${size} Q-${s},${s} ${-size},0 Q-${s},-${s} 0,${-size} Z`;
  return halo(0, 0, size * 0.8, colour, 0.7) + path(d, { fill: light(colour, 0.75) });
}
