/*
 * Draws a named sign on a coloured ground with a golden edge, round or square. Both shapes are
 * stacked from dark outline to gold, face and sign, each layer smaller so that the one beneath
 * shows as a border.
 */
import { dark, light } from '../../draw/colour';
import { flatIcon, icon } from '../../draw/icon';
import { gradient, radial } from '../../draw/paint';
import { circle, path, roundRect } from '../../draw/shape';
import { goldStops } from '../kit/frames';

/** Below this size rim and bevel leave nothing of a sign. */
const SMALL = 30;
/**
 * Judges the size of the sign, not of the badge: a badge of 40 has a sign of 23.2 and a tile of 40
 * one of 24.8, so both get the flat form.
 */
const signOf = (name: string, x: number, y: number, size: number, colour: string) =>
  (size < SMALL ? flatIcon : icon)(name, x, y, size, colour);

/** A sign on a coloured disc with a golden edge; `size` is its diameter. */
export function badge(name: string, colour: string, size: number, sign = light(colour, 0.88)): string {
  const r = size / 2;
  const face = radial(
    [
      [0, light(colour, 0.3)],
      [0.65, colour],
      [1, dark(colour, 0.55)],
    ],
    0.5,
    0.35,
    0.65,
  );
  // At size 40 the radii are 19.5, 17.5 and 16. The outer insets are fixed while the face shrinks
  // in proportion.
  return (
    circle(r, r, r - 0.5, { fill: '#3a1d08' }) +
    circle(r, r, r - 2.5, { fill: gradient(goldStops, 0, 0, 0.6, 1) }) +
    circle(r, r, r - r * 0.2, { fill: face, stroke: '#3a1d08', width: r * 0.06 }) +
    signOf(name, r * 0.42, r * 0.4, r * 1.16, sign)
  );
}

/** The same on a rounded square. */
export function tile(name: string, colour: string, size: number, sign = light(colour, 0.88)): string {
  const face = gradient([
    [0, light(colour, 0.34)],
    [0.55, colour],
    [1, dark(colour, 0.4)],
  ]);
  return (
    path(roundRect(0.5, 0.5, size - 1, size - 1, size * 0.26), { fill: '#3a1d08' }) +
    path(roundRect(2.5, 2.5, size - 5, size - 5, size * 0.22), { fill: gradient(goldStops, 0, 0, 0.6, 1) }) +
    path(roundRect(size * 0.1, size * 0.1, size * 0.8, size * 0.8, size * 0.18), {
      fill: face,
      stroke: '#3a1d08',
      width: size * 0.03,
    }) +
    signOf(name, size * 0.19, size * 0.17, size * 0.62, sign)
  );
}
