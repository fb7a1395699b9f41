/** The buttons at the map's edge stand below each other without a gap. */
export const sideButtonY = (place: number): number => 311 + 100 * place;
