/** What grows or stands beside a road. Each stands on 0,0. */
import { dark, light } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { random } from '../../../draw/random';
import { blob, circle, disc, ellipse, line, lock, locks, path, place } from '../../../draw/shape';
import { lantern, roof, storey } from '../../scene/building';

/**
 * Five times as wide as it is high. It has to come first in a drawing, or it would darken the foot
 * of what stands on it.
 */
const shadow = (w: number) => ellipse(0, 2, w, w * 0.2, { fill: '#1a1020', alpha: 0.28 });

/**
 * Three stems, 26 apart and 230 to 340 high. The random run is named after the seed, so the same
 * seed gives the same clump every time.
 */
export const bamboo = (seed: number) => {
  const next = random(`bamboo${seed}`);
  return Array.from({ length: 3 }, (_, i) => {
    const x = i * 26 - 26;
    const h = 230 + next() * 110;
    // The seed moves the greens along by one stem. It must be a whole number from 0 up, or the
    // list has no colour to give.
    const colour = ['#6aa848', '#86bc52', '#579a48'][(i + seed) % 3]!;
    // Joints of 38 in steps of 40 leave a gap of 2 between them. A stem of 250 gets 6 joints and
    // ends at -238.
    const joints = Array.from({ length: Math.floor(h / 40) }, (_, k) => `M${x - 6},${-k * 40} v-38 h12 v38 z`);
    // A pair of leaves from one point, the longer drooping and the shorter rising; `side` is 1 for
    // right and -1 for left.
    const leaf = (y: number, side: number) => [
      lock(x, y, x + side * 44, y + 20, 12, side * 6),
      lock(x, y, x + side * 32, y - 16, 11, -side * 5),
    ];
    // The leaves are measured from the top of the stem. The lowest sit 140 below it, at least 90
    // above the ground, since no stem is shorter than 230.
    return (
      blob(joints, colour, { rim: 3 }) +
      blob([...leaf(-h + 30, 1), ...leaf(-h + 84, -1), ...leaf(-h + 140, 1)], light(colour, 0.14), { rim: 2.6 })
    );
  }).join('');
};

/**
 * An odd seed puts the arm on the right, an even one on the left and 10 higher.
 */
export const cactus = (seed: number) =>
  ellipse(0, 2, 34, 7, { fill: '#3a1c10', alpha: 0.3 }) +
  blob(
    [
      'M-14,0 V-96 Q0,-116 14,-96 V0 Z',
      seed % 2
        ? 'M12,-40 H34 V-72 Q42,-82 50,-72 V-30 Q46,-22 12,-22 Z'
        : 'M-12,-50 H-34 V-82 Q-42,-92 -50,-82 V-40 Q-46,-32 -12,-32 Z',
    ],
    '#5a9a5a',
    { rim: 4.5, lights: ['M-9,-94 h7 v90 h-7 z'] },
  ) +
  blob(disc(0, -106, 8), '#ff7a9a', { rim: 3 });

export const snowPine = (seed: number) =>
  ellipse(0, 2, 40, 8, { fill: '#2a3a5a', alpha: 0.3 }) +
  blob('M-7,0 h14 v-26 h-14 z', '#5a4038', { rim: 4 }) +
  [0, 1, 2]
    .map((i) => {
      // Three tiers, each 42 higher and 13 narrower to each side. A tier is 74 high, so the lowest
      // one's tip, at -94, lies behind the second, which starts at -62. They must be drawn from
      // the bottom up.
      const y = -20 - i * 42;
      const w = 54 - i * 13;
      return (
        blob(`M0,${y - 74} L${w},${y} Q0,${y + 12} ${-w},${y} Z`, seed % 2 ? '#3a7a7a' : '#2f6a74', { rim: 4.5 }) +
        path(
          `M0,${y - 74} L${w * 0.6},${y - 30} Q${w * 0.3},${y - 38} 0,${y - 28} Q${-w * 0.3},${y - 38} ${-w * 0.6},${y - 30} Z`,
          { fill: '#f4faff' },
        )
      );
    })
    .join('');

