/** Stands in a slot that start-up fills, and names the slot to whoever calls it too early. */
export function late(slot: string): () => never {
  return () => {
    throw new Error(`${slot} was called before start-up set it`);
  };
}
