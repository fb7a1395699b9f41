/** Pixels a unit of the stage. */
export const screen = { scale: 1 };

/** The nearest line between pixels. */
export const sharpen = (place: number): number => Math.round(place * screen.scale) / screen.scale;
