/*
 * Holds the colours that gear shares and draws its jewels, each a coloured circle with a small
 * white glint towards the upper left.
 */
import { dark } from '../colour';
import { circle } from '../shape';

export const GOLD = '#e8b84a';
export const STEEL = '#dfe8f2';
export const WOOD = '#7a4a2c';
/** Eyes, mouths and other fine lines. */
export const INK = '#3a1c1c';

export const gem = (x: number, y: number, r: number, colour: string) =>
  circle(x, y, r, { fill: colour, stroke: dark(GOLD, 0.6), width: 2.5 }) +
  circle(x - r * 0.3, y - r * 0.35, r * 0.35, { fill: '#fff', alpha: 0.85 });
