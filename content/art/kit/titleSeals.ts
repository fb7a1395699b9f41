/** A title as it lies in a reward's cell: its four signs, two by two, on a lacquered plaque. */
import { colours, dark, qualities } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { path } from '../../draw/shape';
import { label } from '../../draw/text';
import { type TitleRow, titles } from '../../tables/player/appearance';
import type { Entry } from '../picture';

const SIZE = 96;
const PLAQUE = 'M18,7 H78 L89,18 V78 L78,89 H18 L7,78 V18 Z';

/**
 * Takes the first two signs for the upper line and all that is left for the lower one, so a name
 * of more than four would crowd the lower line.
 */
function seal({ name, quality }: TitleRow): string {
  // The quality has to be an index that qualities holds; the mark only quiets the type check.
  const colour = qualities[quality]!;
  const lacquer = gradient([
    [0, dark(colour, 0.5)],
    [1, dark(colour, 0.78)],
  ]);
  const letters = { size: 33, fill: '#fff0b8', stroke: dark(colour, 0.88), width: 4 };
  return (
    path(PLAQUE, { fill: lacquer, stroke: '#3a1a08', width: 7 }) +
    path(PLAQUE, { stroke: colours.gold, width: 3 }) +
    label(name.slice(0, 2), SIZE / 2, 43, 'title', letters) +
    label(name.slice(2), SIZE / 2, 77, 'title', letters)
  );
}

/**
 * One picture for each title, filed under the address that its row gives as sample.
 */
export const entries: Entry[] = [
  {
    pictures: titles.rows.map((row) => ({
      address: row.sample,
      width: SIZE,
      height: SIZE,
      scale: 1.5,
      draw: () => seal(row),
    })),
  },
];
