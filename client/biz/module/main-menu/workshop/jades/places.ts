/** The middle of the furnace and of the five jades around it, for the page and for the picture behind it. */
export const FURNACE = { x: 320, y: 500 } as const;

export const JADE_PLACES = [
  { x: 320, y: 274 },
  { x: 546, y: 446 },
  { x: 486, y: 664 },
  { x: 154, y: 664 },
  { x: 94, y: 446 },
] as const;
