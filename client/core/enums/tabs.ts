import type { Values } from '../../../protocol/enums/values';

/** The workshop: equipment, soul jades. */
export const GongFangTab = {
  EQUIP: 0,
  SOUL_JADE: 1,
} as const;
export type GongFangTab = Values<typeof GongFangTab>;

/** The hero list: heroes by camp, the collection book, the fetters. */
export const RoleBagTab = {
  HEROES: 0,
  BOOK: 1,
  FETTERS: 2,
} as const;
export type RoleBagTab = Values<typeof RoleBagTab>;

/** A hero's page. */
export const RoleTab = {
  CULTURE: 0,
  STAR_UP: 1,
  BOOK: 2,
  TREASURE: 3,
} as const;
export type RoleTab = Values<typeof RoleTab>;

/** The altar: fusion, hero and shard sacrifice, seven-star rollback, replacement, advanced rollback. */
export const AltarTab = {
  WJRH: 0,
  WJXJ: 1,
  SPXJ: 2,
  QXJT: 3,
  ZHSD: 4,
  GJJT: 5,
} as const;
export type AltarTab = Values<typeof AltarTab>;

/** The replacement temple: seven-star rollback, replacement, advanced rollback. */
export const ZhsdTab = {
  QXJT: 0,
  ZHSD: 1,
  GJJT: 2,
} as const;
export type ZhsdTab = Values<typeof ZhsdTab>;

/** The lord's mansion: recruitment, conversion. */
export const ZhuGongFuTab = {
  RECRUIT: 0,
  CONVERT: 1,
} as const;
export type ZhuGongFuTab = Values<typeof ZhuGongFuTab>;

/** The recharge window: recharge, VIP, daily gift, privilege shop. */
export const RechargeTabType = {
  TYPE_CHONGZHi: 0,
  TYPE_VIP: 1,
  TYPE_MRLB: 2,
  TYPE_TQSC: 3,
} as const;
export type RechargeTabType = Values<typeof RechargeTabType>;

/** Daily tasks, achievements. */
export const TaskTabType = {
  TYPE_RICHANG: 0,
  TYPE_CHENGJIU: 1,
} as const;
export type TaskTabType = Values<typeof TaskTabType>;

/** Each tab holds the mails of its value plus one. */
export const MailTab = {
  TYPE1: 0,
  TYPE2: 1,
} as const;
export type MailTab = Values<typeof MailTab>;

export const GangRankTab = {
  POWER: 0,
  LEVEL: 1,
} as const;
export type GangRankTab = Values<typeof GangRankTab>;

/** The tournament. */
export const KowTab = {
  KINGS: 0,
  GROUP: 1,
  FINALS: 2,
} as const;
export type KowTab = Values<typeof KowTab>;

/** The areas of the main menu, which also choose the music. */
export const MainBtnKind = {
  CITY: 0,
  HERO: 1,
  BAG: 2,
  WAR: 3,
  TRIAL: 4,
  GUILD: 5,
  WEAPON: 6,
} as const;
export type MainBtnKind = Values<typeof MainBtnKind>;
