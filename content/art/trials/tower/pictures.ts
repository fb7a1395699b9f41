/*
 * Lists the pictures of the tower: slices to be stacked, the evening sky behind them, and small
 * pictures that share an atlas. The slices take their drawings and their common size from the
 * pagoda module, while the backdrop and the plate are drawn here. An entry holds functions, so
 * nothing is painted until a picture's `draw` is called.
 */
import { glow } from '../../../draw/glow';
import { blob, circle, edge, place, roundRect } from '../../../draw/shape';
import { gift, magnifier } from '../../common/keepsakes';
import type { Entry, Picture } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { cloud, crane, island, mountains, pine, sky, sparks } from '../../scene/nature';
import { floor, gate, nameStorey, SLICE, summit } from './pagoda';

const dusk = () =>
  sky(640, 1280, [
    [0, '#1a1448'],
    [0.4, '#54348a'],
    [0.7, '#c8689a'],
    [0.9, '#ffc08a'],
  ]) +
  sparks('stars', 60, 0, 0, 640, 640, '#fff6dc') +
  glow(560, 600, 170, '#ffe8c0', 0.6) +
  circle(560, 600, 58, { fill: '#fff3d0' }) +
  cloud(500, 650, 1, 0.6, '#e8c0e8') +
  cloud(-40, 520, 1.2, 0.4, '#e8c0e8') +
  island(46, 720, 110, '#6a8a8a', '#6a5480') +
  pine(40, 722, 0.55) +
  crane(590, 780, 0.9) +
  mountains('far', 640, 1060, 240, '#8a5a9c', '#f0a8a0') +
  cloud(-50, 920, 1.6, 0.7, '#ffe0e0') +
  cloud(470, 900, 1.5, 0.7, '#ffe0e0') +
  mountains('near', 640, 1280, 320, '#4a3470', '#8a5a90');

/**
 * At 1.5 pixels a point a slice is 960 x 300. `room` renders 40 points more on each side, which
 * are cut off again, so shapes may cross the border.
 */
const slice = (name: string, draw: () => string): Picture => ({
  address: `res/ui/xiulianta_${name}.png`,
  ...SLICE,
  scale: 1.5,
  room: 40,
  draw,
});

const plate = () => blob(roundRect(3, 3, 154, 40, 8), '#1c2a5a', { rim: 4 }) + edge(roundRect(6, 6, 148, 34, 6), 3.5);
/**
 * The atlas pictures name no scale and get 2. They must agree, or packing throws.
 */
export const entries: Entry[] = [
  {
    pictures: [
      slice('ta0', gate),
      slice('ta0a', nameStorey),
      slice('ta1', floor),
      slice('ta2', summit),
      backdropAt('res/ui/xiulianta_bg.jpg', dusk),
    ],
  },
  {
    atlas: 'res/atlas/xiulianta.atlas',
    pictures: [
      { address: 'xiulianta/img_biane.png', width: 160, height: 46, draw: plate },
      { address: 'xiulianta/img_fangdajing.png', width: 40, height: 40, draw: () => place(0, 0, magnifier(), 0.4) },
      { address: 'xiulianta/btn_libao.png', width: 56, height: 56, draw: () => place(5, 4, gift(), 0.46) },
    ],
  },
];
