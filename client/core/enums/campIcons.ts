/** Pictures of the camps, by `CampType`; 0 has none. */
export const CampIcon = [
  '',
  'tongyong/zhenying_wei.png',
  'tongyong/zhenying_shu.png',
  'tongyong/zhenying_wu.png',
  'tongyong/zhenying_qun.png',
  'tongyong/zhenying_quan.png',
  'tongyong/zhenying_shen.png',
  'tongyong/zhenying_mo.png',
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