/** A rock or a whole mountain, lit from the left; `cap` is the snow or moss on it. */
export function crag(w: number, h: number, colour: string, cap?: string): string {
  // Takes x and height in turn, as shares of half the width and of the full height, with heights
  // counted upwards. In a rock of 200 by 100 the pair -0.46, 0.7 becomes -46,-70. An odd number of
  // values would leave a point without its height.
  const through = (...points: readonly number[]) =>
    `M${points.map((value, i) => Math.round(value * (i % 2 ? -h : w / 2))).join(' ')}`;
  // From the left foot over the peak, at -0.06, to the right foot. The last point lies 0.04 below
  // the ground, which lets the base sag a little.
  const outline = through(
    -1,
    0,
    -0.8,
    0.3,
    -0.62,
    0.38,
    -0.46,
    0.7,
    -0.3,
    0.66,
    -0.06,
    1,
    0.14,
    0.94,
    0.34,
    0.6,
    0.52,
    0.64,
    0.7,
    0.28,
    0.84,
    0.24,
    1,
    0,
    0,
    -0.04,
  );
  // The lower edge of the cap zigzags between 0.5 and 0.68 of the height. Its other corners lie at
  // 1.1, above the peak, because `inside` keeps it within the rock; so it needn't follow the
  // outline.
  const capLine = through(
    -1,
    1.1,
    -1,
    0.6,
    -0.42,
    0.56,
    -0.24,
    0.5,
    -0.1,
    0.68,
    0.08,
    0.54,
    0.22,
    0.66,
    0.44,
    0.5,
    1,
    0.6,
    1,
    1.1,
  );
  // The side away from the light: it starts at the peak, zigzags down and takes in everything to
  // the right, past the outline.
  const shade = through(0.02, 1, -0.04, 0.7, 0.16, 0.48, 0.04, 0.3, 0.26, -0.1, 1.1, -0.1, 1.1, 1);
  // The order matters: the cap hides the upper ends of the cracks, and the shade comes last, so
  // that it darkens the snow as well as the rock.
  return blob(`${outline} Z`, colour, {
    rim: 4.5,
    inside:
      line(
        through(-0.46, 0.68, -0.38, 0.42, -0.52, 0.2) + through(0.52, 0.62, 0.48, 0.36, 0.6, 0.14),
        dark(colour, 0.45),
        2.5,
        0.6,
      ) +
      (cap ? path(`${capLine} Z`, { fill: cap }) : '') +
      path(`${shade} Z`, { fill: dark(colour, 0.7), alpha: 0.3 }),
  });
}

/**
 * The roof rests at -54, the height of the storey; change both together.
 */
export const cottage = (tiles: string) =>
  shadow(64) + storey(0, 0, 96, 54, '#e8dcc4', true) + roof(0, -54, 100, 34, tiles);

export const lampPost = () =>
  shadow(20) +
  blob(['M-5,0 V-132 H5 V0 Z', 'M-12,-124 H46 V-116 H-12 Z'], '#7a4a30', { rim: 3.5 }) +
  lantern(36, -92, 0.72);

/**
 * The trunk, four branches and two roots go into one blob and so look grown together. An odd seed
 * mirrors the tree. The shadow is the same on both sides and can stay outside the flip.
 */
export const deadTree = (colour: string, seed: number) =>
  shadow(36) +
  place(
    0,
    0,
    blob(
      locks([
        [0, 0, 12, -176, 30, -20],
        [-4, -60, -70, -134, 15, -18],
        [0, -84, 68, -146, 14, 18],
        [-42, -92, -34, -150, 8, 6],
        [38, -106, 78, -104, 7, -6],
        [-2, -8, -34, 2, 14, 4],
        [2, -8, 34, 2, 14, -4],
      ]),
      colour,
      { rim: 4 },
    ),
    seed % 2 ? -1 : 1,
  );

/**
 * Blades and stems start at 0.3 of the x at which they end, so they fan out from a narrow foot.
 * The blades rise 64, 84 and 104 in turn. The heads reach 4 below the tips of their stems and
 * cover them.
 */
