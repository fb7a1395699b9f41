/** The field of a guild battle at sunset: terraces of land along a river, and a road from fort to fort. */
import { FORT_PLACES } from '../../../../client/ui/tables/fortPlaces';
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { blob, circle, disc, ellipse, line, path, place } from '../../../draw/shape';
import { banner } from '../../scene/building';
import { cloud, haze, meadow, mountains, pine, sky, sparks, stone, tree } from '../../scene/nature';
import { vignette } from '../../scene/summit';

/** A long phone shows so much more of the sky. */
const ABOVE = 144;
/**
 * Paints the battlefield from back to front: evening sky, sun and mountains, then four ridges, the
 * river, the roads and the mounds on which the forts stand. The fort positions come from a shared
 * table, and both the roads and the mounds follow it, while river, bridge, tents and trees have
 * fixed places that must be adjusted by hand if the table changes. Everything but the sky and the
 * vignette is moved down by ABOVE.
 */
const EARTH = '#dcb878';
const WATER = '#5ab4cc';

const RIDGES = [
  ['M-20,452 Q90,420 190,392 Q306,318 420,386 Q540,410 660,396', '#a9b45c'],
  ['M-20,500 Q110,462 240,500 Q330,510 440,466 Q560,448 660,500', '#98b256'],
  ['M-20,668 Q100,630 230,676 Q330,684 430,646 Q550,620 660,672', '#86ac50'],
  ['M-20,842 Q110,800 250,848 Q350,858 450,820 Q560,800 660,846', '#74a04a'],
] as const;

/**
 * Each ridge is filled down to 1150, far below its edge, and the next one covers the surplus. They
 * must therefore stay in order from far to near. The meadows step down with them, starting at 470,
 * 620, 770 and 920.
 */
const ridge = ([edge, colour]: (typeof RIDGES)[number], index: number) =>
  blob(`${edge} V1150 H-20 Z`, colour, { rim: 3, top: 0.2, bottom: 0.3 }) +
  line(edge, light(colour, 0.5), 3, 0.6) +
  meadow(`field${index}`, 34, 0, 470 + 150 * index, 640, 130, colour);

const RIVER = 'M660,560 Q560,590 566,680 Q580,770 500,782 Q400,770 368,800 Q300,836 190,800 Q90,770 -20,796';
/** Where the water glitters, along the river. */
const RIPPLES = [
  [618, 578],
  [588, 604],
  [570, 648],
  [576, 690],
  [556, 738],
  [524, 770],
  [468, 776],
  [424, 780],
  [376, 800],
  [270, 814],
  [222, 806],
  [170, 794],
  [108, 786],
  [52, 786],
] as const;

/**
 * Three strokes of falling width on one path leave a dark rim of 2.5 and a pale bank of 4 on each
 * side of the water.
 */
const river = () =>
  line(RIVER, '#6a6a38', 40) +
  line(RIVER, '#e8d8a0', 35) +
  line(RIVER, WATER, 27) +
  RIPPLES.map(([x, y], index) => {
    // Small shifts keep the ripples from sitting in a row on the middle of the stream. The one at
    // 556,738 has index 4, so it moves by 0 and -5 and starts at 547,733.
    const [dx, dy] = [(index % 3) * 4 - 4, (index % 2) * 9 - 5];
    return line(`M${x + dx - 9},${y + dy} q4,-4 9,0 q5,4 9,0`, light(WATER, 0.7), 2);
  }).join('');

/** The positions in the order in which the road reaches them, from the foot of the picture. */
const WAYS = [
  [8, 9, 10],
  [9, 6, 3, 1],
  [5, 6, 7],
  [2, 3, 4],
];

/**
 * Ways meet by naming the same position, as 9 is in the first two. They are joined into one path
 * so that each stroke is laid for the whole net at once, and no dark border cuts across a
 * junction.
 */
