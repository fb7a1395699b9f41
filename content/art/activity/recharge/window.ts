/** The recharge window: its three scenes, the cards of its packs, the signs of its privileges. */

import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { icon } from '../../../draw/icon';
import { clipped, gradient } from '../../../draw/paint';
import { blob, edge, line, path, place, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { Privilege } from '../../../tables/activity/recharge/privileges';
import { curl, GOLD, gilt, mirrored, solid } from '../../artifacts/parts';
import { coins } from '../../common/coins';
import { chart, crown } from '../../common/keepsakes';
import { menuIcons } from '../../common/menuIcons';
import { chest } from '../../kit/chest';
import { starPath } from '../../kit/marks';
import type { Entry } from '../../picture';
import { picturesAt } from '../../picture';
import { banner } from '../banner';
import { HEAP_COUNT, heap, pile } from './heaps';

/**
 * The returned function takes name, width, height and draw. card and the function made by sign
 * have width and height as parameters, so the sizes written in entries are the ones they draw to.
 */
const piece = picturesAt('view_assets/chongzhi/');

/**
 * One outline serves as clip, background and rim, so the three cannot drift apart. What is passed
 * as inside may run over the edge, as the rays of sign() do; the clip cuts it.
 */
function niche(width: number, height: number, colour: string, inside = ''): string {
  // The inset of 3 leaves room for the rim, which is stroked along this outline: 178 × 160 gives a
  // shape of 172 × 154.
  const shape = roundRect(3, 3, width - 6, height - 6, 14);
  const fill = gradient([
    [0, dark(colour, 0.45)],
    [1, light(colour, 0.15)],
  ]);
  // The rim is added outside the clip. Inside it, the outer half of its stroke would be cut away.
  return clipped(shape, path(shape, { fill }) + inside) + edge(shape, 4);
}

/**
 * The two curls keep 24 from either side, at x 24 and 154 for a width of 178.
 */
const card = (width: number, height: number) =>
  niche(width, height, '#2c62b0', [24, width - 24].map((x) => curl(x, 84, 1.2, '#6aa4e8')).join(''));

/**
 * The star touches the middle of each side of its 44 × 44 picture; the control points close to the
 * centre draw its sides inward to four thin points.
 */
const glint = () =>
  glow(22, 22, 18, '#ffffff', 0.8) +
  path('M22,0 Q24,20 44,22 Q24,24 22,44 Q20,24 0,22 Q20,20 22,0 Z', { fill: '#ffffff' });

/**
 * The wings are painted first so that the shield hides their roots. The crown, 100 wide at scale
 * 0.38, starts at -19 and is thereby centred on the shield.
 */
const medal = () =>
  place(
    48,
    52,
    mirrored(gilt('M24,-16 Q40,-20 46,-34 Q50,-14 42,-6 L46,-4 Q44,8 36,12 L38,16 Q32,26 20,26 Z', { rim: 3.5 })) +
      solid('M-30,-26 H30 V14 Q26,34 0,42 Q-26,34 -30,14 Z', '#7a34b0') +
      edge('M-30,-26 H30 V14 Q26,34 0,42 Q-26,34 -30,14 Z', 4) +
      place(-19, -54, crown(), 0.38) +
      label('VIP', 0, -5, 'power', { size: 17, width: 4 }),
  );

/**
 * The tail comes first, and the star covers its lower end.
 */
const fallingStar = () =>
  blob('M24,44 Q52,20 94,4 Q82,26 88,30 Q72,38 76,48 Q62,56 52,76 Z', '#8fc4ff', {
    rim: 5,
    lights: ['M34,44 Q58,22 86,10 Q62,32 46,58 Z'],
    lightAlpha: 0.7,
  }) + blob(starPath(36, 62, 31, 0.5), '#ffc21c', { rim: 5.5, lights: ['M36,36 L42,54 L22,58 L12,55 L28,52 Z'] });

/**
 * The Record type makes the compiler demand a sign for each privilege. The key becomes part of the
 * picture's name in entries, so changing a privilege's value renames its picture.
 */
const SIGNS: Record<Privilege, readonly [colour: string, draw: () => string]> = {
  [Privilege.stars]: ['#3a48a8', fallingStar],
  [Privilege.sweep]: ['#2f8a6a', () => icon('wingfoot', 8, 8, 84, '#ffe9a0')],
  [Privilege.missions]: ['#d87a1e', chart],
  [Privilege.grandMissions]: ['#c02c2c', () => place(0, -4, chest('ready', '#8a3ac0'))],
  [Privilege.treasury]: ['#7a3ab0', menuIcons.artifact],
};

/**
 * Expects a drawing of 100 × 100. At scale 0.9 it spans x 13 to 103, centred on 58, which is the
 * middle only for a width of 116.
 */
const sign = (colour: string, draw: () => string) => (width: number, height: number) =>
  niche(
    width,
    height,
    colour,
    rays(width / 2, 70, 100, 14, '#fff4d0', 0.22) + glow(width / 2, 70, 56, GOLD, 0.7) + place(13, 26, draw(), 0.9),
  );

/**
 * Two heaps on the same ground line, y 392, the right one larger and a row higher.
 */
const hoard = (thing_: () => string, flat = 1) =>
  place(410, 392, pile(thing_, [4, 3, 2], 40, flat)) + place(596, 392, pile(thing_, [4, 3, 2, 1], 44, flat));

export const entries: Entry[] = [
  {
    pictures: [
      banner('chongzhi', {
        headline: '仙玉满堂',
        colour: '#2468c0',
        setting: 'palace',
        hero: '赵公明',
        stance: { right: true },
        front: () => hoard(coins.gem),
      }),
      banner('vip', { headline: '仙家贵客', colour: '#6a2ca0', setting: 'festival', hero: '西施' }),
      banner('tequan', {
        headline: '特权商城',
        colour: '#a8641c',
        setting: 'peaks',
        hero: '姜子牙',
        stance: { x: 508, height: 250 },
        // Coins are flattened to three quarters, which also brings their rows closer together; the
        // gems above keep their full height.
        front: () => hoard(coins.gold, 0.75),
      }),
    ],
  },
  {
    atlas: 'res/atlas/view_assets/chongzhi.atlas',
    pictures: [
      ...Array.from({ length: HEAP_COUNT }, (_, step) => ({
        address: `item/cz_yuanbao${step + 1}.png`,
        width: 168,
        height: 120,
        // Steps count from 0, names from 1. The heap's foot is at 112 of 120, since the shadow
        // reaches 4 below it.
        draw: () => place(84, 112, heap(step)),
      })),
      piece('img_card', 178, 160, card),
      piece('img_glint', 44, 44, glint),
      piece('img_struck', 60, 10, () => line('M2,8 L58,2', '#c5301f', 2.5)),
      piece('img_medal', 96, 98, medal),
      ...Object.entries(SIGNS).map(([id, [colour, draw]]) => piece(`img_privilege${id}`, 116, 164, sign(colour, draw))),
    ],
  },
];
