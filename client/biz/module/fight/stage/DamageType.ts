import type { Values } from '../../../../../protocol/enums/values';

/** The kinds of floating numbers. */
export const DamageType = {
  TYPE_DAMAGE: 1,
  TYPE_CRIT: 2,
  TYPE_ANGER_CHANGE: 3,
  TYPE_CURE: 4,
  TYPE_ABSORB: 5,
  TYPE_POISON: 6,
  TYPE_FIRE: 7,
  /** A guard steps in: a word without a number. */
  TYPE_PROJECT: 8,
} as const;
export type DamageType = Values<typeof DamageType>;
