/** Where the forts of a guild battle stand, by their position. The landscape is drawn around these points. */
export const FORT_PLACES: readonly (readonly [x: number, foot: number])[] = [
  [306, 392],
  [104, 538],
  [282, 566],
  [458, 524],
  [88, 712],
  [266, 738],
  [446, 700],
  [108, 884],
  [290, 910],
  [464, 876],
];
