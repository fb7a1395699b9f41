/** The tournament: the kings' stair before a golden palace, the groups' terrace in the clouds, and the bracket's night. */
import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import {
  blob,
  circle,
  disc,
  edge,
  ellipse,
  faded,
  line,
  path,
  place,
  rect,
  repeated,
  roundRect,
} from '../../draw/shape';
import { label } from '../../draw/text';
import { cupOfLots } from '../city/signs';
import { cup, gift, incense, scroll } from '../common/keepsakes';
import { type Entry, type Picture, picturesAt } from '../picture';
import { balustrade, banner, hall, lantern } from '../scene/building';
import { cloud, crane, island, mountains, petals, pine, sky, sparks } from '../scene/nature';
import { vignette } from '../scene/summit';

const [WIDTH, HEIGHT] = [640, 1280];
const MIDDLE = WIDTH / 2;
const LACQUER = '#b8322a';
const MARBLE = '#eadcc6';

/**
 * Adds the mirror image about the middle of `width`, so only the left half needs drawing. A
 * drawing that crosses the middle overlaps its own reflection. The default suits full scenes;
 * crown passes its own 110.
 */
const both = (left: string, width = WIDTH) => left + place(width, 0, left, -1);

/**
 * Six clouds, 130 apart from x -40 to 610, wide enough to run off both edges. The remainder lifts
 * them out of line by 0, 7, 14, 21, 28 and 5.
 */
const cloudBank = (y: number, scale: number, alpha: number, colour: string) =>
  repeated(6, (i) => cloud(i * 130 - 40, y + ((i * 37) % 30), scale, alpha, colour));

/** A round marble floor on a red drum. */
const dais = (x: number, y: number, radius: number) =>
  blob(`M${x - radius},${y} v26 a${radius},${radius / 4} 0 0 0 ${2 * radius},0 v-26 Z`, dark(LACQUER, 0.15)) +
  blob(disc(x, y, radius, radius / 4), MARBLE) +
  path(disc(x, y, radius - 12, radius / 4 - 4), { stroke: colours.gold, width: 3 });

/** It widens on its way down. */
function stair(top: number, bottom: number): string {
  // Half the width at height `y`, for a band that is `from` wide to each side at the top. In kings
  // the stair runs from 560 to 1280, so 96 grows to 96 + 720 * 0.16 = 211.2.
  const halfAt = (y: number, from: number) => from + (y - top) * 0.16;
  // Both bands widen by the same amount, so the marble beside the carpet stays 44 wide (96 - 52)
  // all the way down.
  const band = (from: number) =>
    `M${MIDDLE - from},${top} H${MIDDLE + from} L${MIDDLE + halfAt(bottom, from)},${bottom} H${MIDDLE - halfAt(bottom, from)} Z`;
  const steps = repeated(24, (i) => {
    // The power makes the steps deepen towards the viewer. Over a height of 720 the first comes
    // about 16 below the top, while the last is about 36 deep and ends exactly at `bottom`.
    const y = top + ((i + 1) / 24) ** 1.2 * (bottom - top);
    // A strip of shade just above each step's edge, as wide as the stair is at that height.
    return rect(MIDDLE - halfAt(y, 96), y - 9, 2 * halfAt(y, 96), 9, { fill: '#4a1a20', alpha: 0.22 });
  });
  // The shades lie over marble and carpet alike, so they must follow both. The edge is drawn for
  // the left side and mirrored.
  return (
    blob(band(96), MARBLE) +
    path(band(52), { fill: LACQUER, stroke: colours.gold, width: 4 }) +
    steps +
    both(edge(`M${MIDDLE - 96},${top} L${MIDDLE - halfAt(bottom, 96)},${bottom}`, 8))
  );
}

/**
 * Far things first. The stair follows the cloud banks so that it rises out of them, and the upper
 * dais then hides its top end at 560. The dais at 876 has a radius of 112 and fits on the stair,
 * which is about 147 wide to each side there. The last pair of clouds drifts over the side
 * islands.
 */
const kings = () =>
  sky(WIDTH, HEIGHT, [
    [0.1, '#4a1c58'],
    [0.27, '#d8583a'],
    [0.42, '#ffcf7a'],
    [0.7, '#e88a68'],
    [1, '#5a2a50'],
  ]) +
  rays(MIDDLE, 440, 620, 26, '#fff0b8', 0.22) +
  mountains('kings', WIDTH, 600, 170, '#b85a58', '#ffc890') +
  faded(0.9, both(hall(70, 545, 110, 2, { roof: '#e0a030', floor: 40, terrace: 0 }).drawing)) +
  hall(MIDDLE, 528, 300, 2, { roof: '#e8b030', floor: 84, terrace: 0 }).drawing +
  glow(MIDDLE, 430, 190, '#fff6d8', 0.75) +
  cloudBank(545, 1.3, 0.95, '#ffe6c0') +
  cloudBank(690, 1.5, 0.6, '#ffd0b0') +
  stair(560, HEIGHT) +
  dais(MIDDLE, 556, 150) +
  both(banner(176, 560, 0.6, '#c8382c')) +
  both(island(112, 740, 210, '#e8c070', '#9a6060', 130) + dais(112, 726, 104)) +
  dais(MIDDLE, 876, 112) +
  both(cloud(0, 900, 1.3, 0.85, '#ffe0c8') + cloud(40, 1010, 1.7, 0.8, '#f8c8b8')) +
  crane(70, 385, 0.8) +
  crane(560, 400, 0.6) +
  petals('kings', 22, 0, 280, WIDTH, 680, '#ffe08a') +
  vignette(0.4);

