import { UISkin } from '../../ui/tables/UISkin';

/** Pictures of the camps, by `CampType`; 0 has none, 7 is all camps. */
export const CampIcon = ['', ...[1, 2, 3, 4, 5, 6, 7].map((camp) => UISkin.CAMP_TYPE[camp]!)];

/** Pictures of the hero types: melee, shield, strategist, support, bagua; 0 has none. */
export const HeroTypeIcon = [
  '',
  'tongyong/sanxiao_jinzhan.png',
  'tongyong/sanxiao_dun.png',
  'tongyong/sanxiao_moushi.png',
  'tongyong/sanxiao_fuzhu.png',
  'tongyong/sanxiao_bagua.png',
] as const;
