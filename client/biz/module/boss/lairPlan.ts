/** Where things stand in a lair, on a screen of 1136. Its backdrops are painted to match. */
export const FEET = { x: 336, y: 756 };
export const FIRES = [
  { x: 62, y: 650 },
  { x: 578, y: 650 },
] as const;
/** What a long phone sees above. */
export const HEADROOM = 144;
