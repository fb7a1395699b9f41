/** The arena's duelling court: a stage before a gate, between two stands full of onlookers. */

import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { thing } from '../../draw/icon';
import { clipped, gradient } from '../../draw/paint';
import { random } from '../../draw/random';
import { blob, circle, disc, edge, ellipse, faded, line, path, place, rect } from '../../draw/shape';
import { label } from '../../draw/text';
import { praise, scroll } from '../common/keepsakes';
import { type Entry, picturesAt } from '../picture';
import { balustrade, banner, lantern, lanternRope, roof } from '../scene/building';
import { cloud, mountains, petals, sky, sparks } from '../scene/nature';
import { vignette } from '../scene/summit';

/**
 * Many places below are plain numbers made for this width, such as the gate's beam from 212 to 428
 * around the middle, 320. Changing the width here would leave those behind.
 */
const [WIDTH, HEIGHT] = [640, 1280];
const MIDDLE = WIDTH / 2;
/** Where the paving begins, and the middle of the stage. */
const [GROUND, STAGE] = [446, 512];
const LACQUER = '#b8322a';
const MARBLE = '#eadcc6';
/**
 * A robe is picked by its place in this list, so adding or moving a colour changes the clothes of
 * the whole crowd.
 */
const ROBES = ['#d8483a', '#3f78c8', '#48a070', '#f0c050', '#9a5ac0', '#f4ead8'];

/**
 * The copy is flipped about the middle: a post from 226 to 246 appears again from 394 to 414. Keep
 * lettering out of it, since the copy would read backwards.
 */
const both = (left: string) => left + place(WIDTH, 0, left, -1);

/**
 * The seed fixes the row, so the same crowd comes back at every drawing. Each figure takes four
 * numbers in turn, for robe, cheer, x and y; one more call in between would change everybody after
 * it.
 */
function onlookers(seed: string, y: number, count: number): string {
  const next = random(seed);
  return Array.from({ length: count }, (_, index) => {
    const robe = ROBES[Math.floor(next() * ROBES.length)]!;
    // About a third raise their arms, which are drawn first and so come out from behind the body.
    const cheers = next() < 0.35 ? line('M-7,-8 L-12,-24 M7,-8 L12,-24', dark(robe, 0.2), 4) : '';
    const figure =
      cheers +
      blob('M-10,4 Q-10,-12 0,-12 Q10,-12 10,4 Z', robe, { rim: 1.8 }) +
      circle(0, -17, 6.5, { fill: '#ffd9b0', stroke: colours.rim, width: 1.4 }) +
      path('M-7,-18 Q-6,-26 -2,-25 Q0,-31 2,-25 Q6,-26 7,-18 Q0,-22 -7,-18 Z', { fill: '#2a1a20' });
    // Neighbours stand 16 to 28 apart, so bodies 20 wide may overlap a little. A figure is lifted
    // by less than 3 and its hem lies 4 below y, so the hem stays behind the board drawn next.
    return place(6 + index * 22 + next() * 6, y - next() * 3, figure);
  }).join('');
}

const stand = (seed: string) =>
  [0, 1, 2]
    .map((tier) => {
      // The tiers start at 378, 404 and 430 and are 150, 172 and 194 wide, so each one further
      // down stands out beyond the last.
      const [y, width] = [GROUND - 68 + tier * 26, 150 + tier * 22];
      return (
        onlookers(seed + tier, y, 6 + tier) +
        blob(`M-10,${y} H${width} v${GROUND - y} H-10 Z`, dark(LACQUER, 0.3 - tier * 0.1), { rim: 2.5 }) +
        line(`M0,${y + 4} H${width - 3}`, colours.gold, 2.5)
      );
    })
    .join('');

/**
 * Posts and feet are mirrored, but the name board is drawn once, outside the mirroring, and after
 * the roof so that it hangs in front.
 */
const gate = () =>
  both(
    blob(`M226,${GROUND} V310 h20 V${GROUND} Z`, LACQUER, { rim: 3.5 }) +
      blob(`M218,${GROUND + 4} v-18 h36 v18 Z`, MARBLE, { rim: 3 }),
  ) +
  blob('M212,304 h216 v22 h-216 Z', '#2f7a6a', { rim: 3.5 }) +
  roof(MIDDLE, 304, 236, 40, '#e0a030') +
  blob('M258,274 h124 v48 h-124 Z', colours.gold, { rim: 3.5 }) +
  rect(263, 279, 114, 38, { fill: '#1c3468' }) +
  label('论道会', MIDDLE, 310, 'title', { size: 33, stroke: '#101838', width: 4 });

/**
 * Drawn around 0,0, to be placed by its middle. At 416 and a scale of 0.9 its legs end near 463,
 * just behind the far edge of the stage at 470.
 */
const drum = () =>
  line('M-18,52 L0,10 L18,52 M-12,38 H12', '#5a2f16', 7) +
  blob(disc(0, 0, 31), LACQUER, { rim: 3.5 }) +
  blob(disc(0, 0, 23), '#f6e4c0', { rim: 2 }) +
  label('战', 0, 11, 'title', { size: 31, fill: LACQUER, stroke: '#f6e4c0', width: 1 });

