/** The pictures at the head of the daily tasks and of the achievements. */

import { whole } from '../../cast/whole';
import { lookNamed } from '../../draw/figure/looks';
import { glow, rays } from '../../draw/glow';
import { path, place } from '../../draw/shape';
import { label } from '../../draw/text';
import { chest } from '../kit/chest';
import { framed } from '../kit/framed';
import type { Entry } from '../picture';
import { mountains, sky } from '../scene/nature';

const WIDTH = 548;

/**
 * The factor takes the drawing of a whole figure as 480 high, so a height of 180 scales it by
 * 0.375.
 */
const hero = (name: string, x: number, y: number, height: number) => place(x, y, whole(lookNamed(name)), height / 480);

/**
 * The heroine is placed at 176, which is 64 below the lower edge of this picture.
 */
const morning = () =>
  sky(WIDTH, 112, [
    [0, '#3f8fb8'],
    [0.6, '#a8dcd2'],
    [1, '#fff0c0'],
  ]) +
  rays(350, 100, 400, 18, '#ffffff', 0.2) +
  glow(350, 92, 90, '#fff6c8', 0.95) +
  mountains('tasks far', WIDTH, 112, 76, '#5a9aa8', '#cfe8d8') +
  mountains('tasks near', WIDTH, 116, 40, '#2f6f62', '#7ab88a') +
  hero('貂蝉', 372, 176, 176);

/**
 * The ground comes after both ranges and covers their feet. 关羽 follows 张飞 and is the larger, 180
 * against 150, so he stands in front where they meet; the chest lies over both.
 */
const glory = () =>
  sky(WIDTH, 244, [
    [0, '#5a1c3a'],
    [0.5, '#d8563a'],
    [0.85, '#ffd98a'],
  ]) +
  rays(400, 170, 520, 22, '#fff6d8', 0.22) +
  mountains('glory far', WIDTH, 214, 110, '#8a3a52', '#f0a070') +
  mountains('glory near', WIDTH, 222, 56, '#4a2440', '#b8605a') +
  path(`M0,210 Q274,190 ${WIDTH},210 V244 H0 Z`, { fill: '#c8964e', stroke: '#6a3a1c', width: 3 }) +
  glow(370, 140, 150, '#fff0b8', 0.8) +
  hero('张飞', 300, 230, 150) +
  hero('关羽', 408, 230, 180) +
  place(446, 142, chest('open'), 0.9) +
  label('功成名就', 124, 112, 'title', { size: 48, fill: '#ffe9a0', stroke: '#5a140a' }) +
  label('步步登高，皆有厚赏', 128, 156, 'art', { size: 21 });

/**
 * The heights 112 and 244 are also the heights of the skies above, and have to be changed together
 * with them.
 */
export const entries: Entry[] = [
  {
    pictures: [
      framed('res/ui/renwu_richang.png', WIDTH, 112, morning),
      framed('res/ui/renwu_chengjiu.png', WIDTH, 244, glory),
    ],
  },
];
