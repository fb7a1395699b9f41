/** What the steps of the guide can point at and do. The table of steps and the overlay are both checked against it. */

/** A step's `fingercoordinatey` above one of these names a target of that kind; any other is a plain point. */
export const TargetFrom = { BUILDING: 10000, BUTTON: 20000, ANCHORED: 100000 } as const;
/** Times `ANCHORED`: what a point keeps its distance from on a long screen. */
export const Anchor = { MIDDLE: 1, BOTTOM: 2 } as const;

/** Buttons above this id are the campaign's, the others the city's. */
export const WAR_BUTTONS_FROM = 60000;
export const areaBtnList = {
  20001: 'btn_fuli',
  20002: 'btn_lianmengzhan',
  20003: 'btn_firstcharge',
  20004: 'btn_daycharge',
  20005: 'btn_10lian',
  20006: 'btn_xstz',
  20007: 'btn_qtdl',
  20008: 'btn_gyxs',
  20009: 'btn_bcsd',
  30001: 'btn_huodong',
  40001: 'btn_rank',
  40002: 'btn_friend',
  40003: 'btn_mail',
  50001: 'btn_daily',
  60001: 'btn_daily',
  60002: 'btn_mission',
  60003: 'btn_rank',
  60004: 'btn_jiaofei',
  60005: 'btn_mission',
  70001: 'btn_reward',
} as const;

/** The city's buildings. */
export const cityList = {
  1: 'img_xiulianta',
  2: 'img_zhugongfu',
  3: 'img_jitan',
  4: 'img_shiji',
  5: 'img_zhuluzhongyuan',
  6: 'img_zhanchang',
  7: 'img_gongfang',
  8: 'img_jiusi',
  9: 'img_kuafu',
  10: 'img_shangpu',
  11: 'img_jingjichang',
  12: 'img_zhihuan',
  13: 'img_xtwd',
} as const;

/** The operations of each kind of action. */
export interface GuideOperations {
  op:
    | 'zhaomu'
    | 'bag'
    | 'rolebag'
    | 'buzhen'
    | 'gqreward'
    | 'market'
    | 'task'
    | 'tenlian'
    | 'action'
    | 'arena'
    | 'qiyu'
    | 'xlt'
    | 'qtdl'
    | 'gongfang'
    | 'bcsd';
  cp: never;
  sd: never;
  nav: `${0 | 1 | 2 | 3 | 4 | 5 | 6}`;
  buzhen: 'item' | 'save' | 'auto';
  war: 'fight' | 'sweep' | 'getboxreward';
  bag: 'type' | 'item' | 'mixdebris';
  rolebag: 'item';
  role: 'up' | 'wear';
  market: 'item' | 'buy';
  sweep: 'sweep' | 'close';
  shenqi: 'taskget' | 'taskgo';
  task: 'type' | 'taskget';
  tenlian: 'summon';
  arena: 'open' | 'challenge';
  xlt: 'challenge';
  dungeon: 'type' | 'daily';
  gqreward: 'get';
  zhaomu: 'zhaomu';
  qtdl: 'get';
  action: 'type' | 'check';
  qiyu: 'receive' | 'auto' | 'dispatch';
  gongfang: 'mix';
  bcsd: 'get';
  firstcharge: 'open';
}
export type GuideActionKind = keyof GuideOperations;

type Numbers = '' | `@${number}` | `@${number}&${number}`;
/** An action as a step writes it: "zhaomu|zhaomu@2&1". */
export type GuideActionText =
  'cp' | { [K in GuideActionKind]: `${K}|${GuideOperations[K]}${Numbers}` }[GuideActionKind];
