/** The ancient realm: a ring of stone in a forest that has swallowed its temple, and the light that still turns in it. */
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient, radial } from '../../../draw/paint';
import { around, blob, circle, disc, ellipse, faded, line, path, place, rect } from '../../../draw/shape';
import { curl, leaf } from '../../artifacts/parts';
import { meadow, mountains, sky, sparks, stone, waterfall } from '../../scene/nature';
import { SCENE_HEIGHT, vignette } from '../../scene/summit';
import { FEET } from './feet';

const STONE = '#7f948c';
const MOSS = '#4f9a4a';
const LIGHT = '#7affd8';
/**
 * The forest floor starts here, yet the steps at FEET.y lie 50 lower, so they stand on the meadow
 * and not on the horizon.
 */
const GROUND = 650;
/**
 * Strokes around their own origin, so that `ring` can set them in the middle of a block. It takes
 * them by index % 4: blocks 0 and 4 carry the same sign.
 */
const RUNES = [
  'M-8,-8 h16 v16 h-16 M0,-8 v16',
  'M-9,8 L0,-9 L9,8 M-5,2 h10',
  'M-8,-8 q16,0 0,8 q16,8 16,8',
  'M0,-10 v20 M-9,-4 l9,6 l9,-6',
];

const ring = () =>
  circle(0, 0, 160, {
    fill: radial([
      [0, '#f0fff8'],
      [0.45, '#4ad8c0'],
      [1, '#124a6a'],
    ]),
  }) +
  around(7, () => line('M0,-24 C60,-40 96,-84 60,-146', '#e8fff8', 5, 0.35)) +
  around(14, (index) => {
    // Blocks lie 360 / 14 = 25.7 degrees apart and their corners reach about 12.5 to either side,
    // which leaves a narrow joint. The inner edge, at about 156, covers the rim of the disc at
    // 160. An even count lets the two shades alternate all the way round.
    const block = blob(
      'M-34,-152 L-45,-204 Q0,-214 45,-204 L34,-152 Q0,-160 -34,-152 Z',
      index % 2 ? STONE : light(STONE, 0.12),
      { rim: 4 },
    );
    return block + glow(0, -182, 24, LIGHT, 0.5) + place(0, -182, line(RUNES[index % RUNES.length]!, '#d8fff0', 3));
  });

/**
 * `x`, `y` is the foot. The broken top runs from 14 above `height` to 12 below it. Joints stay at
 * 40, 100 and 160 whatever the height, so a pillar of 80 has just the first within its stone.
 */
const pillar = (x: number, y: number, height: number, size = 1) =>
  place(
    x,
    y,
    blob(`M-26,0 V${-height} l14,-14 l12,16 l14,-8 l12,18 V0 Z`, STONE, {
      rim: 4,
      inside: [40, 100, 160]
        .map((up) => line(`M-26,${-up} h52`, dark(STONE, 0.4), 3) + curl(0, 24 - up, 1, dark(STONE, 0.35)))
        .join(''),
    }) +
      blob('M-36,0 v-18 h72 v18 Z', dark(STONE, 0.1), { rim: 4 }) +
      blob('M-40,2 q4,-26 22,-16 q14,-14 24,4 q12,0 12,12 Z', MOSS, { rim: 3 }),
    size,
  );

/**
 * `width` is half the spread at the foot: 44 gives 88 there and 44 at the top. The foot goes 20
 * below GROUND, where the ground drawn later hides it.
 */
const trunk = (x: number, width: number, colour: string) =>
  path(
    `M${x - width},${GROUND + 20} Q${x - width / 3},560 ${x - width / 2},0 h${width} Q${x + width / 3},560 ${x + width},${GROUND + 20} Z`,
    { fill: colour },
  );

/**
 * The last leaf stays on the stem: a length of 170 gives 5 leaves, from 226 to 346, and the stem
 * ends at 370.
 */
