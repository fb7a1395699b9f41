/** Each artifact for a cell, for a round frame, and large. */
import { dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { radial } from '../../draw/paint';
import { circle, place } from '../../draw/shape';
import { ARTIFACTS } from '../../names/artifacts';
import type { Entry } from '../picture';
import { artifactLook } from './looks';

/**
 * Builds the atlas of one folder with a picture for each name in ARTIFACTS. Addresses count from 1
 * in list order, so the first name becomes `shenqi/1.png`, and a change of order gives the names
 * other addresses.
 */
const entry = (folder: string, size: number, draw: (thing: string, colour: string) => string): Entry => ({
  atlas: `res/atlas/${folder}.atlas`,
  pictures: ARTIFACTS.map((name, index) => {
    const look = artifactLook(name);
    // The look is fetched at once, but its drawing is made inside `draw`, so loading the module
    // paints nothing.
    return {
      address: `${folder}/${index + 1}.png`,
      width: size,
      height: size,
      draw: () => draw(look.draw(), look.colour),
    };
  }),
});

/**
 * A radius of 49 about 50,50 leaves a margin of 1 in the picture of 100.
 */
const disc = (colour: string) =>
  circle(50, 50, 49, {
    fill: radial([
      [0, light(colour, 0.2)],
      [0.55, dark(colour, 0.45)],
      [1, dark(colour, 0.85)],
    ]),
  });

export const entries: Entry[] = [
  entry(
    'shenqi',
    100,
    (thing, colour) => rays(50, 50, 56, 12, colour, 0.3) + glow(50, 50, 46, colour, 0.75) + place(50, 50, thing, 0.45),
  ),
  entry('shenqi/round', 100, (thing, colour) => disc(colour) + place(50, 50, thing, 0.4)),
  entry('shenqi/big', 140, (thing, colour) => glow(70, 70, 66, colour, 0.55) + place(70, 70, thing, 0.66)),
];
