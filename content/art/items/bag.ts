/** What lies behind the bag, and the terrace on which a shard shows what it becomes. */
import { glow } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { line, path, place, rect, roundRect } from '../../draw/shape';
import type { Entry } from '../picture';
import { backdropAt } from '../scene/backdropAt';

const RIM = '#2a1408';
const GOLD = '#f0c04a';

/**
 * Two half arcs, because a single arc that ends where it starts draws nothing.
 */
const oval = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx},${y} a${rx},${ry} 0 1 0 ${2 * rx},0 a${rx},${ry} 0 1 0 ${-2 * rx},0 Z`;

/** Beams about a point, which end at the edges of a picture of that size. */
function rays(x: number, y: number, width: number, height: number, alpha: number): string {
  // Each beam has a share of 20 degrees and fills 0.45 of it, so 9 degrees are lit and 11 stay
  // dark.
  const BEAMS = 18;
  // `turn` counts whole turns, so 0.25 points straight down, as y grows downwards.
  const edge = (turn: number) => {
    const [dx, dy] = [Math.cos(turn * 2 * Math.PI), Math.sin(turn * 2 * Math.PI)];
    // Distance to the nearer of the two edges ahead. At turn 0 from 230,150 in 460 x 288, the
    // sideways distance is 230 and the other is 150 / 0, which is Infinity, so the minimum is 230
    // and the beam ends at x 460. The point must lie inside the picture, or a distance turns
    // negative.
    const reach = Math.min((dx > 0 ? width - x : x) / Math.abs(dx), (dy > 0 ? height - y : y) / Math.abs(dy));
    return `${(x + dx * reach).toFixed(1)},${(y + dy * reach).toFixed(1)}`;
  };
  const beams = Array.from(
    { length: BEAMS },
    (_, i) => `M${x},${y} L${edge(i / BEAMS)} L${edge((i + 0.45) / BEAMS)} Z`,
  );
  // The beams are joined into one path, so a single fill and alpha hold for all of them.
  return path(beams.join(' '), { fill: '#ffffff', alpha });
}

const cloud = (x: number, y: number, colour: string) =>
  place(x, y, line('M0,22 q4,-16 20,-12 q10,-18 30,-6 q18,-4 20,14 q14,0 14,8 M14,30 H64', colour, 3));

const night = () =>
  gradient([
    [0, '#5d4372'],
    [1, '#2b1a3c'],
  ]);

const backdrop = () =>
  rect(0, 0, 640, 1280, { fill: night() }) +
  rays(320, 460, 640, 1280, 0.05) +
  Array.from({ length: 56 }, (_, i) => {
    // Four clouds to a row make 14 rows. Cloud 9 is column 1 of row 2, at 150,186. Odd rows move
    // 60 to the right so that the columns do not line up, and the first seven rows are lighter
    // than the rest.
    const row = Math.floor(i / 4);
    return cloud((i % 4) * 190 - 40 + (row % 2) * 60, row * 90 + 6, row < 7 ? '#735a88' : '#4b3560');
  }).join('');

/**
 * The beams are drawn in 460 x 288 and moved by 6, so they end beneath the frame, whose two
 * outlines are painted last. The dark oval lies 10 lower than the green one and shows as the
 * thickness of the slab. Glow and ovals share x 236, half the picture's width.
 */
const terrace = () =>
  path(roundRect(2, 2, 468, 296, 14), { fill: night() }) +
  place(6, 6, rays(230, 150, 460, 288, 0.07)) +
  [cloud(24, 150, '#8a70a0'), cloud(366, 60, '#8a70a0'), cloud(350, 190, '#735a88'), cloud(70, 72, '#735a88')].join(
    '',
  ) +
  glow(236, 150, 136, '#ffd98a', 0.55) +
  path(oval(236, 264, 132, 25), { fill: '#14503f', stroke: RIM, width: 3 }) +
  path(oval(236, 254, 132, 25), { fill: '#3fa283', stroke: RIM, width: 3 }) +
  path(oval(236, 254, 108, 18), { fill: '#6cc9a6', stroke: GOLD, width: 3 }) +
  path(roundRect(2, 2, 468, 296, 14), { stroke: RIM, width: 4 }) +
  path(roundRect(5, 5, 462, 290, 11), { stroke: GOLD, width: 3 });

export const entries: Entry[] = [
  {
    pictures: [
      backdropAt('res/ui/beibao_bg.jpg', backdrop, { scale: 1 }),
      { address: 'res/ui/suipian_tai.png', width: 472, height: 300, draw: terrace },
    ],
  },
];
