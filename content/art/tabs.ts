/*
 * Draws two kinds of tab as strings of shapes, both switched by `chosen`. The chosen one is
 * lighter and has a gold line or a glow behind it. Nothing is kept between calls, so the caller
 * has to ask for each state separately.
 */
import { colours } from '../draw/colour';
import { glow } from '../draw/glow';
import { gradient } from '../draw/paint';
import { path, roundRect } from '../draw/shape';

/** Stands on the upper edge of a sheet, 64 high. */
export function tab(w: number, chosen: boolean): string {
  // A chosen tab stands 6.5 higher; 1.5 leaves room for half of the 2.5 stroke.
  const top = chosen ? 1.5 : 8;
  const line = chosen ? 7 : 14;
  const face = gradient(
    chosen
      ? [
          [0, '#fffaf0'],
          [1, '#f8e9c6'],
        ]
      : [
          [0, '#a56b3e'],
          [1, '#6d4022'],
        ],
  );
  return (
    path(`M1.500,64 V20 Q1.500,${top} 18,${top} H${w - 18} Q${w - 1.5},${top} ${w - 1.5},20 V64 Z`, {
      fill: face,
      stroke: colours.rim,
      width: 2.5,
    }) +
    path(`M7,${line + 13} Q7,${line} 20,${line} H${w - 20} Q${w - 7},${line} ${w - 7},${line + 13}`, {
      stroke: chosen ? colours.gold : '#d29a62',
      width: chosen ? 4 : 2,
    })
  );
}

/** Under a picture with a word, 88 x 92. */
export const pictureTab = (chosen: boolean) =>
  (chosen ? glow(44, 42, 56, '#ffd24a', 0.9) : '') +
  path(roundRect(4, 2, 80, 80, 18), { fill: chosen ? '#f7d88a' : '#5d3820', stroke: colours.rim, width: 3 }) +
  path(roundRect(8, 6, 72, 72, 14), { stroke: chosen ? '#fff6d0' : '#a8744a', width: 2.5 });
