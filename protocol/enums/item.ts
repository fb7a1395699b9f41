import type { Values } from './values';

/** The pages of the bag. */
export const BagType = {
  TYPE_EQUIP: 0,
  TYPE_ITEM: 1,
  TYPE_JIANGHUN: 2,
  TYPE_HUNYU: 3,
  TYPE_WEAPON_DEBRIS: 4,
} as const;
export type BagType = Values<typeof BagType>;

/** What using an item does: `type` of the item table. */
export const ItemKind = {
  PACKAGE: 1,
  RANDOM_DROP: 2,
  /** The player picks one of its contents. */
  CHOICE: 3,
  LINK: 4,
} as const;
export type ItemKind = Values<typeof ItemKind>;
