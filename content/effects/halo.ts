import { light } from '../draw/colour';
import { radial } from '../draw/paint';
import { ellipse } from '../draw/shape';

/** White in the middle, coloured at the rim: it is seen on dark and on bright ground. */
export const halo = (x: number, y: number, radius: number, colour: string, alpha = 1, radiusY = radius) =>
  ellipse(x, y, radius, radiusY, {
    fill: radial([
      [0, '#ffffff', alpha],
      [0.3, light(colour, 0.5), alpha * 0.85],
      [0.65, colour, alpha * 0.4],
      [1, colour, 0],
    ]),
  });