/**
 * Only the x of the three places; group lights each of them at y 680.
 */
const SEATS = [110, MIDDLE, 530];

/**
 * The terrace begins at 630 and must follow the mountains, whose feet it covers; the balustrade
 * then hides the seam. Its cross lines spread by a power, from 630 to 1280, and the lengthwise
 * ones open from 56 apart at the back to 170 at the foot, which gives the floor its depth.
 */
const group = () =>
  sky(WIDTH, HEIGHT, [
    [0.1, '#1c5a9c'],
    [0.3, '#58b0d8'],
    [0.48, '#e0f4e8'],
    [1, '#5a98b0'],
  ]) +
  glow(MIDDLE, 520, 260, '#fffbe0', 0.8) +
  mountains('group far', WIDTH, 590, 210, '#78a8c8', '#dcf0f0') +
  island(90, 450, 130) +
  hall(90, 452, 54, 2, { floor: 26, terrace: 0 }).drawing +
  island(548, 470, 110) +
  pine(548, 472, 0.45) +
  mountains('group near', WIDTH, 640, 130, '#4a9088', '#cfe8dc') +
  cloudBank(600, 1.3, 0.9, '#ffffff') +
  crane(230, 430, 0.6) +
  rect(0, 630, WIDTH, HEIGHT, {
    fill: gradient([
      [0, '#d8e0d0'],
      [0.4, '#7a9c98'],
      [1, '#2c4450'],
    ]),
  }) +
  faded(
    0.3,
    line(
      repeated(10, (i) => `M0,${Math.round(630 + (i / 9) ** 1.6 * 650)} H${WIDTH} `) +
        repeated(15, (i) => `M${MIDDLE + (i - 7) * 56},630 L${MIDDLE + (i - 7) * 170},${HEIGHT} `),
      '#24404a',
      2,
    ),
  ) +
  balustrade(-10, WIDTH + 10, 632, 34) +
  banner(208, 636, 0.7, '#c8382c') +
  banner(432, 636, 0.7, '#2f5fa8', true) +
  SEATS.map((x) => glow(x, 680, 120, '#fff6c0', 0.8, 44)).join('') +
  petals('group', 18, 0, 300, WIDTH, 420) +
  vignette(0.35);

/**
 * Height of the champion's seat. The rays, the glow and the wings all hang on it, so the seat
 * moves as a whole.
 */
const THRONE = 402;

/**
 * `wing` is declared further down, which works because finals only runs when the scene is drawn,
 * after the module has loaded. The left wing starts at x 268 and its mirror image at 372, which
 * leaves room for the seat between them.
 */
const finals = () =>
  sky(WIDTH, HEIGHT, [
    [0.1, '#141040'],
    [0.45, '#3a1c60'],
    [0.72, '#8a3050'],
    [1, '#20102c'],
  ]) +
  sparks('finals', 70, 0, 250, WIDTH, 620, '#ffe9b8') +
  rays(MIDDLE, THRONE, 520, 24, '#ffd98a', 0.2) +
  faded(
    0.22,
    circle(MIDDLE, 657, 230, { stroke: colours.gold, width: 3 }) +
      path(disc(MIDDLE, 657, 214), { stroke: colours.gold, width: 10, dash: '26 12 6 12' }),
  ) +
  mountains('finals', WIDTH, 1000, 190, '#3a2050', '#a04858') +
  glow(MIDDLE, 930, 200, '#ffa04a', 0.6) +
  hall(MIDDLE, 1000, 170, 2, { roof: '#c88a28', floor: 46 }).drawing +
  both(lantern(200, 950, 0.45)) +
  cloudBank(1020, 1.6, 0.85, '#6a3c68') +
  glow(MIDDLE, THRONE, 170, '#ffd070', 0.85) +
  both(place(268, THRONE + 40, wing())) +
  vignette(0.45);

/** Golden feathers that spread to the left of the champion's seat. */
const wing = () =>
  repeated(6, (i) =>
    place(
      4,
      -i * 9,
      blob('M0,0 Q-30,14 -72,-4 Q-34,-16 0,-12 Z', light('#e8a828', i * 0.07), { rim: 2.5 }),
      0.6 + i * 0.09,
      i * 13 - 16,
    ),
  );

/**
 * The picture is 110 wide, so the side jewels mirror about 55: the pearl at 8 gets a partner at
 * 102, the jade at 33 one at 77. The band covers the lower edge of the points.
 */