export const reeds = () =>
  blob(locks([-44, -24, -6, 14, 30, 48].map((x, i) => [x * 0.3, 0, x, -64 - (i % 3) * 20, 9, x * 0.2])), '#5aa85a', {
    rim: 3,
  }) +
  [-16, 8, 26]
    .map(
      (x, i) =>
        line(`M${x * 0.3},0 L${x},${-96 - i * 8}`, '#3a6a34', 3) +
        blob(disc(x, -108 - i * 8, 5, 16), '#a8683a', { rim: 3 }),
    )
    .join('');

export function crystals(colour: string): string {
  // A six-sided crystal with its shoulders at 0.74 of its height and its left half lit. It turns
  // about its foot, so the cluster stays together at the ground.
  const one = (x: number, h: number, turn: number) =>
    place(
      x,
      0,
      blob(`M-11,0 L-17,${-h * 0.74} L0,${-h} L17,${-h * 0.74} L11,0 Z`, colour, {
        rim: 3.5,
        top: 0.6,
        lights: [`M-20,0 V${-h} H0 V0 Z`],
      }),
      1,
      turn,
    );
  // The tallest comes last and stands in front of the two that lean outwards.
  return glow(0, -44, 76, colour, 0.5) + one(-18, 78, -24) + one(20, 88, 20) + one(0, 128, -2);
}

/**
 * The tip is 58 above the foot. The inner flame is a lighter tone of the same colour, so one
 * colour is enough for the whole.
 */
export const flame = (colour: string) =>
  glow(0, -20, 46, colour, 0.7) +
  path('M0,0 C-26,-4 -18,-30 -8,-38 C-6,-30 -2,-30 0,-58 C22,-38 26,-6 0,0 Z', { fill: colour }) +
  path('M0,-2 C-12,-6 -8,-18 1,-30 C10,-18 11,-5 0,-2 Z', { fill: light(colour, 0.8) });

export const BONE = '#efe4cc';

/**
 * From left to right the ribs get shorter, from 132 down to 66. Their feet are 30 apart and their
 * tips 26, so they draw together towards the top.
 */
export const ribs = () =>
  shadow(70) +
  [0, 1, 2, 3].map((i) => blob(lock(-48 + i * 30, 0, -14 + i * 26, -132 + i * 22, 17, -30), BONE, { rim: 4 })).join('');

/**
 * The horns come first, so that the skull covers their roots. `eyes` colours the glow alone; the
 * glow is drawn over the dark sockets, which would otherwise hide it.
 */
export const skull = (eyes: string) =>
  shadow(44) +
  blob(
    locks([
      [-26, -56, -66, -104, 20, -20],
      [26, -56, 66, -104, 20, 20],
    ]),
    '#b8a484',
    { rim: 3.5 },
  ) +
  blob('M-24,0 V-16 C-54,-26 -46,-80 0,-80 C46,-80 54,-26 24,-16 V0 Z', BONE, {
    rim: 4,
    shades: [disc(46, -30, 26, 60)],
  }) +
  [-17, 17].map((x) => ellipse(x, -40, 11, 12, { fill: '#2a1820' }) + glow(x, -39, 10, eyes, 1)).join('') +
  path('M0,-30 l6,11 h-12 z', { fill: '#2a1820' }) +
  line('M-12,0 v-11 M0,0 v-11 M12,0 v-11 M8,-79 l-6,12 l7,8', '#6a5444', 2.2);

/**
 * The flame hovers beside the stone at 42,-66, half size, with its foot on that point.
 */
export const tombstone = (fire: string) =>
  shadow(36) +
  blob(['M-22,0 V-62 Q0,-88 22,-62 V0 Z', 'M-31,0 V-12 H31 V0 Z'], '#7a8494', {
    rim: 4,
    shades: ['M10,-90 h30 v90 h-30 z'],
  }) +
  line('M-7,-56 h14 M-7,-44 h14 M0,-62 v38 M-7,-30 h14', '#3a4050', 2.6) +
  place(42, -66, flame(fire), 0.5);

/**
 * The three broken steps add up to 30, so they lead from the left edge at -15 to the right one at
 * 15; keep that sum when changing them. A broken column gets no capital. The gold bands are 34
 * apart: a height of 110 has 3 of them, beginning at -14, -48 and -82.
 */
