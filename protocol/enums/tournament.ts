import type { Values } from './values';

/** How far the season of the tournament is. */
export const KowState = {
  CLOSED: 0,
  PREPARE: 1,
  GROUP: 2,
  TOP8: 3,
  TOP4: 4,
  FINAL: 5,
  OVER: 6,
} as const;
export type KowState = Values<typeof KowState>;

/** A player's placing; smaller is further. */
export const KowLevel = {
  NONE: 0,
  CHAMPION: 1,
  FINAL: 2,
  TOP4: 3,
  TOP8: 4,
  OUT: 5,
} as const;
export type KowLevel = Values<typeof KowLevel>;

export const KOW_GROUPS = 8;

/** The `type` in the bet table of a match: 3 in the round of eight, 2 in that of four, 1 for the final. */
export function betTypeOf(finalCode: number): number {
  if (finalCode < 5) return 3;
  return finalCode < 7 ? 2 : 1;
}
