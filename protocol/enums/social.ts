import type { Values } from './values';

export const ChatChannel = {
  TYPE_SYS: 0,
  TYPE_WORLD: 1,
  TYPE_SERVER: 2,
  TYPE_GANG: 3,
  TYPE_PROVINCE: 4,
  TYPE_ROLLMSG: 99,
} as const;
export type ChatChannel = Values<typeof ChatChannel>;

/** The kinds of ranking. */
export const RankType = {
  TYPE_ZHENGZHAN: 0,
  TYPE_XIULIANTA: 1,
  TYPE_JINGJICHANG: 2,
  TYPE_ZHANLI: 3,
  TYPE_REN_ZHALI: 4,
  TYPE_XIAN_ZHANLI: 5,
  TYPE_YAO_ZHANLI: 6,
  TYPE_SHEN_ZHANLI: 7,
  TYPE_MO_ZHANLI: 8,
} as const;
export type RankType = Values<typeof RankType>;

/** A goal of the whole server, as it stands for one player. */
export const MilestoneState = { AHEAD: 1, CLAIMABLE: 2, CLAIMED: 3 } as const;
