/** What moves in the opening story. */
import { colours } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient, radial } from '../../draw/paint';
import { around, blob, circle, disc, edge, ellipse, line, path, place, rect } from '../../draw/shape';
import { label } from '../../draw/text';
import type { Entry, Picture } from '../picture';
import { picturesAt } from '../picture';
import { sparks } from '../scene/nature';
import { SCENE_HEIGHT, stand } from '../scene/summit';
import { blaze, night } from './kunlun';

/**
 * Drawn around 0,0, as `round` and the shard both expect. The sixteen marks sit at 120, on the
 * gold border between the jade at 100 and the outer edge at 128.
 */
const seal = () =>
  blob(disc(0, 0, 128), colours.gold, { rim: 6, top: 0.5 }) +
  around(16, () => line('M-12,-120 h24 v12 h-16 v-6 h8', '#8a5414', 3)) +
  blob(disc(0, 0, 100), '#17705c', { rim: 5, top: 0.3, inside: glow(0, 0, 100, '#7affd0', 0.55) }) +
  circle(0, 0, 88, { stroke: '#ffe08a', width: 2.5 }) +
  label('封', 0, 44, 'banner', { size: 132, stroke: '#0b3326' });

/**
 * The twelve characters stand between the circles of 146 and 196. Picking them by index works
 * because each is a single unit of the string. The diamonds are turned by 15 degrees, half of the
 * 30 between two characters, so they fall in the gaps.
 */
const ring = () =>
  [146, 196]
    .map(
      (r) =>
        circle(0, 0, r, { stroke: '#ffe08a', width: 9, alpha: 0.25 }) +
        circle(0, 0, r, { stroke: '#fff3c0', width: 3 }),
    )
    .join('') +
  around(12, (i) =>
    label('子丑寅卯辰巳午未申酉戌亥'[i]!, 0, -159, 'title', { size: 34, stroke: '#a86a14', width: 3 }),
  ) +
  place(
    0,
    0,
    around(12, () => path('M0,-179 l5,8 l-5,8 l-5,-8 Z', { fill: '#ffe08a' })),
    1,
    15,
  );

/**
 * Lays the links along a level line from 0, then moves and turns the whole row. The coordinates of
 * the links therefore know nothing of the direction.
 */
function chain(x0: number, y0: number, x1: number, y1: number): string {
  // `place` turns by degrees, while `atan2` gives radians.
  const turn = (Math.atan2(y1 - y0, x1 - x0) * 180) / Math.PI;
  // One link for every 18 of length, rounded. From 84,84 to 320,150 it is about 245, which makes
  // 14 links. Even ones are seen from the front as rings, odd ones from the side as bars of 20
  // that reach into their neighbours. If both ends are the same point there are no links.
  const links = Array.from({ length: Math.round(Math.hypot(x1 - x0, y1 - y0) / 18) }, (_, i) =>
    i % 2 ? edge(`M${i * 18 - 10},0 h20`, 5) : edge(disc(i * 18, 0, 12, 7), 3.5),
  );
  return place(x0, y0, links.join(''), 1, turn);
}
/**
 * Two chains from each side, the starting points 84 and 556 being equally far from the middle at
 * 320.
 */
const chains = () => [84, 556].map((x) => chain(x, 84, 320, 150) + chain(x, 290, 320, 170)).join('');

const cracks = () => {
  const crack = (i: number) =>
    i % 2 ? 'M0,0 l12,-34 l-16,-26 l14,-34 l-8,-36' : 'M0,0 l-10,-40 l18,-30 l-12,-58 M8,-70 l30,-20';
  // Each crack is stroked twice along the same path, so the pale core lies within its red glow.
  // The crack's number picks its shape, which keeps neighbours from looking alike.
  return (
    rays(0, 0, 200, 9, '#ff6a3a', 0.7) +
    glow(0, 0, 120, '#ff3a2a', 0.7) +
    around(7, (i) => line(crack(i), '#ff3a2a', 11, 0.6) + line(crack(i), '#fff0c0', 3.6))
  );
};

/**
 * The point at 0,0 is the middle of the seal and the far end goes past its rim, so clipping the
 * seal with it cuts out a wedge. In the picture of 140 x 144 it is set at 70,142, which leaves a
 * margin of 2 above and below.
 */
const SHARD = 'M0,0 L-24,-34 L-28,-66 L-66,-114 L-20,-140 L64,-116 L40,-78 L28,-36 Z';

/**
 * The last stop has no opacity, so the disc fades out at 215 instead of ending in a hard line. The
 * nine tongues go through the three colours in turn, three of each.
 */
