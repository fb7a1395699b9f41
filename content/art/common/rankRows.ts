/** What lies behind the rows of rankings and of their rewards. */
import { light } from '../../draw/colour';
import { flatIcon } from '../../draw/icon';
import { clipped, gradient } from '../../draw/paint';
import { path, rect, roundRect } from '../../draw/shape';
import type { Entry } from '../picture';
import { common } from './named';

const WIDTH = 536;
const HEIGHT = 86;
const METALS = ['#ffc533', '#9db8d8', '#e89a5c'];

/** The metal of a medal, fading along its row, with two gleams. */
const shine = (metal: string) => () =>
  clipped(
    roundRect(0, 0, WIDTH, HEIGHT, 8),
    rect(0, 0, WIDTH, HEIGHT, {
      fill: gradient(
        [
          [0, metal, 0.75],
          [0.45, metal, 0.3],
          [1, metal, 0.08],
        ],
        0,
        0,
        1,
        0,
      ),
    }) + path('M84,0 h26 l-44,86 h-26 Z M118,0 h8 l-44,86 h-8 Z', { fill: light(metal, 0.9), alpha: 0.45 }),
  );

export const entries: Entry[] = [
  {
    atlas: 'res/atlas/biaoti.atlas',
    pictures: [
      ...METALS.map((metal, index) => common(`paiming_guang${index + 1}`, WIDTH, HEIGHT, shine(metal))),
      common('paiming_guiguan', 76, 76, () => flatIcon('laurels-trophy', 0, 0, 76, '#c8963c')),
    ],
  },
];