const crown = () =>
  glow(55, 48, 42, '#ffe9a0', 0.7) +
  blob('M18,72 L6,24 L32,44 L55,10 L78,44 L104,24 L92,72 Z', '#ffc93a', { rim: 3.5 }) +
  blob(roundRect(15, 66, 80, 14, 6), '#e0982a', { rim: 3 }) +
  both(blob(disc(8, 23, 5), '#fff0d8', { rim: 2 }) + blob(disc(33, 59, 4), colours.jade, { rim: 1.6 }), 110) +
  blob(disc(55, 10, 6), '#fff0d8', { rim: 2 }) +
  blob('M55,40 L64,53 L55,65 L46,53 Z', '#e8402e', { rim: 2.2 });

/**
 * Twelve flames, 30 degrees apart, close the circle. They start 42 from the centre, so the middle
 * holds only the glow, and their tips at 66 stay within the 68 available.
 */
const fireWheel = () =>
  glow(68, 68, 66, '#ff9a2a', 0.85) +
  repeated(12, (i) =>
    place(
      68,
      68,
      path('M-13,-42 Q-14,-58 8,-66 Q2,-56 13,-42 Z', { fill: '#ffb42e' }) +
        path('M-7,-42 Q-7,-53 2,-58 Q1,-50 7,-42 Z', { fill: '#fff3b0' }),
      1,
      i * 30,
    ),
  );

/**
 * A blank portrait: the head, the knot of hair and the shoulders share one colour and are faded
 * together, so they merge into a single shadow. The question mark lies outside the fading and
 * stays sharp.
 */
const nobody = () =>
  path(roundRect(5, 5, 90, 90, 18), {
    fill: gradient([
      [0, '#5a5484'],
      [1, '#2c2850'],
    ]),
  }) +
  faded(
    0.75,
    ellipse(50, 19, 8, 7, { fill: '#1a1430' }) +
      circle(50, 44, 21, { fill: '#1a1430' }) +
      path('M16,94 Q18,66 50,64 Q82,66 84,94 Z', { fill: '#1a1430' }),
  ) +
  label('?', 50, 55, 'title', { size: 32, fill: '#b8c4f0', stroke: '#1a1430', width: 1 });

/**
 * Drawn around 0,0 so that the tilt of -7 turns the plate about its own middle; place then moves
 * it to the centre of the 132 x 60 picture.
 */
const backed = () =>
  place(
    66,
    30,
    path(roundRect(-56, -20, 112, 40, 8), { fill: '#fbe4cc', stroke: LACQUER, width: 4 }) +
      label('已支持', 0, 11, 'title', { size: 31, fill: LACQUER, stroke: '#fbe4cc', width: 1 }),
    1,
    -7,
  );

const piece = picturesAt('txdy/');
/**
 * The keepsakes are drawn in a square of about 100, so the scale is size / 100: 0.4 by default and
 * 0.34 for `worship`.
 */
const sign = (name: string, draw: () => string, size = 40) =>
  piece(name, size, size, () => place(0, 0, draw(), size / 100));
/**
 * Adds the stretched mark to an ordinary piece of 14 x 14. The spread comes first, so the mark
 * wins over a value from the piece.
 */
const stroke = (name: string, draw: () => string): Picture => ({ ...piece(name, 14, 14, draw), stretched: true });

/**
 * Order matters little here, as each picture carries its own name; those names are what the atlas
 * entry below hands on.
 */
const pictures: Picture[] = [
  sign('reward', gift),
  sign('log', scroll),
  sign('status', cup),
  sign('bet', () => cupOfLots('猜')),
  sign('worship', incense, 34),
  piece('halo', 170, 170, () => rays(85, 85, 85, 16, '#fffbe0', 0.6)),
  piece('crown', 110, 84, crown),
  piece('mark', 136, 136, fireWheel),
  piece('backed', 132, 60, backed),
  piece(
    'won',
    52,
    52,
    () =>
      blob(disc(26, 26, 22), LACQUER, { rim: 3, rimColour: colours.gold }) +
      label('胜', 26, 37, 'title', { size: 31, stroke: '#5a120c', width: 3 }),
  ),
  stroke('line', () => path(roundRect(4.5, 4.5, 5, 5, 2), { fill: '#8a78b0' })),
  stroke(
    'line_lit',
    () =>
      path(roundRect(0, 0, 14, 14, 6), { fill: '#ff9a2a', alpha: 0.45 }) +
      path(roundRect(3, 3, 8, 8, 3), { fill: '#ffe27a' }),
  ),
];

/**
 * The shorthand keys become part of the address: kings gives `res/ui/txdy_kings.jpg`. Renaming one
 * of these functions therefore renames its picture.
 */
const scenes = Object.entries({ kings, group, finals }).map(
  ([name, draw]): Picture => ({ address: `res/ui/txdy_${name}.jpg`, width: WIDTH, height: HEIGHT, scale: 1.5, draw }),
);

/**
 * The portrait belongs to another atlas, so it spells out its `tx/` address in full instead of
 * going through piece.
 */
export const entries: Entry[] = [
  { pictures: scenes },
  { atlas: 'res/atlas/txdy.atlas', pictures },
  {
    atlas: 'res/atlas/tx.atlas',
    pictures: [{ address: 'tx/tx_moren.png', width: 100, height: 100, scale: 1.5, draw: nobody }],
  },
];
