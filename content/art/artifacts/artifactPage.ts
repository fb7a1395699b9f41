/** Pieces of the artifact pages. */
import { dark, qualities } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { path, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { wordButton } from '../kit/buttons';
import type { Entry, Picture } from '../picture';
import { picturesAt } from '../picture';

/**
 * The same folder as the artifacts' cards, whose names begin with zhanshi; a name used twice would
 * give two pictures one address.
 */
const piece = picturesAt('view_assets/artifact/img/');

/**
 * The right side is notched in to x 50, so the word is centred at 27, the middle of 4 to 50, and
 * not at the picture's middle.
 */
const badge = (word: string, colour: string) =>
  path('M4,4 H56 L50,18 L56,32 H4 Z', { fill: colour, stroke: dark(colour, 0.7), width: 3 }) +
  label(word, 27, 25, 'art', { size: 19, stroke: dark(colour, 0.75), width: 4 });

/**
 * The glow goes beneath the plate, so only what spills past its edge is seen.
 */
const ready = (colour: string) =>
  glow(40, 20, 42, '#ffe27a', 0.7, 24) +
  path(roundRect(4, 5, 72, 30, 14), { fill: colour, stroke: dark(colour, 0.65), width: 3 }) +
  label('可解锁', 40, 27, 'art', { size: 18, stroke: dark(colour, 0.75), width: 4 });

/**
 * The number in img_kejiesuo is a place in the list and not a quality: 1, 2 and 3 take the colours
 * of qualities 2, 3 and 5. Reordering the list would change which colour each name shows.
 */
const artifactPagePictures: readonly Picture[] = [
  piece('img_lanpinzhi', 60, 36, () => badge('珍品', qualities[2])),
  piece('img_zipinzhi', 60, 36, () => badge('绝品', qualities[3])),
  piece('img_hongpinzhi', 60, 36, () => badge('神品', qualities[5])),
  ...[qualities[2], qualities[3], qualities[5]].map((colour, i) =>
    piece(`img_kejiesuo${i + 1}`, 80, 40, () => ready(colour)),
  ),
  piece('btn_duanzao', 180, 72, () => wordButton(180, 72, 'gold', '锻造')),
  piece('btn_jihuo', 180, 72, () => wordButton(180, 72, 'green', '激活')),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/view_assets/artifact/img.atlas', pictures: artifactPagePictures }];
