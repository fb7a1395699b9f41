/** Stands in a body that its owner has not written yet. This file goes with the last of them. */
export function unbuilt(): never {
  throw new Error('not built yet');
}
