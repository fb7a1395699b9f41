/** The demon tower in slices of one height, which a list puts one on the other. */
import { colours, dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient, radial } from '../../../draw/paint';
import { blob, circle, disc, edge, ellipse, line, path, place, rect, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { balustrade, banner, finial, lantern, roof, storey } from '../../scene/building';
import { cloud, pine, sparks, stone } from '../../scene/nature';

/**
 * All slices share this size, and a stack fits only while each keeps its slab near the bottom and
 * its eaves at the top. Shapes may run past 0 and 200; what lies outside is cut off.
 */
export const SLICE = { width: 640, height: 200 };

const TILES = '#6a3f9c';
const WALL = '#a83a46';
const STONE = '#b8aab4';
const MIDDLE = SLICE.width / 2;

const range = (count: number) => Array.from({ length: count }, (_, index) => index);
/**
 * Adds the mirror image about the middle, x becoming 640 - x: a window from 174 to 232 comes again
 * from 408 to 466. Give it the left half alone.
 */
const both = (left: string) => left + place(SLICE.width, 0, left, -1);

/** A storey's own roof, on which the gallery of the next one lies. */
function eaves(): string {
  // Lower edge of the roof, used for its outline and again for the gold trim. The outline goes on
  // from 568,20 and closes at 72,20, so the ends must stay there.
  const rim = 'M72,20 Q96,52 140,52 H500 Q544,52 568,20';
  const tiles = range(29).map((i) => `M${152 + i * 12},0 Q${138 + i * 13},30 ${96 + i * 16},56`);
  return (
    blob(`${rim} Q520,32 496,-8 H144 Q120,32 72,20 Z`, TILES, {
      rim: 4.5,
      top: 0.3,
      inside: line(tiles.join(' '), dark(TILES, 0.5), 2.4, 0.7) + rect(0, 0, 640, 9, { fill: '#1a0d18', alpha: 0.35 }),
    }) +
    edge(rim, 6) +
    range(23)
      .map((i) => circle(144 + i * 16, 52, 3.4, { fill: colours.goldHigh, stroke: '#7a4a14', width: 1.2 }))
      .join('')
  );
}

/**
 * The shade lies right of `x`, towards the middle of the tower, and stays on the inner side when
 * `both` mirrors the pillar.
 */
const pillar = (x: number) =>
  blob(`M${x - 9},50 h18 V186 h-18 Z`, light(WALL, 0.06), { rim: 3, shades: [`M${x + 3},50 h9 V190 h-9 Z`] }) +
  blob([`M${x - 16},56 h32 l-6,14 h-20 Z`, `M${x - 12},176 h24 v10 h-24 Z`], colours.gold, { rim: 2.5 });

/**
 * `x`, `y` is the middle of the upper edge, so `turn` swings the paper as if it hung from there.
 */
const talisman = (x: number, y: number, turn: number) =>
  place(
    x,
    y,
    rect(-8, 0, 16, 44, { fill: '#f8d860', stroke: '#7a4a14', width: 1.5 }) +
      line('M-4,7 h8 M0,4 v10 M-4,17 q8,2 0,6 q8,2 0,6 M3,18 v20', '#c5301f', 1.8),
    1,
    turn,
  );

/** A barred window with something awake behind it. */
const cellWindow = () =>
  rect(174, 84, 58, 70, {
    fill: radial([
      [0, '#ffd890'],
      [1, '#c8503a'],
    ]),
    stroke: '#3a120c',
    width: 4,
  }) + line('M188,84 v70 M203,84 v70 M218,84 v70 M174,102 h58 M174,136 h58', '#5a1f16', 2.6);

/**
 * Drawn before `gallery`, whose pillars at 152 and 252 cover the wall's edge and frame the window
 * between them.
 */
const wall = () =>
  blob('M150,44 H490 V190 H150 Z', dark(WALL, 0.22), { rim: 4 }) +
  rect(150, 164, 340, 24, { fill: dark(WALL, 0.5) }) +
  both(cellWindow());

/**
 * The eaves come late to cover the tops of wall and pillars; the lanterns hang in front of them.
 * The railings end at 150 on the left and start again at 490, which leaves the middle open for
 * what a storey shows there.
 */
const gallery = () =>
  rect(150, 52, 340, 16, { fill: '#1a0d18', alpha: 0.35 }) +
  both(pillar(152) + pillar(252) + talisman(252, 84, 4) + balustrade(122, 150, 186, 24)) +
  blob('M116,185 H524 L516,198 H124 Z', STONE, { rim: 3.5 }) +
  eaves() +
  both(line('M88,38 v14', colours.rim, 2) + lantern(88, 52, 0.6));

/** The guardian stands before the moon gate. */
export const floor = (): string =>
  wall() +
  path('M268,186 V122 a52,52 0 0 1 104,0 V186 Z', {
    fill: gradient([
      [0, '#1c0c30'],
      [1, '#7a3ac0'],
    ]),
  }) +
  glow(MIDDLE, 176, 52, '#e8a0ff', 0.7, 30) +
  edge('M268,186 V122 a52,52 0 0 1 104,0 V186', 6) +
  gallery();

/**
 * Here the plate follows the gallery, since it spans 216 to 424 and must lie over the inner
 * pillars at 252 and 388. The gate of `floor` fits between them and can come first.
 */
export const nameStorey = (): string =>
  wall() +
  gallery() +
  blob(roundRect(216, 84, 208, 76, 8), '#1c2a5a', { rim: 4 }) +
  edge(roundRect(222, 90, 196, 64, 6), 5) +
  label('镇妖塔', MIDDLE, 140, 'title', { size: 52, fill: '#ffe27a', stroke: '#3a1408', width: 5 });

/**
 * Three strokes on one path, from wide to narrow; in another order the wide one would bury the
 * links.
 */
const chain = (d: string) =>
  line(d, colours.rim, 9) + path(d, { stroke: '#b8b8c8', width: 5, dash: '9 8' }) + line(d, '#6a6a80', 1.5);

export function gate(): string {
  // Bricks are 56 wide and odd rows shift by half of that, 28. The uprights of row 0 run from 48
  // to 74, where its joint lies.
  const joints = range(4).flatMap((row) => [
    `M100,${74 + row * 26} H540`,
    ...range(8).map((i) => `M${112 + i * 56 + (row % 2) * 28},${48 + row * 26} v26`),
  ]);
  // Three columns at 282, 295 and 308 on the left leaf; `both` gives the right leaf its own, at
  // 358, 345 and 332.
  const studs = range(9).map((i) =>
    circle(282 + (i % 3) * 13, 106 + Math.floor(i / 3) * 20, 3, { fill: colours.gold }),
  );
  const door = 'M268,170 V112 a52,44 0 0 1 104,0 V170 Z';
  return (
    blob('M-10,140 Q120,112 320,126 Q520,112 650,140 V210 H-10 Z', '#4a5a6a', { rim: 4 }) +
    both(pine(44, 146, 0.8)) +
    blob('M138,44 H502 L524,170 H116 Z', STONE, { rim: 4.5, inside: line(joints.join(' '), dark(STONE, 0.4), 2) }) +
    rect(136, 52, 368, 16, { fill: '#1a0d18', alpha: 0.3 }) +
    blob(door, WALL, { rim: 4, inside: line('M320,60 V170', colours.rim, 3) + both(studs.join('')) }) +
    edge(door, 6) +
    talisman(MIDDLE, 96, 0) +
    blob('M254,168 H386 L412,206 H228 Z', light(STONE, 0.3), { rim: 4 }) +
    line('M247,179 H393 M239,190 H401', dark(STONE, 0.35), 2.5) +
    eaves() +
    both(chain('M140,62 Q110,150 40,182') + stone(40, 194, 56, STONE) + banner(196, 178, 0.62, '#7a3ac0', true))
  );
}

/**
 * The storey stands on 188 and is 48 high, hence the roof at 140: move them together. The slab
 * ends at 198 as in `gallery`, so it meets the eaves of the slice below.
 */
export const summit = (): string =>
  rays(MIDDLE, 44, 150, 16, '#fff0b8', 0.3) +
  cloud(70, 150, 1.1, 0.85, '#f8e0f0') +
  cloud(440, 130, 1.2, 0.85, '#f8e0f0') +
  storey(MIDDLE, 188, 260, 48, WALL) +
  roof(MIDDLE, 140, 300, 62, TILES) +
  blob(
    range(3).map((i) => disc(MIDDLE, 66 - i * 9, 17 - i * 4, 5)),
    colours.gold,
    { rim: 3 },
  ) +
  finial(MIDDLE, 46, 1.2) +
  glow(MIDDLE, 34, 34, '#fff6c0', 0.9) +
  blob('M136,187 H504 L498,198 H142 Z', STONE, { rim: 3.5 }) +
  balustrade(142, 498, 188, 18) +
  ellipse(MIDDLE, 199, 180, 2, { fill: colours.rim }) +
  sparks('summit', 14, 180, 10, 280, 80, '#fff0b8');
