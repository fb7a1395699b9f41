let last = 0;

/** Nodes and pooled objects are told apart by one running number. */
export function newId(): number {
  return ++last;
}
