/** A step for each number; joining them to one key would take longer than finding the result. */
interface Step<T> {
  next?: Map<number, Step<T>>;
  result?: T;
}

/** Up to `most` results, each kept under all the numbers that it depends on. Nobody may change a result. */
export function remembered<T extends object>(most: number) {
  let first: Step<T> = {};
  let kept = 0;
  return (numbers: readonly number[], reckon: () => T): T => {
    if (kept >= most) [first, kept] = [{}, 0];
    let step = first;
    for (const number of numbers) {
      step.next ??= new Map();
      let next = step.next.get(number);
      if (!next) step.next.set(number, (next = {}));
      step = next;
    }
    if (!step.result) kept++;
    step.result ??= reckon();
    return step.result;
  };
}