const vine = (x: number, length: number) =>
  line(`M${x},200 q14,${length / 2} 0,${length}`, '#1f5a34', 4) +
  Array.from({ length: Math.floor(length / 30) }, (_, index) =>
    leaf(x + 5, 226 + index * 30, 0.42, index % 2 ? 120 : -120, index % 3 ? MOSS : '#7cc85a'),
  ).join('');

/**
 * Discs 156 wide stand 92 apart and so overlap without gaps. The remainder by 40 makes the lower
 * edge uneven, yet the same in each build.
 */
const canopy = (y: number, colour: string, shift: number) =>
  blob(
    Array.from({ length: 8 }, (_, index) => disc(shift + index * 92, y + ((index * 37) % 40), 78, 56)),
    colour,
    { rim: 0 },
  );

const mushroom = (x: number, y: number, size: number) =>
  place(
    x,
    y,
    glow(0, -22, 44, LIGHT, 0.55) +
      blob('M-5,0 L-3,-20 H3 L5,0 Z', '#e8f0d8', { rim: 2.5 }) +
      blob('M-20,-18 Q0,-48 20,-18 Z', '#3ad0e0', { rim: 3, top: 0.6 }),
    size,
  );

/**
 * `y` is the middle of the upper face, and the side goes 18 down from it. A lower step must be
 * drawn before the one that stands on it.
 */
const step = (y: number, r: number) =>
  blob(`M${-r},${y} v18 a${r},${r * 0.2} 0 0 0 ${2 * r},0 v-18 Z`, dark(STONE, 0.3), { rim: 4 }) +
  blob(disc(0, y, r, r * 0.2), light(STONE, 0.15), { rim: 4 });

/**
 * Painted from back to front. The ring reaches down to about 719, and the steps, drawn after it,
 * hide its foot. The vines start at 200 and come before the canopy, which covers their upper ends.
 */
export const ancientRealm = () =>
  sky(640, SCENE_HEIGHT, [
    [0, '#06201e'],
    [0.25, '#12504a'],
    [0.48, '#5ab898'],
  ]) +
  mountains('ruin', 640, GROUND, 240, '#1f6a62', '#6ac8a8') +
  faded(0.6, waterfall(150, 380, 44, 280)) +
  [40, 230, 600].map((x) => trunk(x, 44, '#17504a')).join('') +
  rays(FEET.x, 510, 560, 18, LIGHT, 0.1) +
  rect(0, GROUND, 640, SCENE_HEIGHT, {
    fill: gradient([
      [0, '#3f8a5a'],
      [0.25, '#1f5238'],
      [1, '#081c18'],
    ]),
  }) +
  meadow('ruin', 40, 0, GROUND + 6, 640, 130, '#6ab868') +
  glow(FEET.x, 510, 300, LIGHT, 0.5) +
  place(FEET.x, 510, ring()) +
  pillar(196, 676, 110, 0.8) +
  pillar(620, 716, 190) +
  pillar(56, 750, 80) +
  place(
    FEET.x,
    FEET.y,
    step(26, 214) +
      step(0, 156) +
      path(disc(0, 0, 128, 23), { stroke: LIGHT, width: 3, dash: '14 8' }) +
      ellipse(0, 2, 76, 14, { fill: '#06201e', alpha: 0.35 }),
  ) +
  stone(140, 756, 56, STONE) +
  mushroom(112, 716, 1) +
  mushroom(178, 770, 1.2) +
  mushroom(604, 776, 1.1) +
  [258, 296, 556, 612].map((x, index) => vine(x, [170, 110, 140, 240][index]!)).join('') +
  rect(0, 0, 640, 190, { fill: '#0a2c24' }) +
  canopy(222, '#17503a', -30) +
  canopy(160, '#0e3a2c', 10) +
  sparks('fireflies', 36, 0, 320, 640, 440, '#e8ff9a') +
  vignette(0.5);
