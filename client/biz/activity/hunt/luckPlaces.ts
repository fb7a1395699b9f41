/** Where the five boxes stand, in parts of the luck bar. */
export const boxProgress = [0.1, 0.3, 0.5, 0.7, 1];
