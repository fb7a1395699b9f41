/** Pictures of the camps, by `CampType`; 0 has none, 7 is all camps. */
export const CampIcon = [
  '',
  'tongyong/zhengying_wei.png',
  'tongyong/zhengying_shu.png',
  'tongyong/zhengying_wu.png',
  'tongyong/zhengying_qun.png',
  'tongyong/zhengying_shen.png',
  'tongyong/zhengying_mo.png',
  'tongyong/zhengying_quan.png',
] as const;

/** Pictures of the hero types: melee, shield, strategist, support, bagua; 0 has none. */
export const HeroTypeIcon = [
  '',
  'tongyong/sanxiao_jinzhan.png',
  'tongyong/sanxiao_dun.png',
  'tongyong/sanxiao_moushi.png',
  'tongyong/sanxiao_fuzhu.png',
  'tongyong/sanxiao_bagua.png',
] as const;