export const column = (colour: string, h: number, isBroken = false) =>
  shadow(32) +
  blob(isBroken ? `M-15,0 V${-h} l9,10 l8,-16 l13,22 V0 Z` : `M-15,0 V${-h} H15 V0 Z`, colour, {
    rim: 4,
    shades: [`M5,${-h - 10} h12 V0 h-12 z`],
    inside: line(
      Array.from({ length: Math.floor(h / 34) }, (_, i) => `M-16,${-14 - i * 34} q18,-2 32,-20`).join(' '),
      '#e2ab3e',
      4,
    ),
  }) +
  blob('M-24,0 V-9 L-18,-16 H18 L24,-9 V0 Z', light(colour, 0.1), { rim: 3.5 }) +
  (isBroken ? '' : blob([`M-25,${-h} v-11 h50 v11 z`, disc(0, -h - 22, 12)], '#f0bf4c', { rim: 3.5 }));

/**
 * Drawn upright and then turned about 0,0, so the butt stays in the ground however it leans.
 */
export const spear = (turn: number) =>
  place(
    0,
    0,
    blob('M-3,0 V-112 H3 V0 Z', '#7a4a30', { rim: 3 }) +
      blob('M0,-114 q-14,10 -10,26 q10,-6 20,0 q4,-16 -10,-26 z', '#d8382e', { rim: 2.5 }) +
      blob('M0,-152 L9,-124 L0,-110 L-9,-124 Z', '#dce6f0', { rim: 3 }),
    1,
    turn,
  );

/**
 * The legs come first and the drum hides their tops. The studs are a dashed ring between the skin
 * and the edge: around a radius of 37 a step of 11.6 makes about 20, so they close evenly. Another
 * radius needs another gap.
 */
export const drum = () =>
  shadow(44) +
  blob(['M-38,0 L-20,-56 H-10 L-26,0 Z', 'M38,0 L20,-56 H10 L26,0 Z', 'M-30,-22 h60 v8 h-60 z'], '#5a3424', {
    rim: 3.5,
  }) +
  blob(disc(0, -76, 42), '#c8382c', { rim: 4 }) +
  blob(disc(0, -76, 32), '#f4e2b8', { rim: 3 }) +
  path(disc(0, -76, 37), { stroke: '#ffd86a', width: 4, dash: '0.1 11.5' }) +
  path('M5,-100 L-12,-72 H-1 L-6,-52 L13,-82 H2 Z', { fill: '#6a4ac8' });

/**
 * The side branches start on the stem and the smallest ones on other branches, so that the single
 * blob has no loose pieces. Moving a branch means moving the twig on it.
 */
export const coral = (colour: string) =>
  shadow(34) +
  blob(
    locks([
      [0, 0, -4, -112, 20, 10, 12],
      [0, -20, -46, -84, 16, -18, 11],
      [2, -30, 44, -94, 16, 18, 11],
      [-30, -46, -60, -48, 11, -5, 9],
      [28, -52, 60, -56, 11, 5, 9],
      [2, -70, -24, -108, 11, -6, 9],
    ]),
    colour,
    { rim: 4, top: 0.45 },
  ) +
  circle(24, -6, 8, { fill: '#fff6f0', stroke: '#8a6a88', width: 2 });

/** A cloud to stand on, with curls; about 190 wide. */
export const billow = (colour = '#ffffff') =>
  blob(
    [
      disc(-62, -16, 32, 18),
      disc(-28, -28, 32, 27),
      disc(18, -32, 36, 31),
      disc(60, -17, 34, 19),
      disc(0, -12, 66, 15),
    ],
    colour,
    {
      rim: 3,
      rimColour: dark(colour, 0.3),
      bottom: 0.12,
    },
  ) + line('M-40,-22 q2,-16 16,-12 q8,6 -2,12 M8,-24 q0,-20 20,-16 q12,8 -2,16', dark(colour, 0.24), 2.5);

/**
 * Unlike the rest, it hangs from 0,0 and strikes down to 150, so it is placed by its upper end.
 */
export const bolt = (colour: string) =>
  glow(0, 70, 60, colour, 0.6, 100) +
  path('M4,0 L-22,66 L-4,62 L-20,150 L24,46 L5,50 L26,0 Z', { fill: '#fffbe0', stroke: colour, width: 3 });
