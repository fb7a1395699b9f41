import type { Values } from './values';

export const SiegeState = {
  /** The guards are not chosen yet. */
  VACANT: 0,
  CHOSEN: 1,
  RUNNING: 2,
  /** It is over, and the guards have won. */
  HELD: 3,
  /** It is over, and the attackers have won. */
  TAKEN: 4,
} as const;
export type SiegeState = Values<typeof SiegeState>;

/** Also the places in `operCd`. */
export const SiegeAction = { INSPIRE: 0, TREATMENT: 1, RESCUE: 2, RAID: 3, ATTACK: 4 } as const;
export type SiegeAction = Values<typeof SiegeAction>;

/** The rows of `packagedata` that the winning side opens. */
export const SiegeTreasure = { ATTACKERS: 3001, GUARDS: 3002 } as const;
