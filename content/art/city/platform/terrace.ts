/** The floating terrace of the hero platform, 640 x 500: as the elders know it, and after the breakthrough. */
import { colours, dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { blob, circle, disc, edge, ellipse, faded, line, path, place } from '../../../draw/shape';
import { island, sparks, tree, waterfall } from '../../scene/nature';

/**
 * All floor drawing is measured by this ellipse: its top reaches from x 24 to 616 and from y 142
 * to 358. The seats, the threads of light between them and the lotus have their places written out
 * as numbers, so they stay behind when this is moved.
 */
const FLOOR = { x: 320, y: 250, rx: 296, ry: 108 };
/** Where the page puts the elders' feet. */
const SEATS = [
  [320, 150],
  [200, 182],
  [440, 182],
  [96, 242],
  [544, 242],
] as const;
/**
 * The sixth seat, nearest to the viewer. It stands apart from SEATS because the threads of the
 * other five end here and it has its own colour. Put into a path as text, the pair becomes
 * 320,336.
 */
const FRONT = [320, 336] as const;

/** A point of the floor, by its angle in turns and its part of the radius. */
const onFloor = (turn: number, part: number) =>
  [
    Math.round(FLOOR.x + Math.cos(turn * 2 * Math.PI) * FLOOR.rx * part),
    Math.round(FLOOR.y + Math.sin(turn * 2 * Math.PI) * FLOOR.ry * part),
  ] as const;
/**
 * Both radii shrink by the same part, so every ring keeps the slant of the floor. The ends of the
 * spokes use the same parts through onFloor, but rounded to whole points.
 */
const ring = (part: number) => disc(FLOOR.x, FLOOR.y, FLOOR.rx * part, FLOOR.ry * part);
/**
 * The turn stops short of 1, so the first drawing is not repeated at the end: 32 steps go from 0
 * to 0.96875. A draw that returns an empty string leaves its place bare.
 */
const around = (count: number, draw: (turn: number, index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index / count, index)).join('');

/**
 * Painted from the rock upwards: the wall, 26 high, then its joints, then the top, which covers
 * the upper ends of the joints. Only turns below 0.5 get a joint, because y grows downwards and
 * their sine puts them on the near side. The spokes run between the two inlaid rings at about 0.52
 * and 0.95.
 */
function floor(stone: string, rock: string, inlay: string): string {
  const { x, y, rx, ry } = FLOOR;
  return (
    island(x, y + 40, 570, rock, rock, 200) +
    blob(`M${x - rx},${y} v26 a${rx},${ry} 0 0 0 ${2 * rx},0 v-26 Z`, dark(stone, 0.25)) +
    around(32, (turn) => (turn < 0.5 ? line(`M${onFloor(turn, 1)} v26`, dark(stone, 0.55), 2) : '')) +
    blob(ring(1), stone, { rim: 4 }) +
    around(24, (turn) => line(`M${onFloor(turn, 0.52)} L${onFloor(turn, 0.94)}`, dark(stone, 0.2), 1.5)) +
    edge(ring(0.95), 4, inlay) +
    path(ring(0.52), { fill: dark(stone, 0.12) }) +
    edge(ring(0.52), 3, inlay) +
    path(ring(0.44), { stroke: inlay, width: 7, dash: '22 6 8 6 8 14' })
  );
}

/**
 * x,y is the foot. With its knob, a post reaches 42 above it.
 */
const post = (x: number, y: number, colour: string) =>
  blob(`M${x - 5},${y} v-30 h10 v30 z`, colour, { rim: 3 }) + blob(disc(x, y - 35, 7), colours.gold, { rim: 3 });

/** Along the far edge. */
function railing(colour: string): string {
  // Turns from 0.51 to 0.99 have a negative sine, which is the far half. The first foot comes to
  // 30,243. The rail passes 20 above the feet and is drawn first, so that the posts stand before
  // it.
  const posts = Array.from({ length: 13 }, (_, index) => onFloor(0.51 + index * 0.04, 0.98));
  return (
    edge(`M${posts.map(([x, y]) => `${x},${y - 20}`).join(' L')}`, 5, colour) +
    posts.map(([x, y]) => post(x, y, colour)).join('')
  );
}

/**
 * x,y is the middle of the top, where the feet go, not the foot of the seat. The arc of the wall
 * and the disc share the radii 46 and 15; change one without the other and a gap shows between
 * them.
 */
const seat = (x: number, y: number, colour: string) =>
  glow(x, y, 74, colour, 0.8, 28) +
  blob(`M${x - 46},${y} v8 a46,15 0 0 0 92,0 v-8 Z`, dark(colour, 0.25), { rim: 3 }) +
  blob(disc(x, y, 46, 15), light(colour, 0.5), { rim: 3 });

/**
 * Waterfalls and trees come first, so that the floor covers where they end. Each thread bends
 * towards the floor's middle and is drawn before its own seat, which hides its beginning; the
 * front seat comes last and hides all five ends.
 */
export const elderTerrace = () =>
  waterfall(52, 290, 20, 170) +
  waterfall(570, 296, 16, 150) +
  tree(66, 196, 1.05, '#f59ab8', 'west') +
  tree(578, 196, 0.95, '#f59ab8', 'east') +
  floor('#ece4d2', '#a08878', '#d8a838') +
  railing('#fbf4e4') +
  SEATS.map(([x, y]) => line(`M${x},${y} Q320,250 ${FRONT}`, '#70dfff', 3, 0.55) + seat(x, y, '#ffd45a')).join('') +
  seat(...FRONT, '#58c8f0');

/**
 * Drawn upright with its foot at 0,0, so that turning swings it about the heart of the flower. The
 * turn is in degrees here, while onFloor counts whole turns.
 */
const petal = (turn: number, size: number, colour: string) =>
  place(
    320,
    236,
    blob('M0,0 C-46,-30 -40,-84 0,-122 C40,-84 46,-30 0,0 Z', colour, { rim: 3.5, top: 0.6 }) +
      line('M0,-16 V-92', dark(colour, 0.2), 2, 0.6),
    size,
    turn,
  );
/**
 * Each number gives a pair leaning left and right. List the widest first, since later pairs lie
 * over earlier ones. A 0 would paint the same petal twice, so the upright one is drawn by petal
 * itself.
 */
const petals = (turns: readonly number[], size: number, colour: string) =>
  turns.map((turn) => petal(-turn, size, colour) + petal(turn, size, colour)).join('');

/**
 * x,y is the patch of light on the floor. The stone spans y - 88 to y - 12 and so hovers 12 above
 * it.
 */
const crystal = (x: number, y: number) =>
  glow(x, y - 46, 48, '#70dfff', 0.6) +
  ellipse(x, y, 24, 7, { fill: '#9feaff', alpha: 0.6 }) +
  blob(`M${x},${y - 88} l17,36 l-17,40 l-17,-40 Z`, '#8fe4ff', { rim: 3, shades: [`M${x},${y - 90} h20 v80 h-20 Z`] });

/** A golden lotus has opened where the elders stood, and six crystals keep their places. */
export const lotusTerrace = () =>
  floor('#6a68b0', '#4a4070', '#ffe27a') +
  railing('#b8b4e8') +
  around(9, (turn, index) =>
    line(
      `M${onFloor(turn, 0.3)} L${onFloor(turn + 0.03, 0.6)} L${onFloor(turn, 0.72)} L${onFloor(turn + index / 300, 0.93)}`,
      '#ffe9a0',
      2.5,
    ),
  ) +
  path('M250,0 H390 L360,236 H280 Z', {
    fill: gradient([
      [0, '#fff3c0', 0],
      [0.6, '#fff3c0', 0.75],
    ]),
  }) +
  glow(320, 236, 220, '#ffd45a', 0.9, 80) +
  [0.47, 0.56, 0.645, 0.855, 0.94, 0.03].map((turn) => crystal(...onFloor(turn, 0.8))).join('') +
  petals([84, 56], 1.15, '#f0a020') +
  petals([30], 1.2, '#ffc23a') +
  petal(0, 1.2, '#ffc23a') +
  petals([66, 40, 15], 0.85, '#ffe9a0') +
  faded(0.8, rays(320, 76, 76, 16, '#fff6dc', 0.6)) +
  glow(320, 76, 70, '#fff0a8', 1) +
  circle(320, 76, 40, { stroke: '#fff8d8', width: 3 }) +
  circle(320, 76, 26, { fill: '#fffdf0', stroke: '#ffd45a', width: 4 }) +
  sparks('lotus', 30, 90, 20, 460, 240, '#fff3b0');
