/** The hero platform: its two skies, its terrace and its slots. */
import { colours, dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { gradient, radial } from '../../../draw/paint';
import { blob, circle, edge, faded, line, path, place, roundRect } from '../../../draw/shape';
import { goldStops } from '../../kit/frames';
import { padlock } from '../../kit/marks';
import type { Entry, Picture } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { hall } from '../../scene/building';
import { cloud, crane, island, mountains, pine, sky, sparks } from '../../scene/nature';
import { elderTerrace, lotusTerrace } from './terrace';

/**
 * Rays, glow and halos all take their centre from here, so the sun moves as a whole. Its x is the
 * middle of the 640 width.
 */
const SUN = { x: 320, y: 500 };

/**
 * The three sky colours also tint what lies before them: the lowest lights the sun, its rays and
 * the mountains, and the middle one, darkened, gives the mountains their other tone. A new set of
 * colours therefore changes the whole light of the scene.
 */
function heavens([high, middle, low]: readonly [string, string, string], clouds: string, sights: string): string {
  // The dash serves the ring of 138: marks of 3 every 18 along a girth of about 867 give some 48
  // short strokes, which the width of 7 turns into a dotted crown.
  const halo = (radius: number, width: number, dash?: string) =>
    circle(SUN.x, SUN.y, radius, { stroke: '#fff6dc', width, dash });
  // The sights lie over the sun but under the mountains and clouds, so whatever reaches down far
  // enough disappears behind these. Every second cloud is 40 lower, at 770 and not 730, to break
  // up the row.
  return (
    sky(640, 1280, [
      [0.1, high],
      [0.38, middle],
      [0.6, low],
    ]) +
    rays(SUN.x, SUN.y, 560, 20, light(low, 0.5), 0.13) +
    glow(SUN.x, SUN.y, 240, low, 0.85) +
    faded(0.55, halo(150, 3) + halo(138, 7, '3 15') + halo(204, 1.5)) +
    sights +
    mountains('terrace', 640, 780, 190, dark(middle, 0.1), low) +
    [-40, 130, 330, 500].map((x, index) => cloud(x, 730 + (index % 2) * 40, 1.5, 0.85, clouds)).join('')
  );
}

/**
 * The hall repeats the position of its island, 92,388, and the pine stands close to the middle of
 * the other one; move each pair together.
 */
const morning = () =>
  heavens(
    ['#2a62b8', '#6ab8e8', '#fff0d0'],
    '#fff',
    cloud(-20, 210, 1, 0.5) +
      cloud(470, 130, 1.1, 0.45) +
      island(92, 388, 110) +
      hall(92, 388, 56, 1, { floor: 26, terrace: 6 }).drawing +
      island(566, 392, 76) +
      pine(560, 394, 0.32, true) +
      crane(470, 352, 0.8) +
      crane(168, 372, 0.6),
  );

/**
 * The stars are part of the sights and so are drawn over the sun's glow, yet stay behind the
 * mountains. The islands are given cold colours here, where the morning leaves them at their
 * defaults.
 */
const night = () =>
  heavens(
    ['#0e0c34', '#3c2a80', '#e89a78'],
    '#d8b0d8',
    sparks('stars', 90, 0, 0, 640, 600, '#e8f0ff') +
      glow(90, 330, 200, '#48d8d0', 0.3, 70) +
      glow(560, 400, 200, '#e868c8', 0.3, 70) +
      island(70, 420, 70, '#8a88d0', '#4a4070') +
      island(150, 376, 36, '#8a88d0', '#4a4070') +
      island(574, 400, 56, '#8a88d0', '#4a4070'),
  );

/**
 * The outer square runs from 2 to 98 with a stroke of 4, so it fills the 100 x 100 picture
 * exactly. The sign comes last, over both rims, and an empty one gives a plain ground.
 */
const slot = (colour: string, rim: string, sign: string) =>
  path(roundRect(2, 2, 96, 96, 16), {
    fill: radial([
      [0, light(colour, 0.25)],
      [1, dark(colour, 0.4)],
    ]),
    stroke: colours.rim,
    width: 4,
  }) +
  path(roundRect(6, 6, 88, 88, 12), { stroke: rim, width: 2.5 }) +
  sign;

/**
 * This, the hourglass and the lock are finished strings made once on import, unlike the grounds,
 * which are functions that build their slot when called.
 */
const cushion = blob('M18,72 Q50,96 82,72 Q66,66 58,74 Q50,60 42,74 Q34,66 18,72 Z', '#ffb8cc', { rim: 3 });
const hourglass =
  blob('M37,20 H63 Q63,36 53,43 Q63,50 63,66 H37 Q37,50 47,43 Q37,36 37,20 Z', '#d8f4ff', { rim: 3 }) +
  path('M42,30 H58 L50,41 Z M40,65 L50,54 L60,65 Z', { fill: '#f0a020' }) +
  edge('M33,19 H67 M33,67 H67', 4);
/**
 * Used by two grounds: at full strength over a glow, and faded to 0.45 on the dull one.
 */
const lock = place(22, 20, padlock(), 0.56);

/** In the order of the slots' states. */
const GROUNDS = [
  () =>
    slot(
      '#2f8f88',
      '#b8f0d8',
      glow(50, 44, 38, '#fff3b0', 0.5) + cushion + edge('M50,24 V56 M34,40 H66', 8, '#fff6dc'),
    ),
  () => slot('#58c8f0', '#d8f4ff', ''),
  () => slot('#3a5a98', '#9fc8f0', hourglass),
  () => slot('#b8802a', '#ffe27a', glow(50, 50, 44, '#ffe27a', 0.7) + lock),
  () => slot('#8a7a68', '#b0a088', faded(0.45, lock)),
];

/**
 * Symmetrical about 110,28, the middle of the 220 x 56 picture. Both strokes follow it, so the
 * gold of 3.5 leaves 1.75 of the dark 7 on either side.
 */
const PLAQUE = 'M26,6 H194 L214,28 L194,50 H26 L6,28 Z';
const plaque = () =>
  path(PLAQUE, { fill: '#16284a', stroke: colours.rim, width: 7 }) +
  path(PLAQUE, { stroke: gradient(goldStops), width: 3.5 }) +
  line('M30,22 l-6,6 l6,6 M190,22 l6,6 l-6,6', colours.gold, 3);

/**
 * Clouds at 40 and 64 in turn, so the bank of mist has an uneven edge.
 */
const mist = () => [40, 210, 390, 560].map((x, index) => cloud(x, 40 + (index % 2) * 24, 1.1, 0.8)).join('');

const flash = () =>
  glow(200, 200, 200, '#ffe27a', 1) + rays(200, 200, 200, 16, '#fff6dc', 0.7) + glow(200, 200, 150, '#ffffff', 1);

/**
 * The scale is left undefined unless given; here only the flash sets one.
 */
const own = (name: string, width: number, height: number, draw: () => string, scale?: number): Picture => ({
  address: `xiantaiwudao/${name}.png`,
  width,
  height,
  draw,
  scale,
});

/**
 * Names come from positions, counted from 1: the grounds become img_bg1 to img_bg5, the morning
 * xiantai_bg1 and the night xiantai_bg2. The order of GROUNDS is thus part of its meaning, and a
 * new state belongs at the end, or the later pictures change their names.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/xiantaiwudao.atlas',
    pictures: [
      ...GROUNDS.map((draw, index) => own(`img_bg${index + 1}`, 100, 100, draw)),
      own('img_level', 220, 56, plaque),
      own('img_mist', 760, 130, mist),
    ],
  },
  {
    pictures: [
      own('img_terrace1', 640, 500, elderTerrace),
      own('img_terrace2', 640, 500, lotusTerrace),
      own('img_flash', 400, 400, flash, 1),
      ...[morning, night].map((draw, index) => backdropAt(`res/ui/xiantai_bg${index + 1}.jpg`, draw)),
    ],
  },
];
