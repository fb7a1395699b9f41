/**
 * Where the three gates and their guards stand on a screen of 1136, from the outer city at the foot up to the palace.
 * The page and its painting both follow this.
 */
export const GATE_PLAN = [
  { gate: 200, guard: 460, ground: 820 },
  { gate: 440, guard: 180, ground: 590 },
  { gate: 220, guard: 470, ground: 366 },
] as const;

/** How far above the ground a gate's name hangs. */
export const PLAQUE = 84;
