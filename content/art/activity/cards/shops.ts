import type { Entry } from '../../picture';
import { eventBanner, FAIR, GARDEN, RIFT } from './places';

export const entries: Entry[] = [
  {
    pictures: [
      eventBanner('fanpai_shop', FAIR, { headline: '礼包商城', hero: '铁扇公主' }),
      eventBanner('zhouka_shop', GARDEN, { headline: '活动商城', hero: '镇元子' }),
      eventBanner('shenmo_shop', RIFT, { headline: '神魔宝市', hero: '孟婆' }),
    ],
  },
];
