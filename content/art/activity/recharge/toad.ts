/** Gold conversion: the three-legged toad sits in the basin that never empties, under the tree on which coins grow. */
import { glow, rays } from '../../../draw/glow';
import { circle, disc, edge, ellipse, line, path, place } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { curl, dragonHead, GOLD, gem, gilt, JADE, mirrored, RED, solid, tassel } from '../../artifacts/parts';
import { coins } from '../../common/coins';
import { ingot } from '../../common/tokens';
import type { Entry, Picture } from '../../picture';
import { cloud, sparks } from '../../scene/nature';
import { pile } from './heaps';

/**
 * Shared by legs, belly, head and eyelids, so that the separately drawn parts read as one body.
 */
const SKIN = '#f4bc30';
const INK = '#4a2408';

/**
 * Puts the folder and the ending around a name. The scale is 2 unless given; the two large
 * pictures pass less, 0.6 for the rays and 1.5 for the tree.
 */
const piece = (name: string, width: number, height: number, draw: () => string, scale = 2): Picture => ({
  address: `view_assets/dianjin/${name}.png`,
  width,
  height,
  scale,
  draw,
});

/**
 * Here x and y are the middle of the coin, not its corner, and size is its width: 56 gives a scale
 * of 0.56, so the 100 × 100 drawing reaches from -28 to 28.
 */
const coin = (x: number, y: number, size: number, turn = 0) =>
  place(x, y, place(-50, -50, coins.gold()), size / 100, turn);

/**
 * Each spot is x, y and radius in the coordinates of the body part, since the result is handed to
 * solid as its inside.
 */
const warts = (spots: readonly (readonly [number, number, number])[]) =>
  spots.map(([x, y, r]) => circle(x, y, r, { fill: '#d88a14', alpha: 0.7 })).join('');

/**
 * Only the right eye; toad() mirrors it for the left. The pupil sits at x 44 in an eyeball centred
 * on 48, so after mirroring both eyes look slightly inward, towards the coin in the mouth. The
 * circles go from lid to highlight, as each one covers the one before.
 */
const eye = () =>
  solid(disc(48, -168, 30), SKIN) +
  solid(disc(48, -168, 20), '#fffbe8', { rim: 3 }) +
  circle(44, -166, 13, { fill: '#b8241c' }) +
  circle(44, -166, 7, { fill: INK }) +
  circle(39, -172, 4.5, { fill: '#ffffff' });

/** Sits on 0,0. */
const toad = () =>
  mirrored(
    solid('M60,-84 Q128,-100 126,-40 Q124,-18 104,-14 L134,-8 L118,-4 L128,4 H60 Z', SKIN, {
      inside: warts([
        [104, -62, 7],
        [112, -42, 5],
      ]),
    }),
  ) +
  solid('M-80,-120 Q-112,-20 -56,2 H56 Q112,-20 80,-120 Z', SKIN, {
    inside:
      ellipse(0, -36, 58, 56, { fill: '#fff0b8' }) + line('M-44,-30 Q0,-18 44,-30 M-36,-12 Q0,-2 36,-12', '#e0b050', 3),
  }) +
  mirrored(solid('M84,-84 Q94,-44 68,-14 L80,4 L62,-2 L54,8 L46,-2 L28,4 L42,-18 Q58,-44 54,-72 Z', SKIN)) +
  edge('M-72,-88 Q0,-44 72,-88', 9, RED) +
  solid('M-96,-120 Q-90,-180 0,-180 Q90,-180 96,-120 Q92,-74 0,-74 Q-92,-74 -96,-120 Z', SKIN, {
    inside: mirrored(ellipse(70, -108, 15, 9, { fill: '#ff7a4a', alpha: 0.6 }) + circle(10, -146, 3, { fill: INK })),
  }) +
  mirrored(eye()) +
  gem(0, -176, 10, JADE) +
  path('M-72,-130 Q0,-114 72,-130 Q46,-90 0,-90 Q-46,-90 -72,-130 Z', { fill: '#9a1c18', stroke: INK, width: 4 }) +
  coin(0, -94, 56);

