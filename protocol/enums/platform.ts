import type { Values } from './values';

/** What pays for the end of a slot's cool-down; also its place in the parameter with the two prices. */
export const XtwdCostType = { TYPE_ITEM: 0, TYPE_DIAMOND: 1 } as const;
export type XtwdCostType = Values<typeof XtwdCostType>;
