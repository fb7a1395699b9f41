/** The stair into the clouds, and the terrace of its kings at the top. */
import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { thing } from '../../draw/icon';
import { blob, circle, disc, edge, line, path, place } from '../../draw/shape';
import { label } from '../../draw/text';
import { crown, cup, gift, pouch, praise, scroll } from '../common/keepsakes';
import type { Entry, Picture } from '../picture';
import { balustrade, banner, hall, lantern, roof } from '../scene/building';
import { cloud, crane, island, mountains, petals, pine, sky, sparks, waterfall } from '../scene/nature';
import { vignette } from '../scene/summit';

/**
 * The size of both full backdrops, in drawing units. The small pictures of the atlas have their
 * own sizes and do not use it.
 */
const [WIDTH, HEIGHT] = [640, 1280];
/**
 * The axis of the throne terrace, whose sun, carpet and landings are all centred on it.
 */
const MIDDLE = WIDTH / 2;
const MARBLE = '#f4ecdc';
const LACQUER = '#b8322a';
const JADE = '#4fb0a0';

/**
 * Adds a mirror image about the middle of the screen, so something at x 56 appears again at 640 -
 * 56 = 584. Pass only the left half, and no lettering, which would come out reversed.
 */
const both = (left: string) => left + place(WIDTH, 0, left, -1);

/** Floating slabs from one point to another, the lowest in front. */
function flight([x0, y0]: readonly [number, number], [x1, y1]: readonly [number, number], count: number, size = 1) {
  // One slab drawn about 0,0 and reused for the whole flight: the darker front face, then the top,
  // then a gold line along the front.
  const slab =
    blob('M-42,0 h76 v9 h-76 Z', dark(MARBLE, 0.3), { rim: 2.5 }) +
    blob('M-34,-13 h76 l-8,13 h-76 Z', MARBLE, { rim: 2.5 }) +
    line('M-39,4 h70', colours.gold, 2.5);
  return Array.from({ length: count }, (_, index) => {
    // Runs from 0 at the first slab to 1 at the last. The count must be at least 2, since a single
    // slab would divide 0 by 0 and get no valid position.
    const part = index / (count - 1);
    // The size grows from `size` to 1 on the way. The flight of 4 from 280,316 to 356,350 starting
    // at 0.7 gives sizes 0.7, 0.8, 0.9 and 1, at x 280, 305.3, 330.7 and 356. Later slabs cover
    // earlier ones, so the second point should be the nearer one.
    return place(x0 + (x1 - x0) * part, y0 + (y1 - y0) * part, slab, size + (1 - size) * part);
  }).join('');
}

/** A round floor whose middle is at 0, 0. */
function landing(radius: number, height = 16, colour = JADE): string {
  // The floor is a circle seen from a low angle, so its ellipse is much flatter than wide: a
  // radius of 92 gives a depth of 20.24.
  const depth = radius * 0.22;
  // The near half of the rim, as a relative arc from the left end to the right that bulges
  // downwards. The side wall and the highlight share it, which keeps them in line with the top.
  const front = `a${radius},${depth} 0 0 0 ${2 * radius},0`;
  return (
    blob(`M${-radius},0 v${height} ${front} v${-height} Z`, dark(colour, 0.15), { rim: 3.5 }) +
    blob(disc(0, 0, radius, depth), MARBLE, { rim: 3.5 }) +
    path(disc(0, 0, radius * 0.74, depth * 0.7), { fill: light(colour, 0.5), stroke: colours.gold, width: 2.5 }) +
    edge(`M${-radius},0 ${front}`, 4)
  );
}

/** An opponent stands at 270, 30; the steps lead down to the next one. */
const floor = () =>
  flight([186, 52], [96, 148], 6) +
  place(0, 0, island(270, 44, 150, JADE, '#8a86b0', 84)) +
  place(270, 30, landing(92)) +
  cloud(296, 62, 0.44);

/**
 * Drawn about the middle of its foot. The x values are the left edges of posts 12 wide, so -70 and
 * 58 make a symmetric pair, as do -34 and 22.
 */
const gate = () =>
  [-70, -34, 22, 58].map((x) => blob(`M${x},0 v-84 h12 v84 Z`, LACQUER, { rim: 3 })).join('') +
  blob('M-80,-92 h160 v14 h-160 Z', '#2f7a6a', { rim: 3 }) +
  roof(0, -90, 176, 26, '#e8b030') +
  roof(0, -116, 100, 24, '#e8b030') +
  blob('M-40,-100 h80 v32 h-80 Z', '#1c3468', { rim: 3, rimColour: colours.gold }) +
  label('天梯', 0, -74, 'title', { size: 29, stroke: '#101838', width: 3 }) +
  lantern(-82, -76, 0.36) +
  lantern(82, -76, 0.36);

/**
 * Painted from far to near: sky and gate, distant islands, mountains, loose clouds, then the near
 * island with its landing. The flight of slabs starts just under the gate and comes after it, so
 * its steps lie in front. Moving the clouds to the end would lay them over the near island.
 */