function roads(): string {
  const way = (positions: number[]) =>
    positions
      .map((position) => FORT_PLACES[position - 1]!)
      .map(([x, y], index, all) => {
        const [fromX, fromY] = all[index - 1] ?? [x, y];
        // The bend is pulled 74 to the right of the halfway point and 8 below it: from 100,200 to
        // 200,300 the control point is 224,258.
        return index === 0 ? `M${x},${y}` : `Q${(x + fromX) / 2 + 74},${(y + fromY) / 2 + 8} ${x},${y}`;
      })
      .join(' ');
  const all = `${WAYS.map(way).join(' ')} M290,910 Q380,1000 320,1150`;
  return line(all, dark(EARTH, 0.35), 25) + line(all, EARTH, 20) + line(all, light(EARTH, 0.3), 8, 0.5);
}

/**
 * Drawn upright around its own middle, then set on the river with a slight turn. It has to come
 * after the roads, or they would run over its planks.
 */
const bridge = () =>
  blob('M-21,24 L-18,-24 H18 L21,24 Z', '#a8703c', { rim: 3 }) +
  line([-14, -4, 6, 16].map((y) => `M-18,${y} H18`).join(' '), '#5a3418', 1.6) +
  line('M-21,24 L-18,-26 M21,24 L18,-26', '#c03828', 5);

const mound = ([x, y]: readonly [number, number]) =>
  blob(disc(x, y + 2, 76, 22), '#a88458', { rim: 3 }) +
  ellipse(x, y - 5, 73, 19, { fill: EARTH }) +
  stone(x - 68, y + 12, 16) +
  stone(x + 70, y + 8, 12);

const tent = (x: number, y: number, size: number, colour: string) =>
  place(
    x,
    y,
    ellipse(0, 2, 48, 9, { fill: '#2a2030', alpha: 0.25 }) +
      blob('M-40,0 L-34,-28 H34 L40,0 Z', '#f0e2c0', { rim: 3 }) +
      blob('M-44,-26 Q-14,-38 0,-62 Q14,-38 44,-26 Z', colour, { rim: 3 }) +
      path('M-11,0 L0,-24 L11,0 Z', { fill: '#4a2418' }),
    size,
  );

/**
 * The mounds follow the roads and cover their ends, so a road seems to stop at the foot of a fort.
 */
export const field = () =>
  sky(640, 1280, [
    [0.1, '#4a2c6c'],
    [0.25, '#d0585a'],
    [0.38, '#ffc878'],
  ]) +
  place(
    0,
    ABOVE,
    rays(306, 300, 460, 20, '#ffe9b0', 0.2) +
      glow(306, 300, 220, '#ffe9a0', 0.9) +
      circle(306, 300, 76, { fill: '#fff0c0' }) +
      cloud(-20, 230, 1.2, 0.5, '#ffc8a8') +
      cloud(460, 270, 1.1, 0.6, '#ffd8b0') +
      mountains('war far', 640, 440, 170, '#a0608c', '#f4b890') +
      mountains('war near', 640, 490, 150, '#6a5484', '#d8a888') +
      haze(640, 390, 80, '#ffd8a0', 0.6) +
      RIDGES.map(ridge).join('') +
      river() +
      roads() +
      place(316, 818, bridge(), 1, -6) +
      FORT_PLACES.map(mound).join('') +
      tent(200, 424, 0.5, '#c8a040') +
      tent(404, 412, 0.46, '#c8a040') +
      pine(22, 470, 0.36) +
      tree(196, 486, 0.26, '#e8903a', 'a') +
      pine(376, 488, 0.3, true) +
      tree(8, 640, 0.36, '#d8603a', 'b') +
      pine(184, 660, 0.32) +
      tree(366, 650, 0.28, '#e8b03a', 'c') +
      pine(590, 560, 0.46, true) +
      tree(618, 800, 0.5, '#d8603a', 'd') +
      pine(10, 860, 0.42) +
      tree(204, 872, 0.24, '#e8903a', 'e') +
      banner(228, 1030, 0.6, '#c8a040', true) +
      banner(424, 1030, 0.6, '#c8a040') +
      tent(60, 1040, 1, '#c8a040') +
      tent(590, 1044, 1, '#c8a040') +
      sparks('embers', 26, 0, 240, 640, 700, '#ffd08a'),
  ) +
  vignette(0.4);
