/** The lacquer tray of the match-3 board, and the lights of its blasts. */
import { colours, dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { clipped, gradient, radial } from '../../../draw/paint';
import { blob, circle, edge, line, path, place, rect, roundRect } from '../../../draw/shape';
import { glint, shine } from '../../../effects/frames/strokes';
import { goldStops } from '../../kit/frames';
import type { Entry, Picture } from '../../picture';
import { picturesAt } from '../../picture';

/**
 * Draws the tray under the match-3 board as one opaque picture, and the medal, marks and blast
 * lights as separate pieces for an atlas. WELL and CELL hold the geometry of the tray: well lays
 * the squares out from them, and side fits its ornament to the height of the well. The lights fade
 * to full transparency at their borders, so they can lie over the board without a visible edge.
 */
const LACQUER = '#6a2418';
/**
 * The well is centred in the tray: 36 is left free at the left, and 36 + 568 leaves 36 of 640 at
 * the right.
 */
const WELL = { x: 36, y: 76, width: 568, height: 466 };
/**
 * These are the steps from one square to the next, not the drawn size. A square is 77 by 73.5,
 * which leaves a gap of 3 both ways.
 */
const CELL = { width: 80, height: 76.5 };

function well(): string {
  const outline = roundRect(WELL.x, WELL.y, WELL.width, WELL.height, 12);
  // Seven columns by six rows, counted row by row. Index 8 is column 1, row 1, and its square
  // starts at 121.5,158.5. The last column ends at 598.5, as far from the right wall as the first
  // is from the left.
  const cells = Array.from({ length: 42 }, (_, i) => {
    const [column, row] = [i % 7, Math.floor(i / 7)];
    const square = roundRect(41.5 + column * CELL.width, WELL.y + 6 + row * CELL.height, 77, 73.5, 10);
    return path(square, { fill: (column + row) % 2 ? '#35243f' : '#44304f', stroke: '#57405f', width: 1 });
  });
  // A shadow that fades downwards over the top 22 of the well, laid over the squares so that they
  // seem sunk.
  const shade = gradient([
    [0, '#0c0410', 0.6],
    [1, '#0c0410', 0],
  ]);
  // The two wide strokes are centred on the outline, and the night fill then covers their inner
  // halves. What remains is a frame outside the well, 4 of gold and 2.5 of dark. Filling first
  // would let the frame run over the squares.
  return (
    path(outline, { stroke: colours.rim, width: 13 }) +
    path(outline, { stroke: gradient(goldStops), width: 8 }) +
    path(outline, { fill: colours.night, stroke: colours.rim, width: 2 }) +
    clipped(outline, cells.join('') + rect(WELL.x, WELL.y, WELL.width, 22, { fill: shade }))
  );
}

/** A meander down each side, with a jade in its middle. */
function side(x: number): string {
  // Eighteen hooks at steps of 25 start from 106 down to 531, inside the height of the well, which
  // ends at 542.
  const hooks = Array.from({ length: 18 }, (_, i) =>
    line(`M${x - 7},${WELL.y + 30 + i * 25} v-18 h14 v13 h-8 v-7`, colours.gold, 1.8, 0.5),
  );
  const y = WELL.y + WELL.height / 2;
  const jade = `M${x},${y - 18} l10,18 l-10,18 l-10,-18 Z`;
  return hooks.join('') + edge(jade, 4) + blob(jade, colours.jade, { rim: 0, top: 0.5 });
}

const tray: Picture = {
  address: 'res/ui/sanxiao_bg.jpg',
  width: 640,
  height: 700,
  // The two sides stand at 15 and 625, mirrored about the middle at 320. The cross edges run from
  // -10 to 650, past the canvas, so their ends are never seen.
  draw: () =>
    rect(0, 0, 640, 700, {
      fill: gradient([
        [0, light(LACQUER, 0.1)],
        [0.12, LACQUER],
        [1, dark(LACQUER, 0.6)],
      ]),
    }) +
    edge('M-10,5 H650', 7) +
    side(15) +
    side(625) +
    well() +
    edge('M-10,626 H650', 3),
};

const piece = picturesAt('sanxiao/');

/** It stands on the tray's upper edge, between the two sides. */
function medal(): string {
  // The two halves mirror each other about x = 75, so a point moved on one side needs its partner
  // moved too: 17 pairs with 133, 60 with 90.
  const arch =
    'M6,113 Q4,96 17,90 V62 C17,30 46,16 60,15 Q70,13 75,5 Q80,13 90,15 C104,16 133,30 133,62 V90 Q146,96 144,113 Z';
  return blob(arch, LACQUER, { rim: 0, inside: glow(75, 80, 52, '#ff9a3a', 0.4) }) + edge(arch, 4.5);
}

/**
 * One corner is drawn at the upper left of 0,0 and turned about the middle four times, which keeps
 * the corners alike.
 */
const chosen = () =>
  glow(50, 50, 50, '#ffe27a', 0.9) +
  [0, 90, 180, 270]
    .map((turn) => place(50, 50, edge('M-37,-20 V-29 Q-37,-37 -29,-37 H-20', 3.5, '#ffe27a'), 1, turn))
    .join('');

/**
 * The colour changes only from side to side, so the picture can be stretched along its height
 * without altering the beam.
 */
const beam = () =>
  rect(0, 0, 64, 32, {
    fill: gradient(
      [
        [0, '#ff8a1e', 0],
        [0.25, '#ffb43a', 0.55],
        [0.43, '#fff'],
        [0.57, '#fff'],
        [0.75, '#ffb43a', 0.55],
        [1, '#ff8a1e', 0],
      ],
      0,
      0,
      1,
      0,
    ),
  });

/**
 * The head is centred at 50,50 and the tail narrows to a point at the bottom while it fades, so
 * the comet flies upwards as drawn.
 */
const comet = () =>
  path('M22,50 Q50,0 78,50 L50,200 Z', {
    fill: gradient([
      [0, '#fff'],
      [0.3, '#ffd25a', 0.8],
      [1, '#ff7a1e', 0],
    ]),
  }) +
  shine(50, 50, 48, '#ffc24a') +
  glint(50, 50, 46, '#fff', 1);

/**
 * Clear up to half the radius, white at 0.91 of it, about 116, and clear again at the rim.
 */
const wave = () =>
  circle(128, 128, 127, {
    fill: radial([
      [0.5, '#8a52e8', 0],
      [0.74, '#8a52e8', 0.45],
      [0.84, '#2ac8f0', 0.7],
      [0.91, '#fff'],
      [0.95, '#ffc24a', 0.7],
      [1, '#ff4a3a', 0],
    ]),
  });

/**
 * The pictures of gems.ts name the same sanxiao atlas; the tray stays outside it as a file of its
 * own.
 */
export const entries: Entry[] = [
  { pictures: [tray] },
  {
    atlas: 'res/atlas/sanxiao.atlas',
    pictures: [
      piece('medal', 150, 116, medal),
      piece('counter', 100, 44, () =>
        path(roundRect(4, 4, 94, 36, 18), { fill: '#2a1018', stroke: '#b9853a', width: 2 }),
      ),
      piece('chosen', 100, 100, chosen),
      piece('sparkle', 36, 36, () => shine(18, 18, 10, '#ffe27a', 0.8) + glint(18, 18, 17, '#fff', 1)),
      piece('beam', 64, 32, beam, { stretched: true }),
      piece('comet', 100, 200, comet),
      piece('wave', 256, 256, wave),
      piece('rays', 256, 256, () => rays(128, 128, 126, 14, '#ffe9b8', 0.5) + shine(128, 128, 54, '#d87aff')),
    ],
  },
];
