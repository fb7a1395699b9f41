import type { Values } from './values';

/** The shops: `shoptype` of the shop table. */
export const ShopType = {
  ITEM: 1,
  HERO: 2,
  CREDIT_CONQUEST: 3,
  CREDIT_ARENA: 4,
  CREDIT_UNION: 5,
  CREDIT_ROB: 6,
  CREDIT_PRIME: 7,
  CHIP: 8,
  STRATEGY: 9,
  WORLD_BOSS: 10,
  GUARD: 11,
  ITEM2: 12,
  MARKET: 999,
} as const;
export type ShopType = Values<typeof ShopType>;

/** The pages of the item shop: PAGE1 is `ShopType.ITEM`, PAGE2 is `ShopType.ITEM2`. */
export const ItemShopPage = {
  PAGE1: 1,
  PAGE2: 2,
} as const;
export type ItemShopPage = Values<typeof ItemShopPage>;

/** When the limit of a shop's goods begins anew. */
export const LimitType = {
  NONE: -1,
  DAILY: 1,
  WEEKLY: 2,
  MONTHLY: 3,
  EVER: 4,
} as const;
export type LimitType = Values<typeof LimitType>;

/** The most units that one purchase can have. */
export const MOST_UNITS = 999;

/** The summon pools; the last two only say how the result view shows heroes. */
export const SummonPoolType = {
  TYPE_NORMAL: 1,
  TYPE_SUPER: 2,
  TYPE_FRIEND: 3,
  TYPE_SCORE: 4,
  TYPE_TENLIAN: 5,
  TYPE_PREVIEW: 6,
} as const;
export type SummonPoolType = Values<typeof SummonPoolType>;
