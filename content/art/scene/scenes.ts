/** The grounds of fights, roads and heroes. */

import { lands } from '../campaign/lands/lands';
import { battlefield, roadBack, roadFront } from '../campaign/lands/road';
import { ROAD } from '../campaign/lands/surfaces';
import type { Entry, Picture } from '../picture';
import { court, courts, palace } from './stages';
import { SCENE_HEIGHT } from './summit';

/**
 * `draw` is handed on without being called, so listing the pictures draws nothing yet.
 */
const scene = (address: string, draw: () => string, width = 640): Picture => ({
  address,
  width,
  height: SCENE_HEIGHT,
  scale: 1.25,
  draw,
});

/**
 * The order counts: the index plus one is the camp number given to palace(), so 'wei' is 1 and
 * 'mo' is 6.
 */
const CAMPS = ['wei', 'shu', 'wu', 'qun', 'shen', 'mo'];

/**
 * Each land gives three pictures: two road layers of ROAD.width and a battlefield of the usual
 * 640. The key of the land becomes part of their addresses.
 */
export const scenePictures: readonly Picture[] = [
  ...Object.entries(lands).flatMap(([map, land]) => [
    scene(`res/map/${map}b.png`, () => roadBack(land), ROAD.width),
    scene(`res/map/${map}a.png`, () => roadFront(land), ROAD.width),
    scene(`res/ui/${map}_zhandou.png`, () => battlefield(land)),
  ]),
  scene('res/map/jingjichang.jpg', () => court(courts.dusk)),
  scene('res/ui/xlt_bg.png', () => court(courts.tower)),
  scene('res/ui/sl_bg.png', () => court(courts.boss)),
  scene('res/ui/tx_bg.jpg', () => court(courts.champions)),
  ...CAMPS.map((name, i) => scene(`res/ui/bj_${name}.jpg`, () => palace(i + 1))),
];

export const entries: Entry[] = [{ pictures: scenePictures }];
