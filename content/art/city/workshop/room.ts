/** What both rooms of the workshop are built of. They are drawn in the points of their page. */
import { colours, dark, light, mix } from '../../../draw/colour';
import { gradient, radialAt } from '../../../draw/paint';
import { blob, circle, edge, line, path, place, rect, repeated, roundRect } from '../../../draw/shape';
import { SCENE_HEIGHT } from '../../scene/summit';

/** How far a room reaches above and below its page, for long phones. */
const BEYOND = 72;

/** Courses of bricks, no two neighbours of the same shade. */
export const bricks = (top: number, bottom: number, colour: string, width = 80, height = 36) =>
  rect(0, top, 640, bottom - top, { fill: dark(colour, 0.55) }) +
  repeated(Math.ceil((bottom - top) / height), (row) =>
    repeated(Math.ceil(640 / width) + 1, (column) => {
      const shade = ((row * 7 + column * 13) % 5) / 5;
      const brick = roundRect((column - (row % 2) / 2) * width + 2, top + row * height + 2, width - 4, height - 4, 5);
      return path(brick, { fill: mix(dark(colour, 0.18), light(colour, 0.08), shade) });
    }),
  );

/** Flagstones that run towards the wall. */
export const floor = (top: number, colour: string) =>
  rect(0, top, 640, SCENE_HEIGHT - top, {
    fill: gradient([
      [0, dark(colour, 0.3)],
      [0.2, colour],
      [1, dark(colour, 0.6)],
    ]),
  }) +
  repeated(9, (i) => line(`M${i * 80},${top} L${320 + (i - 4) * 300},1210`, dark(colour, 0.55), 2.5, 0.6)) +
  repeated(7, (i) => line(`M0,${top + 14 * i * (i + 1)} H640`, dark(colour, 0.55), i ? 2.5 : 8, 0.6));

/** The tabs stand on it. */
const beam = () =>
  rect(0, -BEYOND, 640, BEYOND + 180, { fill: '#1a0d14', alpha: 0.62 }) +
  rect(0, 196, 640, 14, { fill: '#1a0d14', alpha: 0.35 }) +
  blob('M-10,176 H650 V198 H-10 Z', '#7d3a20') +
  edge('M-10,177 H650', 3) +
  repeated(11, (i) => circle(20 + i * 60, 189, 4, { fill: colours.gold, stroke: colours.rim, width: 1.5 }));

/** The room grows dark away from its fire. */
export const room = (drawing: string, fireY: number) =>
  place(
    0,
    BEYOND,
    drawing +
      rect(0, -BEYOND, 640, SCENE_HEIGHT, {
        fill: radialAt(
          [
            [0.4, '#140a18', 0],
            [1, '#140a18', 0.7],
          ],
          320,
          fireY,
          600,
        ),
      }) +
      beam(),
  );

const TONGUES =
  'M100,150 C30,150 8,112 26,72 C32,88 42,92 48,90 C40,62 54,40 72,28 C70,48 78,58 86,58 C82,34 94,14 110,4 ' +
  'C108,30 128,42 130,66 C140,60 146,48 146,38 C166,58 166,80 160,96 C168,94 176,86 178,76 C194,116 166,150 100,150 Z';

/** In a box of 200 x 150, with its foot at the lower edge. Colours from outside to inside. */
export const flames = (shades: readonly string[]) =>
  shades
    .map((fill, i) => {
      const size = 1 - i * 0.22;
      const across = i % 2 ? -size : size;
      return place(100 - 100 * across, 150 - 150 * size, path(TONGUES, { fill }), across);
    })
    .join('');
