/** What turns in the moon gate, each about 0,0. */
import { colours, light } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { around, blob, circle, disc, edge, line, path, rect } from '../../../draw/shape';
import { star } from '../../kit/marks';

/**
 * The radius kept free for a wheel. The size of its picture and the ring of the gate are both
 * worked out from it.
 */
export const WHEEL = 118;

/**
 * The frame common to the three wheels. It leaves the band between 70 and 107 open for stars or
 * trigrams.
 */
const rings = (colour: string) =>
  circle(0, 0, WHEEL - 4, { stroke: colour, width: 3 }) +
  circle(0, 0, WHEEL - 11, { stroke: colour, width: 5, dash: '2 9', alpha: 0.8 }) +
  circle(0, 0, 70, { stroke: colour, width: 2.5 });

/**
 * In the order in which the line joins them. The line then returns to index 3, where the handle
 * meets the bowl, and so closes the bowl.
 */
const DIPPER = [
  [-84, -30],
  [-52, -42],
  [-26, -26],
  [2, -8],
  [10, 36],
  [58, 44],
  [72, -6],
] as const;

/** The seven stars of the Dipper. */
export const dipper = () =>
  rings('#a8c8ff') +
  around(28, (index) => circle(0, -90, index % 7 === 0 ? 4 : 1.8, { fill: '#dce8ff' })) +
  line(`M${DIPPER.join(' L')} L${DIPPER[3]}`, '#fff0b8', 3) +
  DIPPER.map(([x, y]) => glow(x, y, 26, '#ffe27a', 0.9) + star(x, y, 11)).join('');

/**
 * The order halves gives sets opposites across the circle: entries four places apart add up to 7,
 * as 7 and 0 or 3 and 4 do, so every whole bar faces a broken one.
 */
const trigram = (bits: number) =>
  [0, 1, 2]
    .map((row) => {
      // Row 0 is the outermost; the rows lie at 98, 89 and 80 from the middle, inside the open
      // band.
      const y = -98 + row * 9;
      // The broken bar is 12 + 10 + 12 = 34, as long as the whole one.
      return line((bits >> row) & 1 ? `M-17,${y} h34` : `M-17,${y} h12 m10,0 h12`, '#e8fff8', 5);
    })
    .join('');

/** The two halves of the world within the eight trigrams. */
export const halves = () =>
  rings('#9af0ff') +
  around(8, (index) => trigram([7, 3, 2, 1, 0, 4, 5, 6][index]!)) +
  glow(0, 0, 84, '#9af0ff', 0.8) +
  circle(0, 0, 58, { fill: '#f4f8ff' }) +
  path('M0,-58 A58,58 0 0 1 0,58 A29,29 0 0 1 0,0 A29,29 0 0 0 0,-58 Z', { fill: '#24345a' }) +
  circle(0, -29, 9, { fill: '#24345a' }) +
  circle(0, 29, 9, { fill: '#f4f8ff' }) +
  edge(disc(0, 0, 59), 4);

/** Nine stars about a whirl that draws time back. */
export const whirl = () =>
  rings('#ffd08a') +
  around(9, () => glow(0, -88, 20, '#ffb04a', 0.8) + star(0, -88, 11)) +
  glow(0, 0, 86, '#ff9a5a', 0.9) +
  around(6, (index) =>
    blob('M0,-12 C26,-22 34,-48 14,-64 C52,-52 50,-8 10,6 Z', index % 2 ? '#ffb04a' : '#f0703a', { rim: 2.5 }),
  ) +
  blob(disc(0, 0, 17), light(colours.gold, 0.3), { rim: 3 }) +
  rect(-5, -5, 10, 10, { fill: '#7a1c10' });
