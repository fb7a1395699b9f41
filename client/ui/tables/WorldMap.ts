const FEET = [540, 290, 560, 310, 530, 280, 555, 300, 545, 275, 560, 305, 535, 285, 555, 300];

/** The measures of the world's scroll, for its painter and for the page that sets the landmarks on it. */
export const WorldMap = {
  /** It is painted on several sheets, side by side. */
  sheets: 4,
  sheetWidth: 800,
  height: 660,
  /** The picture of a landmark, and the line in it that the landmark stands on. */
  landmark: { width: 232, height: 236, foot: 216 },
  /** Where the landmark of each chapter stands. */
  places: FEET.map((y, index) => ({ x: 175 + index * 190, y })),
} as const;