const heights = () =>
  sky(WIDTH, HEIGHT, [
    [0, '#18307c'],
    [0.22, '#5a8ce0'],
    [0.5, '#a0d0f4'],
    [0.78, '#ffe4c8'],
  ]) +
  rays(256, 270, 620, 22, '#fff6d8', 0.2) +
  glow(256, 270, 190, '#fff6c8', 0.95) +
  sparks('ladder', 40, 0, 60, WIDTH, 420, '#fff6dc') +
  place(256, 300, gate(), 0.8) +
  cloud(136, 286, 0.8) +
  cloud(256, 294, 0.6) +
  flight([280, 316], [356, 350], 4, 0.7) +
  island(630, 540, 110, '#9ad0b0', '#9aa4cc') +
  waterfall(610, 546, 14, 70) +
  pine(630, 540, 0.4, true) +
  island(620, 730, 120, '#9ad0b0', '#9aa4cc') +
  hall(614, 730, 50, 2, { wall: LACQUER, roof: '#e8b030', floor: 22, terrace: 6 }).drawing +
  crane(570, 290, 0.8) +
  crane(60, 790, 0.6) +
  mountains('ladder', WIDTH, 960, 220, '#8aa0d0', '#f0e4ec') +
  [
    [500, 400, 1],
    [-40, 610, 1.2],
    [500, 680, 1.1],
    [-30, 900, 1.6],
    [440, 880, 1.4],
  ]
    .map(([x, y, scale]) => cloud(x!, y!, scale!, 0.7))
    .join('') +
  island(350, 900, 720, '#7ab868', '#8a7a84', 560) +
  pine(70, 910, 0.62) +
  place(425, 850, landing(112, 20, LACQUER)) +
  banner(600, 910, 0.6, '#c8382c', true) +
  vignette(0.35);

/**
 * Height of the terrace's edge, where the balustrade runs.
 */
const TERRACE = 700;

/**
 * The stair is a red trapezoid from y 600 to 930 with 11 gold lines over it. Each line starts 4.4
 * further left and is 8.8 wider than the last, so all stay centred on 320: the first spans 234 to
 * 406, the last 190 to 450. These steps follow the slope of the trapezoid and leave it a margin of
 * about 3, so change both together. The upper landing is painted afterwards to cover the top of
 * the stair.
 */
const throneTerrace = () =>
  sky(WIDTH, HEIGHT, [
    [0, '#241458'],
    [0.25, '#7a48b0'],
    [0.48, '#ffb888'],
    [1, '#6a4a9c'],
  ]) +
  sparks('kings', 60, 0, 40, WIDTH, 460, '#fff6dc') +
  rays(MIDDLE, 430, 700, 26, '#ffe9a0', 0.22) +
  glow(MIDDLE, 430, 280, '#ffe9a0', 0.9) +
  circle(MIDDLE, 430, 164, { fill: '#fff2c8', stroke: colours.gold, width: 6, alpha: 0.85 }) +
  path(disc(MIDDLE, 430, 184), { stroke: '#fff2c8', width: 3, dash: '22 12' }) +
  both(
    hall(56, 610, 130, 3, { wall: LACQUER, roof: '#e8b030', floor: 44, terrace: 12 }).drawing +
      cloud(-30, 596, 1.5, 0.95, '#ffe8e0'),
  ) +
  crane(96, 290, 0.9) +
  crane(540, 330, 0.7) +
  balustrade(0, WIDTH, TERRACE, 34) +
  place(MIDDLE, 830, landing(400, 46, LACQUER), 1, 0, 1.6) +
  blob(`M236,600 h168 l52,330 h-272 Z`, LACQUER, { rim: 3.5 }) +
  Array.from({ length: 11 }, (_, step) =>
    line(`M${234 - step * 4.4},${630 + step * 28} h${172 + step * 8.8}`, colours.gold, 3, 0.8),
  ).join('') +
  place(MIDDLE, 590, landing(140, 26, LACQUER)) +
  both(cloud(-50, 1010, 2.2, 0.95, '#ffe8f0') + cloud(90, 1110, 2, 0.7, '#ffe8f0')) +
  petals('kings', 26, 0, 240, WIDTH, 760) +
  vignette(0.4);

/**
 * The keys become file names such as `tianti/top.png`, so renaming one changes the address of its
 * picture.
 */
const SIGNS = { top: crown, rank: cup, log: scroll, reward: gift, shop: pouch, like: praise };
const sign = (name: string, draw: () => string): Picture => ({
  address: `tianti/${name}.png`,
  width: 40,
  height: 40,
  draw,
});

/**
 * The floor is laid out 380 units wide and shrunk to 332, which moves the opponent's place from
 * 270,30 to about 236,26. The keepsakes are shrunk by 0.4, so 100 units fill a sign of 40.
 */
const pictures: Picture[] = [
  { address: 'tianti/floor.png', width: 332, height: 143, draw: () => place(0, 0, floor(), 332 / 380) },
  ...Object.entries(SIGNS).map(([name, draw]) => sign(name, () => place(0, 0, draw(), 0.4))),
  sign('fight', () => thing('crossed-swords', 0, 0, 40)),
];

const scene = (name: string, draw: () => string): Picture => ({
  address: `res/ui/${name}.jpg`,
  width: WIDTH,
  height: HEIGHT,
  scale: 1.5,
  draw,
});

/**
 * The two backdrops stand as separate pictures, while the small ones are gathered under one atlas.
 */
export const entries: Entry[] = [
  { pictures: [scene('tianti_bg', heights), scene('tianti_wangzhe_bg', throneTerrace)] },
  { atlas: 'res/atlas/tianti.atlas', pictures },
];
