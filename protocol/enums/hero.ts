import type { Values } from './values';

/** The camp of a hero; 0 stands for all of them in filters. */
export const CampType = {
  TYPE_ALL: 0,
  TYPE_REN: 1,
  TYPE_YAO: 2,
  TYPE_XIAN: 3,
  TYPE_YI: 4,
  TYPE_SHEN: 5,
  TYPE_MO: 6,
} as const;
export type CampType = Values<typeof CampType>;

/** For the camps 1 to 6, the global parameter with the number of days after the server's opening that it appears. */
export const CampOpenDayKeys = [
  'humanOpenDay',
  'monsterOpenDay',
  'immortalOpenDay',
  'interracialOpenDay',
  'godOpenDay',
  'demonOpenDay',
] as const;

/** Attribute ids of heroes, stages and soul jades. The growth values are hundredths of a percent. */
export const AttrType = {
  LIFE: 101,
  ATTACK: 102,
  DEFENCE: 103,
  SPEED: 106,
  INIT_RAGE: 107,
  MAX_RAGE: 108,
  CRIT: 121,
  CRIT_RESIST: 122,
  HIT: 123,
  DODGE: 124,
  CONTROL: 125,
  CONTROL_RESIST: 126,
  DAMAGE_BONUS: 127,
  DAMAGE_REDUCE: 128,
  PHYSICAL_BONUS: 129,
  MAGIC_BONUS: 130,
  PHYSICAL_REDUCE: 131,
  MAGIC_REDUCE: 132,
  HEAL: 133,
  HEALED: 134,
  CRIT_DAMAGE_BONUS: 135,
  CRIT_DAMAGE_REDUCE: 136,
  DEBUFFED_BONUS: 137,
  RAGE_BONUS: 138,
  LIFE_GROWTH: 151,
  ATTACK_GROWTH: 152,
  DEFENCE_GROWTH: 153,
  /** Shares by which a whole team is raised for one battle. */
  LIFE_RATE: 251,
  ATTACK_RATE: 252,
  DEFENCE_RATE: 253,
} as const;
export type AttrType = Values<typeof AttrType>;

/** What a star-up asks for: `conditionType` of its cost entries. */
export const StarCostType = {
  APPOINT_HERO: 1,
  CAMP_HERO: 2,
  ANY_HERO: 3,
  ITEM: 4,
} as const;
export type StarCostType = Values<typeof StarCostType>;

export const HeroCollectState = {
  TYPE_NO_ACTIVE: 0,
  TYPE_ACTIVATED: 1,
  TYPE_RECEIVED: 2,
} as const;
export type HeroCollectState = Values<typeof HeroCollectState>;
