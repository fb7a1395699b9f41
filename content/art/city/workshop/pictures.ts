/*
 * Turns the drawings of the workshop into entries for the picture list, each with an address, a
 * size and the function that draws it. The two rooms become separate jpg backdrops, while the
 * small pieces share one atlas.
 */
import { glow } from '../../../draw/glow';
import { edge, roundRect } from '../../../draw/shape';
import type { Entry, Picture } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { burst, forge, hammer } from './forge';
import { furnaceRoom, noJade, refining, refiningNiche } from './furnace';
import { flames } from './room';

const scene = (name: string, draw: () => string): Picture =>
  backdropAt(`res/ui/gongfang_${name}.jpg`, draw, { room: 900 });

/**
 * Nothing is measured here: width and height must match the box the drawing was made for, such as
 * 150 x 80 for hammer. Only the niche asks for more room than the default.
 */
const part = (name: string, width: number, height: number, draw: () => string, room = 80): Picture => ({
  address: `gongfang/${name}.png`,
  width,
  height,
  room,
  draw,
});

export const entries: Entry[] = [
  { pictures: [scene('zhuangbei', forge), scene('hunyu', furnaceRoom)] },
  {
    atlas: 'res/atlas/gongfang.atlas',
    pictures: [
      part('huo', 200, 150, () => flames(['#e2401c', '#ff8a2a', '#ffd24a', '#fff6c8'])),
      part('linghuo', 200, 150, () => flames(['#2a8ad8', '#3ad0d0', '#9affe0', '#ffffff'])),
      part('chui', 150, 80, hammer),
      part('huohua', 200, 200, burst),
      part(
        'xuanzhong',
        116,
        116,
        () => glow(58, 58, 58, '#ffb02a', 0.2) + edge(roundRect(6, 6, 104, 104, 16), 6, '#e8482c'),
      ),
      part('hunyu_kong', 100, 100, noJade),
      part('jinglian', 100, 100, refining),
      part('jinglian_di', 540, 250, refiningNiche, 200),
    ],
  },
];
