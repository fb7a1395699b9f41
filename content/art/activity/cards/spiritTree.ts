/** The tree of the weekly cards in its six stages, and what waters it. */
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { random } from '../../../draw/random';
import { blob, circle, disc, ellipse, line, lock, path, place, roundRect } from '../../../draw/shape';
import { type Entry, picturesAt } from '../../picture';
import { meadow, sparks, stone } from '../../scene/nature';
import { eventScene, GARDEN } from './places';

const BARK = '#8a5a38';
/**
 * This is the default colour of crystal() and also the glow that fruit() puts behind its crystal.
 * The two match only while fruit() calls crystal() without a colour of its own.
 */
const CRYSTAL = '#5ef0d0';

/** Stands on its point of origin, 40 high. */
export const crystal = (colour = CRYSTAL) =>
  blob('M0,-40 L11,-28 L9,-6 L0,2 L-9,-6 L-11,-28 Z', colour, {
    rim: 2.4,
    top: 0.5,
    shades: ['M2,-42 L14,-28 L12,4 L0,4 L3,-26 Z'],
  }) + line('M-5,-27 L-4,-11', '#fff', 2, 0.9);

/**
 * The stalk is at the origin and the blade reaches 30 to the right and 20 up at its control point.
 * A caller therefore places a leaf by the point where it grows, and a turn or a negative size
 * swings or mirrors it about that point.
 */
const leaf = (colour: string) =>
  blob('M0,0 Q6,-20 30,-18 Q28,4 0,0 Z', colour, { rim: 2.2, top: 0.4 }) +
  line('M2,-1 L21,-12', dark(colour, 0.4), 1.2);

/** A cushion of leaves, lit from above. */
function foliage(x: number, y: number, size: number, colour: string): string {
  // The seed is made from the position, so cushions at different points get different scatters.
  // Moving a bough in BOUGHS therefore also rearranges the leaves on it.
  const next = random(`foliage ${x} ${y}`);
  // The five discs go to a single blob as a list, so they share one set of options for rim, light
  // and shade. The shades are measured for this spread of about 110 across and have to follow if
  // the discs move.
  const puffs = [
    disc(0, 0, 44, 26),
    disc(-34, 6, 21, 17),
    disc(34, 7, 22, 17),
    disc(-17, -17, 24, 19),
    disc(18, -15, 23, 18),
  ];
  // Each leaf takes three values from next() in a fixed order: across, down and turn. With values
  // from 0 to 1 that gives x from about -42 to 34, y from -22 to 14 and a turn from -50 to 70
  // degrees. An extra call to next() in here would shift all the leaves after it.
  const leaves = Array.from({ length: 11 }, () =>
    place(
      (next() - 0.55) * 76,
      next() * 36 - 22,
      path('M0,0 Q2,-8 12,-7 Q11,2 0,0 Z', { fill: light(colour, 0.55), alpha: 0.75 }),
      1,
      next() * 120 - 50,
    ),
  );
  // The cushion is drawn about its own origin and only then moved and sized, so the little leaves
  // grow with the puffs. The leaves come after the blob because they would otherwise be hidden by
  // it.
  return place(
    x,
    y,
    blob(puffs, colour, { rim: 3, top: 0.4, shades: ['M-60,12 q20,14 36,2 q22,14 44,0 q18,10 42,-4 v30 h-122 z'] }) +
      leaves.join(''),
    size,
  );
}

/** The tips of the branches of the grown tree, with the size of their leaves and the stage that brings them. */
const BOUGHS = [
  [0, -318, 1.5, 1],
  [-92, -278, 1.3, 3],
  [96, -280, 1.3, 3],
  [-158, -208, 1.15, 4],
  [160, -212, 1.15, 4],
  [-74, -208, 1.25, 1],
  [76, -222, 1.3, 1],
  [0, -256, 1.35, 2],
  [-138, -140, 0.85, 2],
  [136, -148, 0.9, 2],
] as const;
/**
 * The index is the stage, and the length also decides how many tree pictures are listed in
 * entries. The 0 for the sprout is no real size: it is falsy, so spiritTree() falls back to 1.2
 * for it.
 */
const SIZES = [0, 0.5, 0.66, 0.8, 0.92, 1];
/**
 * The index is the stage here too. Entry 0 is not read, since stage 0 draws sprout() and does not
 * reach grown(); it only keeps the other colours at their stage numbers.
 */
const GREENS = ['', '#8ad84a', '#6ccc4e', '#4cc060', '#34b878', '#2cb88c'];

