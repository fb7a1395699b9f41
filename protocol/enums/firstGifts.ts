import { CanGet } from './activity';

/** One day's reward of a tier of the super first charge. */
export const SupFirstChargeState = {
  NOT_AVAILABLE: 0,
  AVAILABLE: 1,
  RECEIVED: 2,
} as const;

/** The `canget` of a group of the ten-pull. */
export const TenPullState = {
  NONE: 0,
  MAY_KEEP: CanGet.OPEN,
  KEPT: CanGet.TAKEN,
  MAY_REVEAL: 4,
} as const;

/** The `maxReceiveTimes` of a level package that never runs out. */
export const NO_LIMIT = -1;
