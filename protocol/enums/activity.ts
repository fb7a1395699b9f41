import type { Values } from './values';

/** The activities, as the server numbers them. */
export const ActType = {
  TYPE_超值首充: 1,
  TYPE_每日首充: 2,
  TYPE_每日累充: 3,
  TYPE_七天登录: 4,
  TYPE_征战日志: 5,
  TYPE_限时抢购: 7,
  TYPE_限时兑换: 8,
  TYPE_累充好礼: 9,
  TYPE_等级礼包: 10,
  TYPE_限时礼包: 11,
  TYPE_养成礼包: 15,
  TYPE_月基金: 16,
  TYPE_翻牌活动: 17,
  TYPE_神魔卡池: 18,
  TYPE_周卡活动: 19,
  TYPE_开服限时挑战: 20,
  TYPE_等级礼包限时: 21,
  TYPE_签到: 101,
  TYPE_尊贵月卡: 102,
  TYPE_黄金月卡: 103,
  TYPE_每周特惠: 104,
  TYPE_每月特惠: 105,
  TYPE_成长基金: 106,
  TYPE_推荐码: 107,
  TYPE_兑换码: 108,
  TYPE_每日礼包: 109,
  TYPE_特权商城: 110,
  TYPE_七日目标: 111,
  TYPE_寻宝: 112,
  TYPE_修炼塔基金: 113,
  TYPE_征战基金: 114,
  TYPE_扫荡基金: 115,
  TYPE_十连预抽: 116,
  TYPE_每日特惠: 117,
  TYPE_关羽限时: 118,
  TYPE_日常战令: 119,
  TYPE_爬塔战令: 120,
  TYPE_修行达标: 121,
  TYPE_一元礼包: 122,
  TYPE_材料特惠: 123,
  TYPE_神器直购礼包: 124,
  type_神器档位礼包: 125,
  TYPE_在线分享: 201,
  TYPE_收藏分享: 202,
  TYPE_武将分享: 203,
  TYPE_点金冲榜: 301,
  TYPE_副本冲榜: 302,
  TYPE_剿匪冲榜: 303,
  TYPE_扫荡冲榜: 304,
  TYPE_问卷调查: 401,
} as const;
export type ActType = Values<typeof ActType>;

/** The tab of the activity hub that an activity stands on: `isIn` of the activity table, 0 for none. */
export const ActHubType = {
  TYPE_活动: 1,
  TYPE_福利: 2,
  TYPE_礼包: 3,
} as const;
export type ActHubType = Values<typeof ActHubType>;

/** The activities that are a race for ranks. */
export const RushRankType = {
  TYPE_DIANJIN: ActType.TYPE_点金冲榜,
  TYPE_FUBEN: ActType.TYPE_副本冲榜,
  TYPE_JIAOFEI: ActType.TYPE_剿匪冲榜,
  TYPE_SAODANG: ActType.TYPE_扫荡冲榜,
} as const;
export type RushRankType = Values<typeof RushRankType>;

/** Draws whose prizes the item-pool table holds. */
export const ItemPoolKind = {
  TREASURY: 1,
  WEEKLY_CARD: 6,
  FLIP_CARD: 7,
} as const;
export type ItemPoolKind = Values<typeof ItemPoolKind>;

/** How a reward or a pack of an activity stands: the `canget` of its row. */
export const CanGet = {
  OPEN: 1,
  TAKEN: 2,
  NOT_YET: 3,
} as const;
export type CanGet = Values<typeof CanGet>;

/** The milestones of the campaign log, as a claim names them. */
export const WarLogTrack = {
  TOKENS: 1,
  RECHARGE: 2,
} as const;
export type WarLogTrack = Values<typeof WarLogTrack>;

/** What a row of the seven days is. */
export const SevenDayRowType = {
  GOAL: 1,
  PACK: 2,
} as const;
export type SevenDayRowType = Values<typeof SevenDayRowType>;

/** The goods that bring all of a day's specials at once. */
export const ALL_DAILY_SPECIALS = 93034;

/** What is claimed of a war order. */
export const WarOrderRewardType = { LEVEL: 1, WELFARE: 2 } as const;
export type WarOrderRewardType = Values<typeof WarOrderRewardType>;
