/** Where the next enemy stands in the scene of a trial. */
export const FEET = { x: 410, y: 700 };