const blossom = () =>
  [0, 72, 144, 216, 288].map((turn) => place(0, 0, circle(0, -5, 4.2, { fill: '#ffd0e0' }), 1, turn)).join('') +
  circle(0, 0, 2.6, { fill: '#f0a020' });

/**
 * The thread ends at y. The crystal stands at y + 36 and is 40 * 0.95 = 38 high, so its point
 * reaches y - 2 and just meets the thread. Change the size and the 36 has to change with it.
 */
const fruit = (x: number, y: number) =>
  line(`M${x},${y - 24} v24`, '#ffe9a0', 2) + glow(x, y + 18, 34, CRYSTAL, 0.9) + place(x, y + 36, crystal(), 0.95);

/** The rope and paper that mark a holy tree. */
const holyRope = () =>
  [-17, 0, 17].map((x) => blob(roundRect(x - 4, -66 - Math.abs(x) / 4, 9, 28, 2), '#e8402e', { rim: 2 })).join('') +
  line('M-27,-76 Q0,-60 27,-76', '#5a3a08', 11) +
  line('M-27,-76 Q0,-60 27,-76', '#f6cc5a', 7);

/**
 * Draws stages 1 to 5 with the foot of the trunk at the origin. The filter keeps the order of
 * BOUGHS, and the steps below rely on that order for the shading of the leaves and the choice of
 * boughs that bear fruit.
 */
function grown(stage: number): string {
  const boughs = BOUGHS.filter(([, , , from]) => from <= stage);
  // Half the width of the trunk at height 80: 11.6 at stage 1 and 26 at stage 5. The holy rope
  // runs from -27 to 27 at nearly that height, so it fits the trunk of the last stage only.
  const w = 8 + stage * 3.6;
  // Trunk and branches are one list, so that blob() treats them as one piece of wood. Each branch
  // leaves the trunk at 0.42 of its tip's height plus 20: a tip at -318 starts at about -154, one
  // at -140 at about -79. Both lie below the trunk's top at -200.
  const wood = [
    `M${-w * 2.6},4 Q${-w * 0.7},-8 ${-w},-80 Q${-w * 1.1},-130 -6,-200 H8 Q${w * 0.7},-130 ${w},-80 Q${w * 0.8},-8 ${w * 2.7},4 Q${w},12 ${w * 0.4},4 Q0,16 ${-w * 0.6},4 Q${-w * 1.4},12 ${-w * 2.6},4 Z`,
    ...boughs.map(([x, y]) => lock(0, y * 0.42 - 20, x, y, w * 0.95, x * 0.12, 5)),
  ];
  const grain = line(`M${-w},-6 Q-2,-50 ${-w / 2},-120 M${w * 0.8},-4 Q2,-40 ${w / 3},-110`, dark(BARK, 0.35), 2.4);
  const flowers = boughs.flatMap(([x, y]) => [
    place(x - 28, y - 8, blossom()),
    place(x + 8, y - 24, blossom(), 0.8),
    place(x + 30, y + 2, blossom()),
  ]);
  // The order is from back to front: leaves cover the branch tips, and blossoms and fruit lie on
  // the leaves. The first five boughs left by the filter are darkened to recede; at stage 2, with
  // six boughs, only the last keeps the full green. Fruit hangs on the last five boughs at stage
  // 4, and on all but the topmost at stage 5, which makes nine.
  return (
    blob(wood, BARK, { rim: 4.5, inside: grain }) +
    boughs.map(([x, y, size], index) => foliage(x, y, size, dark(GREENS[stage]!, index < 5 ? 0.14 : 0))).join('') +
    (stage >= 3 ? flowers.join('') : '') +
    (stage >= 4
      ? boughs
          .slice(stage === 4 ? 5 : 1)
          .map(([x, y, size]) => fruit(x * 1.14, y + 34 * size))
          .join('')
      : '') +
    (stage === 5 ? holyRope() + sparks('spirit', 26, -220, -390, 440, 340, '#fff6c0') : '')
  );
}

const sprout = () =>
  blob('M-5,0 Q0,-30 -3,-56 h7 Q8,-28 6,0 Z', '#6a9a3a', { rim: 3.6 }) +
  place(0, -52, leaf('#8ad84a'), -1.9, 20) +
  place(2, -54, leaf('#9ae45a'), 2.1, -6);

/**
 * The foot of the tree is at (240, 410) in each stage, so the pictures can replace one another
 * without a jump. The glow rises by 24 and widens by 22 per stage, from radius 110 at height 340
 * to radius 220 at height 220.
 */
const spiritTree = (stage: number) =>
  glow(240, 340 - stage * 24, 110 + stage * 22, stage === 5 ? '#ffe27a' : '#e8ffd0', 0.75) +
  place(240, 410, stage === 0 ? sprout() : grown(stage), SIZES[stage] || 1.2);

