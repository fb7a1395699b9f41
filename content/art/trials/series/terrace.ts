/** The spirit terrace: a lotus of stone above the clouds at dawn, and stairs that climb on without an end. */
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { around, blob, circle, disc, edge, ellipse, faded, line, place, rect } from '../../../draw/shape';
import { flame, GOLD, gilt, solid } from '../../artifacts/parts';
import { hall } from '../../scene/building';
import { cloud, crane, island, mountains, sky, sparks } from '../../scene/nature';
import { SCENE_HEIGHT, vignette } from '../../scene/summit';
import { FEET } from './feet';

const STONE = '#e8dcf0';
const PETAL = '#f08ab0';
const MIST = '#fff0e8';

/** The eight trigrams on a golden wheel. */
function wheel(): string {
  // A broken bar is 17 + 10 + 17 = 44 wide, as long as a whole one.
  const bar = (whole: number, y: number) => (whole ? `M-22,${y} h44` : `M-22,${y} h17 m10,0 h17`);
  // Bit 0 of the index is the outermost bar and bit 2 the innermost, so 0 to 7 give each pattern
  // once; 6 is broken, whole, whole. The bars at 186, 174 and 162 lie midway between the rings of
  // 204 and 144.
  const trigram = (index: number) => [0, 1, 2].map((row) => bar((index >> row) & 1, -186 + row * 12)).join(' ');
  return (
    circle(0, 0, 204, { fill: '#fff6dc', alpha: 0.2 }) +
    edge(disc(0, 0, 204), 5) +
    edge(disc(0, 0, 144), 3) +
    around(8, (index) => edge(trigram(index), 5)) +
    around(8, () => line('M0,-200 V-148', GOLD, 2.5), 22.5)
  );
}

/** Slabs that wind up into the sky, ever smaller and paler. */
const stairs = () =>
  Array.from({ length: 30 }, (_, index) => {
    // The farthest slab is drawn first, so that nearer ones lie over it. The rise shrinks with
    // distance: step 1 lies 31.5 above step 0, step 29 less than 9 above step 28, and no number of
    // steps would climb past 740 - 700 = 40.
    const step = 29 - index;
    // Sets both scale and opacity: step 29 has a size of 0.12 and an opacity of 0.43.
    const size = 0.93 ** step;
    // One full swing takes about 21 steps. It narrows from 100 to either side at the bottom to
    // about 47 at the top, but does not vanish, since 0.4 of it is independent of the size.
    const x = 150 - 100 * Math.sin(step / 3.4) * (0.4 + 0.6 * size);
    const slab = blob('M-52,0 L-40,-12 H40 L52,0 V12 H-52 Z', STONE, { rim: 3.5 }) + line('M-50,0 H50', GOLD, 3);
    return faded(0.35 + 0.65 * size, place(x, 740 - 560 * (1 - 0.955 ** step) * 1.25, slab, size));
  }).join('');

/**
 * The foot is the origin and the tip lies 70 above it, so `turn` tilts a petal about its foot.
 */
const petal = (x: number, y: number, turn: number, colour: string) =>
  place(
    x,
    y,
    blob('M0,0 C-44,-10 -36,-52 0,-70 C36,-52 44,-10 0,0 Z', colour, { rim: 4, top: 0.55 }) +
      line('M0,-8 V-48', light(colour, 0.6), 2.5),
    1,
    turn,
  );

/**
 * The rear petals come first, so that the stone covers their feet. In front the outer pair is
 * drawn before the inner ones, which overlap it. The feet follow a curve: 82 at the sides, about
 * 107 near the middle, where the tips end at 38, just below the front of the upper face at 36.
 */
const dais = () =>
  [-1, 1, -0.8, 0.8].map((side) => petal(side * 150, 34, side * 62, dark(PETAL, 0.12))).join('') +
  blob('M-164,0 v22 a164,36 0 0 0 328,0 v-22 Z', dark(STONE, 0.25), { rim: 4 }) +
  blob(disc(0, 0, 164, 36), STONE, { rim: 4 }) +
  edge(disc(0, 0, 146, 29), 3) +
  glow(0, 0, 130, '#ffe27a', 0.7, 26) +
  ellipse(0, 2, 76, 14, { fill: '#4a2a5a', alpha: 0.3 }) +
  [-1, 1, -0.62, 0.62, -0.21, 0.21].map((side) => petal(side * 128, 108 - 26 * side * side, side * 40, PETAL)).join('');

const lamp = (x: number, y: number) =>
  place(
    x,
    y,
    glow(0, -16, 46, '#ffd070', 0.8) + flame(0, -2, 0.55) + gilt('M-18,0 H18 Q14,16 0,16 Q-14,16 -18,0 Z', { rim: 3 }),
  );

const shrine = () =>
  island(0, 0, 150) + hall(0, 0, 76, 3, { roof: '#3f5a9c' }).drawing + solid(disc(0, 96, 7), '#a08474', { rim: 2 });

/** It deepens towards the foot of the page, where the board lies. */
const dusk = () =>
  rect(0, 700, 640, SCENE_HEIGHT - 700, {
    fill: gradient([
      [0, '#3a2c6a', 0],
      [0.6, '#3a2c6a', 0.55],
    ]),
  });

/**
 * The wheel comes after the stairs and before the dais: it covers the slabs it meets, and its own
 * foot, at 728, is hidden. `dusk` follows the front clouds, so that they darken too.
 */
export const spiritTerrace = () =>
  sky(640, SCENE_HEIGHT, [
    [0, '#1c1650'],
    [0.2, '#4a3a9a'],
    [0.38, '#c870b0'],
    [0.52, '#ffc08a'],
    [0.62, '#ffe8c8'],
    [1, '#5a4a9a'],
  ]) +
  sparks('terrace', 60, 0, 0, 640, 420, '#ffffff') +
  rays(FEET.x, 520, 620, 22, '#fff0c0', 0.16) +
  glow(FEET.x, 520, 300, '#fff0c0', 0.75) +
  mountains('terrace', 640, 720, 170, '#9a6ab8', '#ffd8c0') +
  faded(0.75, place(590, 372, shrine(), 0.55)) +
  [-40, 170, 420].map((x, index) => cloud(x, 690 + (index % 2) * 14, 1.9, 0.8, MIST)).join('') +
  stairs() +
  place(FEET.x, 524, wheel()) +
  crane(270, 350, 0.7) +
  crane(560, 450, 0.45) +
  place(FEET.x, FEET.y, dais()) +
  lamp(FEET.x - 190, 640) +
  lamp(FEET.x + 190, 640) +
  [-70, 90, 520].map((x) => cloud(x, 786, 2, 0.95, MIST)).join('') +
  dusk() +
  sparks('petals', 20, 220, 380, 400, 320, '#ffe9a0') +
  vignette(0.4);
