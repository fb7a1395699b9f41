/** Where the tree's boxes stand, as parts of the bar. */
export const BOX_PLACES = [0.15, 0.3, 0.55, 0.75, 1];

/** The tree's picture, and both effects that lie over it. */
export const TREE = { width: 480, height: 480 };