const rift = () =>
  glow(0, 0, 260, '#ff3a5a', 0.9) +
  circle(0, 0, 215, {
    fill: radial([
      [0, '#0a0210'],
      [0.6, '#2c0838'],
      [0.85, '#7a1460', 0.9],
      [1, '#ff4a5a', 0],
    ]),
  }) +
  around(9, (i) =>
    path('M20,-30 Q150,-90 70,-236 Q190,-90 20,-30 Z', { fill: ['#ff5a6a', '#b04ae0', '#ffb060'][i % 3], alpha: 0.6 }),
  );

/**
 * Only the right half is drawn; a scale of -1 adds the left. Both meet at x 0, so the body has to
 * touch that line.
 */
const bat = () => {
  const wing = 'M0,-4 Q20,-30 46,-24 Q40,-14 44,-2 Q32,-8 28,6 Q18,-2 10,12 L0,14 Z';
  const half =
    path(wing, { fill: '#1c0820' }) +
    path('M0,-10 L8,-20 L9,0 L0,20 Z', { fill: '#1c0820' }) +
    circle(4, -3, 2, { fill: '#ffd040' });
  return half + place(0, 0, half, -1);
};

/**
 * The colour changes from left to right and not at all downward, so the beam can be stretched in
 * height without a visible change. Both sides fade to nothing.
 */
const beam = () =>
  rect(0, 0, 100, 100, {
    fill: gradient(
      [
        [0, '#ffd060', 0],
        [0.3, '#ffe08a', 0.55],
        [0.5, '#fffbe8', 0.95],
        [0.7, '#ffe08a', 0.55],
        [1, '#ffd060', 0],
      ],
      0,
      0,
      1,
      0,
    ),
  });
/**
 * Here the change runs downward, and 16 of width are enough because it is the same all the way
 * across.
 */
const band = () =>
  rect(0, 0, 16, 160, {
    fill: gradient([
      [0, '#0c0610', 0],
      [0.35, '#0c0610', 0.8],
      [1, '#0c0610', 0.95],
    ]),
  });

/**
 * The position gives the name, from `caption0` to `caption3`; another order puts other words under
 * the same address.
 */
const CAPTIONS = [
  ['上古一战 魔神蚩尤', '被封印于昆仑之巅'],
  ['五千年后的今夜', '封印 碎了'],
  ['群魔倾巢而出', '三界危在旦夕'],
  ['一位神将从天而降', '独自挡住了去路'],
];
/**
 * The lines stand at 50 and 108 in a picture of 128. A third would come at 166, outside it.
 */
const caption = (lines: readonly string[]) =>
  lines.map((words, i) => label(words, 240, 50 + i * 58, 'banner', { size: 46, width: 7, spacing: 3 })).join('');

const cg = picturesAt('cg/', { scale: 1.5 });
/** Drawn around its middle. */
const round = (name: string, size: number, draw: () => string, more?: Partial<Picture>) =>
  cg(name, size, size, () => place(size / 2, size / 2, draw()), more);
/**
 * The rectangle goes 2 past the picture on every side, so that the colour is full right up to the
 * border, as stretching needs.
 */
const plain = (name: string, fill: string) => cg(name, 8, 8, () => rect(-2, -2, 12, 12, { fill }), { stretched: true });

export const entries: Entry[] = [
  {
    atlas: 'res/atlas/cg.atlas',
    pictures: [
      cg('night', 640, SCENE_HEIGHT, night),
      cg('blaze', 640, SCENE_HEIGHT, blaze),
      round('halo', 128, () => glow(0, 0, 64, '#ffdc8a', 0.8)),
      round('seal', 272, seal),
      round('ring', 408, ring),
      round('cracks', 400, cracks),
      cg('chains', 640, 310, chains),
      cg('shard', 140, 144, () => place(70, 142, clipped(SHARD, seal())), { room: 260 }),
      round('rift', 520, rift),
      round('bat', 96, bat),
      cg('chiyou', 700, 820, () => stand({ hero: '蚩尤', x: 350, y: 780, height: 410 })),
      cg('yangjian', 560, 560, () => stand({ hero: '杨戬', x: 280, y: 530, height: 400, right: true })),
      cg('beam', 100, 100, beam, { stretched: true }),
      round('glory', 360, () => rays(0, 0, 180, 16, '#ffe9a0', 0.6) + glow(0, 0, 130, '#fff0b8', 0.9)),
      cg(
        'wave',
        300,
        100,
        () => glow(150, 50, 150, '#ffe08a', 0.6, 50) + ellipse(150, 50, 136, 38, { stroke: '#fff6d0', width: 5 }),
      ),
      cg('embers', 320, 450, () => sparks('rising', 30, 10, 10, 300, 430, '#ffd88a')),
      cg('band', 16, 160, band, { stretched: true }),
      ...CAPTIONS.map((lines, i) => cg(`caption${i}`, 480, 128, () => caption(lines))),
      plain('white', '#fff6e0'),
      plain('black', '#0c0610'),
    ],
  },
];
