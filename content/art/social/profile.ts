/** The player's own page, and the stage on which a figure is tried on. */
import { colours } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped } from '../../draw/paint';
import { path, roundRect } from '../../draw/shape';
import { badge } from '../common/badge';
import type { Entry, Picture } from '../picture';
import { cloud, crane, island, mountains, petals, pine, sky } from '../scene/nature';

const W = 548;

/**
 * Makes a framed picture of sky with `scene` laid over it. `scene` is not run here but inside
 * `draw`. It may paint past the borders, because sky and scene are clipped together.
 */
function landscape(name: string, height: number, scene: () => string): Picture {
  // Set in by 3, half of the wider stroke below, so that the frame just reaches the border of the
  // picture. The gold stroke of 3 then leaves 1.5 of the rim's colour showing on either side.
  const edge = roundRect(3, 3, W - 6, height - 6, 16);
  const draw = () =>
    clipped(
      edge,
      sky(W, height, [
        [0, '#27508f'],
        [0.55, '#74b4d8'],
        [1, '#f8e2c0'],
      ]) + scene(),
    ) +
    path(edge, { stroke: colours.rim, width: 6 }) +
    path(edge, { stroke: colours.gold, width: 3 });
  return { address: `res/ui/${name}.png`, width: W, height, scale: 1.5, room: 200, draw };
}

/**
 * Listed from far to near, since what comes later covers what came before.
 */
const homeland = () =>
  glow(440, 70, 130, '#fff0c0', 0.7) +
  mountains('home', W, 190, 110, '#5a86b8', '#c8dcec') +
  cloud(300, 150, 0.8, 0.6) +
  mountains('homeNear', W, 230, 70, '#3a7a78', '#9ac8b0') +
  crane(490, 40, 0.7) +
  pine(520, 230, 0.7, true);

/**
 * The island comes after peaks, clouds and crane, and the pine and petals after the island, so
 * they lie over it.
 */
const stage = () =>
  rays(W / 2, 190, 380, 22, '#fff6d0', 0.2) +
  glow(W / 2, 190, 170, '#fff0c0', 0.7) +
  mountains('stage', W, 340, 150, '#5a86b8', '#c8dcec') +
  cloud(70, 130, 0.9, 0.7) +
  cloud(480, 220, 1, 0.7) +
  crane(450, 80, 0.8) +
  island(W / 2, 316, 340) +
  pine(132, 318, 0.6) +
  petals('stage', 18, 0, 20, W, 300);

/**
 * The keys become file names, as in `jiaosexinxi/xingxiang.png`, so renaming one changes an
 * address.
 */
const SIGNS = {
  xingxiang: ['kimono', '#2f8a9a'],
  chenghao: ['ribbon-medal', '#c8402e'],
  shengyin: ['speaker', '#3a9a4a'],
} as const;

export const entries: Entry[] = [
  { pictures: [landscape('jiaose_shanshui', 220, homeland), landscape('jiaose_xiantai', 400, stage)] },
  {
    atlas: 'res/atlas/jiaosexinxi.atlas',
    pictures: Object.entries(SIGNS).map(([name, [sign, colour]]) => ({
      address: `jiaosexinxi/${name}.png`,
      width: 80,
      height: 80,
      draw: () => badge(sign, colour, 80),
    })),
  },
];
