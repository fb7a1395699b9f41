import { ActHubType, ActType } from '../../../protocol/enums/activity';
import { keyed, listed } from '../table';

export interface ActivityRow {
  id: number;
  type: ActType;
  name: string;
  icon: string;
  /** The tab of the activity hub, 0 for none; higher ranks stand first. */
  isIn: ActHubType | 0;
  rank: number;
  /** The player level and the stage of the campaign from which it is listed. */
  gradecondition: number;
  levelcondition: number;
}

const A = ActType;
const { TYPE_活动: EVENTS, TYPE_福利: WELFARE, TYPE_礼包: PACKS } = ActHubType;
const NONE = 0;

/** Type, name, tab, rank; player level and stage where they matter. */
const ACTIVITIES: readonly [ActType, string, ActHubType | 0, number, number?, number?][] = [
  [A.TYPE_超值首充, '超值首充', NONE, 100],
  [A.TYPE_每日首充, '每日首充', NONE, 95, 10],
  [A.TYPE_每日累充, '每日累充', EVENTS, 60, 10],
  [A.TYPE_七天登录, '七天登录', NONE, 50],
  [A.TYPE_征战日志, '征战日志', NONE, 50, 12],
  [A.TYPE_限时抢购, '限时抢购', PACKS, 70, 10],
  [A.TYPE_限时兑换, '限时兑换', EVENTS, 66, 12],
  [A.TYPE_累充好礼, '累充好礼', EVENTS, 58, 10],
  [A.TYPE_等级礼包, '等级礼包', EVENTS, 100],
  [A.TYPE_限时礼包, '限时礼包', NONE, 50, 10],
  [A.TYPE_养成礼包, '养成礼包', NONE, 50, 15],
  [A.TYPE_月基金, '月基金', NONE, 50, 15],
  [A.TYPE_翻牌活动, '翻牌寻宝', NONE, 50, 20],
  [A.TYPE_神魔卡池, '神魔降临', NONE, 50, 20],
  [A.TYPE_周卡活动, '超值周卡', NONE, 50, 15],
  [A.TYPE_开服限时挑战, '限时挑战', NONE, 100, 8],
  [A.TYPE_等级礼包限时, '等级豪礼', NONE, 48, 10],
  [A.TYPE_签到, '每日签到', WELFARE, 90],
  [A.TYPE_尊贵月卡, '月卡', WELFARE, 85],
  [A.TYPE_黄金月卡, '黄金月卡', NONE, 84],
  [A.TYPE_每周特惠, '每周特惠', PACKS, 60, 10],
  [A.TYPE_每月特惠, '每月特惠', PACKS, 58, 10],
  [A.TYPE_成长基金, '成长基金', WELFARE, 80, 8],
  [A.TYPE_推荐码, '推荐码', NONE, 20],
  [A.TYPE_兑换码, '兑换码', WELFARE, 10],
  [A.TYPE_每日礼包, '每日礼包', PACKS, 80],
  [A.TYPE_特权商城, '特权商城', NONE, 84],
  [A.TYPE_七日目标, '七日目标', NONE, 82],
  [A.TYPE_寻宝, '寻宝', NONE, 80, 18],
  [A.TYPE_修炼塔基金, '镇妖塔基金', WELFARE, 70, 16],
  [A.TYPE_征战基金, '野外基金', WELFARE, 68, 12],
  [A.TYPE_扫荡基金, '扫荡基金', WELFARE, 66, 12],
  [A.TYPE_十连预抽, '十连预抽', NONE, 72, 6],
  [A.TYPE_每日特惠, '每日特惠', PACKS, 78, 10],
  [A.TYPE_关羽限时, '名将限时', NONE, 47, 10],
  [A.TYPE_日常战令, '日常战令', NONE, 46, 15],
  [A.TYPE_爬塔战令, '爬塔战令', NONE, 45, 16],
  [A.TYPE_修行达标, '修行达标', EVENTS, 90, 5],
  [A.TYPE_一元礼包, '一元礼包', NONE, 50, 5],
  [A.TYPE_材料特惠, '材料特惠', PACKS, 64, 12],
  [A.TYPE_神器直购礼包, '神器礼包', NONE, 44, 30],
  [A.type_神器档位礼包, '神器豪礼', NONE, 43, 30],
  [A.TYPE_在线分享, '在线分享', NONE, 30],
  [A.TYPE_收藏分享, '收藏有礼', NONE, 29],
  [A.TYPE_武将分享, '英雄分享', NONE, 28],
  [A.TYPE_点金冲榜, '点金冲榜', EVENTS, 84, 10],
  [A.TYPE_副本冲榜, '副本冲榜', EVENTS, 83, 10],
  [A.TYPE_剿匪冲榜, '奇遇冲榜', EVENTS, 82, 12],
  [A.TYPE_扫荡冲榜, '扫荡冲榜', EVENTS, 81, 12],
  [A.TYPE_问卷调查, '问卷调查', NONE, 1, 20],
];

/** Only tabs have icons: those of the activity hub and of the battle passes. */
const PASS_ICONS: Partial<Record<ActType, string>> = {
  [A.TYPE_日常战令]: 'tongyong/zl_richang.png',
  [A.TYPE_爬塔战令]: 'tongyong/zl_pata.png',
};

export const activities = listed(
  'actcontrol',
  ACTIVITIES.map(
    ([type, name, isIn, rank, gradecondition = 1, levelcondition = 1]): ActivityRow => ({
      id: type,
      type,
      name,
      icon: PASS_ICONS[type] ?? (isIn === NONE ? '-1' : `tongyong/hd_${type}.png`),
      isIn,
      rank,
      gradecondition,
      levelcondition,
    }),
  ),
);

/** The pop-ups that follow each other after log-in. */
export interface SignInWindowRow {
  id: number;
  /** 1 once a day, otherwise at every log-in. */
  type: number;
  sort: number;
}

export const signInWindows = keyed('signinWindow', 'id', [
  { id: A.TYPE_一元礼包, type: 1, sort: 1 },
] satisfies SignInWindowRow[]);
