interface Kept<T> {
  numbers: readonly number[];
  result: T;
  /** Another with the same hash. */
  next: Kept<T> | undefined;
}

/** Joining the numbers to one key would take longer than finding the result. */
function hashOf(numbers: readonly number[]): number {
  let hash = 0;
  for (const number of numbers) hash = Math.imul(hash ^ (hash >>> 15) ^ number, 0x01000193);
  return hash >> 2;
}

function areSame(some: readonly number[], others: readonly number[]): boolean {
  for (let i = 0; i < some.length; i++) if (some[i] !== others[i]) return false;
  return some.length === others.length;
}

/** Up to `most` results, each kept under all the numbers that it depends on. Nobody may change a result. */
export function remembered<T extends object>(most: number) {
  const byHash = new Map<number, Kept<T>>();
  return (numbers: readonly number[], reckon: () => T): T => {
    const hash = hashOf(numbers);
    for (let kept = byHash.get(hash); kept; kept = kept.next) if (areSame(kept.numbers, numbers)) return kept.result;
    if (byHash.size >= most) byHash.clear();
    const result = reckon();
    // A copy: if the caller's lists lived long, the engine would make all later ones in its long-term memory.
    byHash.set(hash, { numbers: numbers.slice(), result, next: byHash.get(hash) });
    return result;
  };
}
