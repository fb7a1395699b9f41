/*
 * Draws tabs in two looks, pale when chosen and wooden when not. The tabs for the edges of a sheet
 * or page share one function for the ground and one for the line within it; the line has to follow
 * the ground, whose fill would hide it. The tab under a picture is made of two rounded rectangles
 * instead, with light behind when chosen.
 */
import { colours } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { path, roundRect } from '../../draw/shape';

const body = (d: string, chosen: boolean, width: number) =>
  path(d, {
    fill: gradient(
      chosen
        ? [
            [0, '#fffaf0'],
            [1, '#f8e9c6'],
          ]
        : [
            [0, '#a56b3e'],
            [1, '#6d4022'],
          ],
    ),
    stroke: colours.rim,
    width,
  });
const trim = (d: string, chosen: boolean) =>
  path(d, { stroke: chosen ? colours.gold : '#d29a62', width: chosen ? 4 : 2 });

/** Stands on the upper edge of a sheet, 64 high. */
export function tab(w: number, chosen: boolean): string {
  // Both kinds stand on 64, but the chosen one starts at 1.5 instead of 8 and so rises 6.5 above
  // its neighbours. The inner line moves up with it.
  const top = chosen ? 1.5 : 8;
  const line = chosen ? 7 : 14;
  return (
    body(`M1.500,64 V20 Q1.500,${top} 18,${top} H${w - 18} Q${w - 1.5},${top} ${w - 1.5},20 V64 Z`, chosen, 2.5) +
    trim(`M7,${line + 13} Q7,${line} 20,${line} H${w - 20} Q${w - 7},${line} ${w - 7},${line + 13}`, chosen)
  );
}

/** Stands at the left edge of a page, 62 x 110. */
export const sideTab = (chosen: boolean) =>
  body('M62,2 H18 Q2,2 2,18 V92 Q2,108 18,108 H62 Z', chosen, 3) +
  trim('M60,8 H20 Q8,8 8,20 V90 Q8,102 20,102 H60', chosen);

/** Under a picture with a word, 88 x 92. */
export const pictureTab = (chosen: boolean) =>
  (chosen ? glow(44, 42, 56, '#ffd24a', 0.9) : '') +
  path(roundRect(4, 2, 80, 80, 18), { fill: chosen ? '#f7d88a' : '#5d3820', stroke: colours.rim, width: 3 }) +
  path(roundRect(8, 6, 72, 72, 14), { stroke: chosen ? '#fff6d0' : '#a8744a', width: 2.5 });