/** The tree stands at (320, 650). The page's two tabs hang on the beam. */
const islet = () =>
  ellipse(320, 686, 226, 34, { stroke: '#e8fff4', width: 3, alpha: 0.6 }) +
  blob('M118,664 Q124,706 320,710 Q516,706 522,664 Z', '#a08a70', { rim: 4 }) +
  blob('M114,664 Q150,606 320,604 Q490,606 526,664 Q440,696 320,694 Q200,696 114,664 Z', '#86c452', {
    rim: 4,
    top: 0.4,
  }) +
  meadow('islet', 22, 170, 628, 300, 50, '#4c9038') +
  blob(disc(320, 652, 88, 20), '#8a5a34', { rim: 3 }) +
  stone(168, 668, 44) +
  stone(446, 644, 30) +
  place(204, 676, crystal(), 0.8, 14) +
  place(140, 660, crystal(), 1.1, -12) +
  blob(roundRect(304, 252, 304, 12, 6), '#e0a840', { rim: 3 });

/**
 * The can tilts about (90, 90), but the drops are added outside the turned group so that they fall
 * straight down. The tilt of -24 degrees brings the rose from (20, 36) to about (4, 69), just
 * above the first drop at (2, 92). Another angle needs other places for the drops.
 */
const wateringCan = (pouring: boolean) =>
  `<g transform="rotate(${pouring ? -24 : 0} 90 90)">${
    line('M128,60 Q176,70 160,120 Q150,140 128,136', dark('#3a9ac8', 0.6), 17) +
    line('M128,60 Q176,70 160,120 Q150,140 128,136', '#3a9ac8', 10) +
    blob('M52,88 L14,40 L28,32 L66,66 Z', '#4ab0dc', { rim: 5 }) +
    blob(disc(20, 36, 17, 10), '#f0bd4e', { rim: 4.5 }) +
    blob('M50,52 H134 Q140,100 130,146 Q92,158 54,146 Q44,100 50,52 Z', '#4ab0dc', {
      rim: 6,
      lights: ['M58,56 h16 q-6,44 2,90 l-16,-3 q-10,-44 -2,-87 z'],
    }) +
    line('M50,66 H134 M52,132 H132', '#f0bd4e', 6) +
    circle(92, 98, 15, { fill: '#5ee0a8', stroke: '#0c4a36', width: 4 })
  }</g>` +
  (pouring
    ? [0, 1, 2, 3]
        .map((i) => blob(`M${2 + i * 12},${92 + i * 6} q9,12 0,20 q-9,-8 0,-20 z`, '#a8e8ff', { rim: 2.8 }))
        .join('')
    : '');

const ui = picturesAt('res/ui/', { scale: 1.5 });

const ring = () =>
  glow(110, 30, 110, '#a8f0ff', 0.6, 30) +
  ellipse(110, 30, 100, 24, { stroke: '#f0ffff', width: 3.5 }) +
  ellipse(110, 30, 70, 15, { stroke: '#f0ffff', width: 2, alpha: 0.7 });

/**
 * SIZES is mapped for its indexes alone: stages 0 to 5 become huoyue1_bg to huoyue6_bg, and the
 * two cans follow as 7 and 8. A further stage would collide with the name of the first can. The
 * zhouka atlas also receives pictures from weekly.ts, so addresses must differ across both files.
 */
export const entries: Entry[] = [
  {
    pictures: [
      eventScene('zhouka_tree', GARDEN, '缤纷好礼', islet),
      ...SIZES.map((_, stage) => ui(`huoyue${stage + 1}_bg`, 480, 480, () => spiritTree(stage))),
      ui('huoyue7_bg', 190, 180, () => wateringCan(false)),
      ui('huoyue8_bg', 190, 180, () => wateringCan(true)),
    ],
  },
  {
    atlas: 'res/atlas/zhouka.atlas',
    pictures: [
      {
        address: 'zhouka/drop.png',
        width: 16,
        height: 24,
        draw: () => blob('M8,3 Q19,19 8,21 Q-3,19 8,3 Z', '#8adcff', { rim: 2, top: 0.6 }),
      },
      { address: 'zhouka/leaf.png', width: 36, height: 36, draw: () => place(3, 27, leaf('#a8ec5a')) },
      { address: 'zhouka/ring.png', width: 220, height: 60, draw: ring },
      {
        address: 'zhouka/light.png',
        width: 200,
        height: 200,
        draw: () => rays(100, 100, 100, 14, '#fff6b0', 0.9) + glow(100, 100, 96, '#ffe860', 1),
      },
    ],
  },
];
