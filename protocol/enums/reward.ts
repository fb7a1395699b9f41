import type { Values } from './values';

/** What a reward is. A reward is {type, id, num}; a currency has no entry of its own and carries the id -1. */
export const RewardType = {
  TYPE_DIAMOND: 1,
  TYPE_GOLD: 2,
  TYPE_HERO_EXP: 3,
  TYPE_PLAYER_EXP: 4,
  TYPE_ITEM: 5,
  TYPE_HERO: 6,
  TYPE_EQUIP: 7,
  TYPE_碎片: 8,
  TYPE_魂玉: 9,
  TYPE_宝物: 10,
  TYPE_宝石: 11,
  TYPE_情报: 12,
  TYPE_友情点: 13,
  TYPE_武将精魄: 14,
  TYPE_过关斩将积分: 15,
  TYPE_竞技场积分: 16,
  TYPE_联盟积分: 17,
  TYPE_锦盒积分: 18,
  TYPE_招募积分: 19,
  TYPE_将点魂: 20,
  TYPE_装扮券: 21,
  TYPE_称号: 22,
  TYPE_头像框: 23,
  TYPE_形象: 24,
  TYPE_招贤积分: 25,
  TYPE_头像: 26,
  TYPE_VIP经验: 27,
  TYPE_普通寻宝幸运值: 28,
  TYPE_高级寻宝幸运值: 29,
  TYPE_联盟战积分: 30,
  TYPE_天梯积分: 31,
  TYPE_平叛积分: 32,
  TYPE_龙神月石: 33,
  TYPE_圣魔晶石: 34,
  TYPE_限时兑换积分: 35,
  TYPE_树神水晶: 36,
  TYPE_营养水: 37,
  TYPE_金锭: 38,
  TYPE_仙石: 39,
  TYPE_神器碎片: 40,
  TYPE_神器召唤积分: 41,
} as const;
export type RewardType = Values<typeof RewardType>;

/** The name of a reward type, for logs and messages. */
export const RewardTypeName: Readonly<Record<number, keyof typeof RewardType>> = Object.fromEntries(
  Object.entries(RewardType).map(([name, type]) => [type, name as keyof typeof RewardType]),
);

/** The kinds that are kept as a plain number in the player's purse. */
export const CurrencyTypes: readonly RewardType[] = [
  RewardType.TYPE_DIAMOND,
  RewardType.TYPE_GOLD,
  RewardType.TYPE_HERO_EXP,
  RewardType.TYPE_PLAYER_EXP,
  RewardType.TYPE_情报,
  RewardType.TYPE_友情点,
  RewardType.TYPE_武将精魄,
  RewardType.TYPE_过关斩将积分,
  RewardType.TYPE_竞技场积分,
  RewardType.TYPE_联盟积分,
  RewardType.TYPE_锦盒积分,
  RewardType.TYPE_将点魂,
  RewardType.TYPE_装扮券,
  RewardType.TYPE_VIP经验,
  RewardType.TYPE_招贤积分,
  RewardType.TYPE_普通寻宝幸运值,
  RewardType.TYPE_高级寻宝幸运值,
  RewardType.TYPE_联盟战积分,
  RewardType.TYPE_天梯积分,
  RewardType.TYPE_平叛积分,
  RewardType.TYPE_限时兑换积分,
  RewardType.TYPE_树神水晶,
  RewardType.TYPE_营养水,
  RewardType.TYPE_金锭,
  RewardType.TYPE_仙石,
  RewardType.TYPE_神器召唤积分,
];

export function isCurrencyType(type: number): boolean {
  return CurrencyTypes.includes(type as RewardType);
}
