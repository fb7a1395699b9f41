/*
 * Lists the head pictures of three shops, each at the place of its event with a hero of its own,
 * and a separate strip with four figures.
 */
import { glow } from '../../../draw/glow';
import type { Entry } from '../../picture';
import { stand } from '../../scene/summit';
import { eventBanner, FAIR, GARDEN, RIFT } from './places';

/** Below the two packs of the gods and demons, four of them face each other. */
const gathering = () =>
  glow(274, 110, 270, RIFT.colour, 0.5, 90) +
  ['伏羲', '女娲', '血影罗刹', '旱魃']
    .map((hero, place) => stand({ hero, x: 80 + place * 130, y: 180, height: 138, right: place < 2 }))
    .join('');

/**
 * The strip's last figure stands at 80 + 3 * 130 = 470, which leaves 78 of the 548 points to its
 * right.
 */
export const entries: Entry[] = [
  {
    pictures: [
      eventBanner('fanpai_shop', FAIR, { headline: '礼包商城', hero: '铁扇公主' }),
      eventBanner('zhouka_shop', GARDEN, { headline: '活动商城', hero: '镇元子' }),
      eventBanner('shenmo_shop', RIFT, { headline: '神魔宝市', hero: '孟婆' }),
      { address: 'res/ui/shenmo_gathering.png', width: 548, height: 192, draw: gathering },
    ],
  },
];
