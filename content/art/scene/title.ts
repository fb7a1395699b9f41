/*
 * Draws the four big letters in a shallow arch, then a green plate with the smaller line of text
 * below them.
 */
import { gradient } from '../../draw/paint';
import { faded, line, path, place } from '../../draw/shape';
import { label } from '../../draw/text';

const NAME = '六界群英';
const PROMISE = '集六界英雄 战诸天神魔';

/** The name of the game, 560 wide around x; y is the line of its two middle letters. */
export function title(x: number, y: number): string {
  const face = gradient([
    [0.1, '#fff8d0'],
    [0.45, '#ffcf4a'],
    [0.62, '#f2952a'],
    [0.9, '#ffe08a'],
  ]);
  const letters = [...NAME].map((letter, i) => {
    // Gives -1.5, -0.5, 0.5 and 1.5, which fits exactly four letters. The outer ones land 201 from
    // x, 24 lower and tilted by 6 degrees; the inner ones 67 from x, 8 lower and tilted by 2.
    const side = i - 1.5;
    const size = i === 0 || i === 3 ? 128 : 150;
    // Called three times with a shrinking stroke, so the wider dark layers stay visible as borders
    // around the golden face.
    const at = (fill: string, stroke: string, width: number) =>
      label(letter, 0, 0, 'banner', { size, fill, stroke, width });
    return place(
      x + side * 134,
      y + Math.abs(side) * 16,
      at('#5a1410', '#5a1410', 30) + at('#a02c1c', '#a02c1c', 22) + at(face, '#fff3c0', 5),
      1,
      side * 4,
    );
  });
  const plate = 'M-118,0 L-100,-18 H100 L118,0 L100,18 H-100 Z';
  return (
    letters.join('') +
    place(
      x,
      y + 70,
      path(plate, { fill: '#1f7a5b', stroke: '#3a1a08', width: 6 }) +
        path(plate, { stroke: '#f0bd4e', width: 3 }) +
        faded(0.3, line('M-96,-11 H96', '#fff', 2.4)) +
        label(PROMISE, 0, 7, 'art', { size: 19, width: 4, stroke: '#0b3326' }),
    )
  );
}
