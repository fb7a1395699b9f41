/** A function of nothing but its numbers, with up to `most` of its results kept. Nobody may change a result. */
export function remembered<Numbers extends number[], T extends object>(
  reckon: (...numbers: Numbers) => T,
  most: number,
) {
  const results = new Map<string, T>();
  return (...numbers: Numbers): T => {
    const key = numbers.join();
    let result = results.get(key);
    if (!result) {
      if (results.size >= most) results.clear();
      results.set(key, (result = reckon(...numbers)));
    }
    return result;
  };
}
