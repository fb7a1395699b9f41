import type { Values } from '../../../../../protocol/enums/values';

/** The milestones that the pop-up lists. */
export const WarLogLookType = {
  TOKENS: 0,
  RECHARGE: 1,
} as const;
export type WarLogLookType = Values<typeof WarLogLookType>;
