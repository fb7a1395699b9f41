/** Digit strips of the floating numbers: every character of the sheet in a cell of the same size. */
import { gradient } from '../../draw/paint';
import { label } from '../../draw/text';
import type { Entry, Picture } from '../picture';

/**
 * A character's place here is its cell in the strip, so whatever cuts the strip has to count in
 * this order. The length also sets the picture's width: 13 characters of 30 give 390.
 */
const SHEET = '0123456789+-.';
const CELL = { width: 30, height: 42 };

const strips: Readonly<Record<string, readonly [top: string, bottom: string, stroke: string]>> = {
  hong: ['#ffd0b0', '#ff3a22', '#5a0c08'],
  huang: ['#fffbd0', '#ffb41e', '#6a2a04'],
  lan: ['#e0f8ff', '#2f9af0', '#0c2c6a'],
  lv: ['#f0ffd0', '#3cc83a', '#0c4a14'],
  zi: ['#ffe0ff', '#c04af0', '#3a0c5a'],
};

const digitPictures: readonly Picture[] = Object.entries(strips).map(([name, [top, bottom, stroke]]) => ({
  address: `res/fnt_shuzi_${name}.png`,
  width: CELL.width * SHEET.length,
  height: CELL.height,
  draw: () => {
    const fill = gradient([
      [0.1, top],
      [0.75, bottom],
    ]);
    // The half puts each character in the middle of its cell: the first at 15, the second at 45,
    // the last at 375.
    return [...SHEET]
      .map((digit, i) => label(digit, CELL.width * (i + 0.5), 34, 'power', { size: 38, width: 8, fill, stroke }))
      .join('');
  },
}));

export const entries: Entry[] = [{ pictures: digitPictures }];
