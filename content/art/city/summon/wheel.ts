/** The wheel of the summoning circle, drawn in light about 0,0. Its three rings turn against each other. */
import { light } from '../../../draw/colour';
import { around, disc, line, place } from '../../../draw/shape';
import { label } from '../../../draw/text';

/**
 * outerRing reads one character per index of its around(12), so the string must stay twelve
 * characters long.
 */
const BRANCHES = '子丑寅卯辰巳午未申酉戌亥';

/**
 * Strokes the same path twice: a faint one 6 wider lies beneath a paler narrow one, which reads as
 * a glow.
 */
const lit = (d: string, colour: string, width: number) =>
  line(d, colour, width + 6, 0.22) + line(d, light(colour, 0.45), width);

/** The twelve branches of the hours. */
export const outerRing = (colour: string) =>
  line(disc(0, 0, 178), colour, 44, 0.13) +
  lit(disc(0, 0, 200), colour, 3.5) +
  lit(disc(0, 0, 156), colour, 2) +
  around(
    12,
    (index) =>
      label(BRANCHES[index]!, 0, -167, 'title', { size: 32, fill: light(colour, 0.6), stroke: colour, width: 1 }) +
      place(0, 0, lit('M0,-186 l5,8 l-5,8 l-5,-8 Z', colour, 1.5), 1, 15),
  ) +
  around(60, (index) => line(`M0,-205 v${index % 5 ? -5 : -13}`, light(colour, 0.3), 2, 0.8));

/**
 * Bit 0 is the outermost bar, at y -140. A set bit gives an unbroken bar, a clear one two pieces
 * of 13 with a gap of 8, so both span 34.
 */
const trigram = (bits: number) =>
  [0, 1, 2].map((bar) => `M-17,${-140 + bar * 10} ${(bits >> bar) & 1 ? 'h34' : 'h13 m8,0 h13'}`).join(' ');

/**
 * The indices 0 to 7 are themselves the bit patterns, so each trigram appears once. The extra 22.5
 * degrees is half a step and puts the spokes between them.
 */
export const middleRing = (colour: string) =>
  lit(disc(0, 0, 106), colour, 2.5) +
  around(8, (index) => lit(trigram(index), colour, 4) + place(0, 0, lit('M0,-108 V-154', colour, 1.2), 1, 22.5));

/**
 * A half turn leaves a square unchanged, so the second one gets 45 degrees more to make eight
 * points.
 */
export const innerStar = (colour: string) =>
  around(2, (index) => place(0, 0, lit('M0,-102 L102,0 L0,102 L-102,0 Z', colour, 1.8), 1, index * 45)) +
  lit(disc(0, 0, 70), colour, 1.5);