/** About the middle of its rim. */
const basin = () =>
  place(0, 14, pile(coins.gold, [13, 12], 40, 0.7)) +
  mirrored(
    place(128, -4, place(-50, -50, ingot()), 0.72, 12) +
      place(160, 44, dragonHead(GOLD), 1.1, -10) +
      gilt('M70,90 H122 Q116,116 132,132 H84 Z'),
  ) +
  solid('M-176,14 H176 Q176,112 0,112 Q-176,112 -176,14 Z', '#b82820', {
    inside: mirrored([76, 124].map((x) => curl(x, 56, 1.7, GOLD, 2)).join('')),
  }) +
  edge('M-182,16 Q0,30 182,16', 14) +
  gilt('M0,30 L42,68 L0,106 L-42,68 Z') +
  label('宝', 0, 83, 'banner', { size: 42, width: 6 }) +
  mirrored(tassel(170, 26, 56));

/**
 * Right half only: x, y and scale, doubled by mirrored() in moneyTree. Each stands near the end of
 * a bough and covers it, for example the crown at 206,-290 over the bough that ends at 206,-280.
 * Move a bough and its crown together, or a bare end shows.
 */
const CROWNS = [
  [214, -190, 0.8],
  [206, -290, 0.9],
  [120, -350, 1],
] as const;

/**
 * Three coins hang below the leaves on strings 40, 58 and 40 long. A string starts at y 10, so the
 * middle one ends at 68, while its coin of 28 is centred on 76 and begins at 62; the coin covers
 * the last 6 of the string. The leaves are painted afterwards and hide the upper ends, then three
 * more coins go on top of the leaves.
 */
const crown = (x: number, y: number, scale: number) =>
  place(
    x,
    y,
    [-44, 0, 44]
      .map((at, i) => line(`M${at},10 v${40 + (i % 2) * 18}`, RED, 3) + coin(at, 58 + (i % 2) * 18, 28))
      .join('') +
      solid(
        [disc(-48, 6, 36, 24), disc(48, 6, 36, 24), disc(-20, -16, 38, 28), disc(24, -14, 38, 28), disc(0, 10, 44, 24)],
        '#2f9a6a',
      ) +
      coin(-44, 2, 30, -20) +
      coin(2, -18, 32) +
      coin(44, 4, 30, 20),
    scale,
  );

/** Stands on 0,0. */
const moneyTree = () =>
  mirrored(
    edge('M0,0 Q0,-170 100,-190 T206,-280', 16, '#9a5a24') +
      edge('M60,-172 Q150,-150 214,-186 M0,-100 Q10,-300 116,-340', 11, '#9a5a24'),
  ) +
  edge('M0,0 V-370', 26, '#9a5a24') +
  mirrored(CROWNS.map(([x, y, scale]) => crown(x, y, scale)).join('')) +
  crown(0, -384, 1.1) +
  // The headline stands in this shade.
  glow(0, -304, 210, '#0c2414', 0.95, 76) +
  mirrored(cloud(140, 56, 1, 0.95, '#ffe9c0')) +
  sparks('money tree', 40, -280, -420, 560, 440, '#ffe9a0');

/** What the three kinds bring. */
const LOTS = [
  () => pile(coins.gold, [2, 1], 44),
  () => place(-32, -82, ingot(), 0.64) + pile(coins.gold, [4, 3], 36),
  () => pile(ingot, [3, 2, 1], 54, 0.9) + mirrored(coin(58, -12, 30)),
];

/**
 * The rays and the tree stand outside the atlas, the smaller pieces inside it. The place() around
 * each drawing moves its own origin into the picture: the toad's foot to 142,206, the middle of
 * the basin's rim to 235,50, the tree's foot to 310,450, which leaves 100 below for the clouds.
 * The lots are numbered from 1, so the order of LOTS decides which picture is img_lot1.
 */
export const entries: Entry[] = [
  {
    pictures: [
      piece('img_rays', 600, 600, () => rays(300, 300, 298, 18, '#ffd24a', 0.4) + glow(300, 300, 260, GOLD, 0.8), 0.6),
      piece('img_tree', 620, 550, () => place(310, 450, moneyTree()), 1.5),
    ],
  },
  {
    atlas: 'res/atlas/view_assets/dianjin.atlas',
    pictures: [
      piece('img_toad', 284, 224, () => place(142, 206, toad())),
      piece('img_basin', 470, 190, () => place(235, 50, basin())),
      ...LOTS.map((draw, kind) =>
        piece(`img_lot${kind + 1}`, 160, 96, () => glow(80, 54, 70, GOLD, 0.6, 42) + place(80, 90, draw())),
      ),
    ],
  },
];
