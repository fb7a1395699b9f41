import { AttrType } from '../../../protocol/enums/hero';
import type { Values } from '../../../protocol/enums/values';

/** How the equipment pop-up was opened: from the bag, for a slot of a hero, or only to look. */
export const EquipInfoType = {
  BAG: 0,
  SLOT: 1,
  SHOW: 2,
} as const;
export type EquipInfoType = Values<typeof EquipInfoType>;

/** The same for soul jades. */
export const HunYuInfoType = {
  BAG: 0,
  SLOT: 1,
  SHOW: 2,
} as const;
export type HunYuInfoType = Values<typeof HunYuInfoType>;

/** The same for gift packs with a choice. */
export const ZXLBInfoType = {
  BAG: 0,
  SHOW: 2,
} as const;
export type ZXLBInfoType = Values<typeof ZXLBInfoType>;

/** A player's hero, asked from the server, or a preview made from the tables. */
export const RoleShowInfoType = {
  TYPE_ALL: 0,
  TYPE_BASE: 1,
} as const;
export type RoleShowInfoType = Values<typeof RoleShowInfoType>;

/** What the receive pop-up offers. */
export const PublicReceiveType = {
  SOUL_JADE: 1,
  SCORE_SUMMON: 2,
  ITEMS: 3,
  BOX: 4,
  ITEM_LIST: 5,
} as const;
export type PublicReceiveType = Values<typeof PublicReceiveType>;

export const RewardPreviewType = {
  LIST: 0,
  LIST2: 1,
  HERO: 2,
  GOD_DEMON_POOL: 3,
} as const;
export type RewardPreviewType = Values<typeof RewardPreviewType>;

/** Only the flip-card prizes have rows to show. */
export const ItemPreviewType = {
  FLIP_CARD: 0,
  TYPE_1: 1,
  TYPE_2: 2,
} as const;
export type ItemPreviewType = Values<typeof ItemPreviewType>;

/** Rewards of the campaign log: for experience, or for those who paid. */
export const ZzrzLookType = {
  EXP: 0,
  PAID: 1,
} as const;
export type ZzrzLookType = Values<typeof ZzrzLookType>;

export const EquipSelectMode = {
  PUT_ON: 0,
  CHANGE: 1,
} as const;
export type EquipSelectMode = Values<typeof EquipSelectMode>;

/** Where the soul jade is changed from. */
export const HunYuChangeMode = {
  HERO: 0,
  INFO: 1,
} as const;
export type HunYuChangeMode = Values<typeof HunYuChangeMode>;

/** What soul jades are chosen for. */
export const HunYuSelectMode = {
  COMPOUND: 0,
  REFINE: 1,
} as const;
export type HunYuSelectMode = Values<typeof HunYuSelectMode>;

export const HeroSelectMode = {
  PLAIN: 0,
  WITH_TIP: 1,
} as const;
export type HeroSelectMode = Values<typeof HeroSelectMode>;

export const GangCreateMode = {
  CREATE: 0,
  RENAME: 1,
} as const;
export type GangCreateMode = Values<typeof GangCreateMode>;

/** What a tap on an item cell does. */
export const ItemClickAction = {
  SHOW_INFO: 'showInfo',
} as const;
export type ItemClickAction = Values<typeof ItemClickAction>;

/** Attributes whose value counts twice on a refined soul jade. */
export const SoulJadeDoubledAttr: readonly number[] = [
  AttrType.LIFE,
  AttrType.ATTACK,
  AttrType.DEFENCE,
  AttrType.SPEED,
];

/** Marks an item pop-up as the preview of a soul jade that the workshop would make. */
export const SoulJadePreviewData = 0;

/** The page of the description pop-up that explains formations. */
export const FormationDescribeArg = 1;

/** The activity shop that buys with exchange points. */
export const ActionShopKind = 1;

/** A mission of this quality that has not begun is worth keeping, so it blocks the refresh. */
export const BanditRefreshQuality = 4;
