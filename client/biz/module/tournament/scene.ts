/** Of the three pages of the tournament. Each has y 256 to 1004 to itself, and the middle above that. */
export const SCREEN = { width: 640, height: 1136, mouseThrough: true };