/** Light and dark, each with a seed of the other. */
const taiji = (r: number) =>
  circle(0, 0, r, { fill: '#fff6e0', stroke: colours.gold, width: 8 }) +
  path(`M0,${-r} a${r},${r} 0 0 1 0,${2 * r} a${r / 2},${r / 2} 0 0 1 0,${-r} a${r / 2},${r / 2} 0 0 0 0,${-r} Z`, {
    fill: '#2c3c6a',
  }) +
  circle(0, -r / 2, r / 7, { fill: '#2c3c6a' }) +
  circle(0, r / 2, r / 7, { fill: '#fff6e0' });

function stage(): string {
  const [radius, depth] = [226, 42];
  const front = `M${MIDDLE - radius},${STAGE} a${radius},${depth} 0 0 0 ${2 * radius},0`;
  // The outline closes with a straight line across the top, which the marble disc drawn later
  // covers. The same radius and depth in both keep side and top together.
  const side = `M${MIDDLE - radius},${STAGE} v24 a${radius},${depth} 0 0 0 ${2 * radius},0 v-24 Z`;
  return (
    ellipse(MIDDLE, STAGE + 30, radius + 16, depth + 4, { fill: colours.rim, alpha: 0.3 }) +
    blob(side, dark(LACQUER, 0.15)) +
    blob(disc(MIDDLE, STAGE, radius, depth), MARBLE) +
    path(disc(MIDDLE, STAGE, radius - 20, depth - 5), { fill: '#c8483a', stroke: colours.gold, width: 3 }) +
    path(disc(MIDDLE, STAGE, radius - 46, depth - 11), { stroke: '#ffd98a', width: 2.5, dash: '16 9' }) +
    place(MIDDLE, STAGE, taiji(72), 1, 0, 0.3) +
    edge(front, 5)
  );
}

/**
 * The power of 1.7 spreads the cross lines towards the viewer: the first gap is about 14, the last
 * about 124. The long joints widen from 48 apart at the ground line to 190 at the bottom, which
 * makes the floor seem to recede.
 */
const paving = () =>
  rect(0, GROUND, WIDTH, HEIGHT, {
    fill: gradient([
      [0, '#e0c0a0'],
      [0.25, '#a88478'],
      [1, '#4a3444'],
    ]),
  }) +
  faded(
    0.3,
    line(
      [
        ...Array.from({ length: 12 }, (_, i) => `M0,${Math.round(GROUND + (i / 11) ** 1.7 * 830)} H${WIDTH}`),
        ...Array.from({ length: 15 }, (_, i) => `M${MIDDLE + (i - 7) * 48},${GROUND} L${MIDDLE + (i - 7) * 190},1280`),
      ].join(' '),
      '#3a2434',
      2,
    ),
  );

/** The page's tabs stand on it. */
const beam = () =>
  blob(`M-10,244 H${WIDTH + 10} v9 H-10 Z`, dark(LACQUER, 0.25), { rim: 3 }) +
  line(`M0,247 H${WIDTH}`, colours.gold, 2);

/**
 * Painted from far to near, so the order is the depth. The stands are mirrored by hand instead of
 * through both, because each side has its own seed and so its own crowd.
 */
const court = () =>
  sky(WIDTH, HEIGHT, [
    [0, '#1e3c8c'],
    [0.17, '#4a8ad8'],
    [0.28, '#b8dcf0'],
    [0.35, '#ffe8b8'],
  ]) +
  clipped(`M0,0 H${WIDTH} V${GROUND} H0 Z`, rays(MIDDLE, 420, 460, 22, '#fff6d8', 0.25)) +
  mountains('arena', WIDTH, GROUND, 150, '#7e9ccc', light('#7e9ccc', 0.5)) +
  cloud(40, 330, 1.1, 0.85) +
  cloud(470, 344, 1.1, 0.85) +
  glow(MIDDLE, 420, 130, '#fff6d8', 0.95) +
  paving() +
  balustrade(150, WIDTH - 150, GROUND, 22) +
  stand('west') +
  place(WIDTH, 0, stand('east'), -1) +
  both(lanternRope(-10, 326, 214, 312, 5)) +
  gate() +
  both(lantern(204, 326, 0.5)) +
  banner(104, 492, 0.62, '#c8382c') +
  banner(536, 492, 0.62, '#2f5fa8', true) +
  place(MIDDLE, 416, drum(), 0.9) +
  stage() +
  petals('arena', 16, 0, 260, WIDTH, 260) +
  sparks('arena', 14, 180, 350, 280, 150, '#fff6dc') +
  beam() +
  vignette(0.4);

const piece = picturesAt('arena/');

/**
 * Scroll and praise are shrunk by 0.4 and 0.3 to suit pictures of 40 and 30.
 */
const pictures = [
  piece('defence', 40, 40, () => thing('shield', 0, 0, 40)),
  piece('log', 40, 40, () => place(0, 0, scroll(), 0.4)),
  piece('like', 30, 30, () => place(0, 0, praise(), 0.3)),
  piece(
    'chest_mark',
    26,
    30,
    () => blob('M13,3 L23,15 L13,27 L3,15 Z', colours.gold, { rim: 2.5 }) + circle(13, 15, 3.5, { fill: LACQUER }),
  ),
];

export const entries: Entry[] = [
  { pictures: [{ address: 'res/ui/arena_bg.jpg', width: WIDTH, height: HEIGHT, scale: 1.5, draw: court }] },
  { atlas: 'res/atlas/arena.atlas', pictures },
];
