/**
 * Gives arrays, AbortSignal and URL the newer methods that a browser lacks. completeBrowser passes
 * one group of methods for each object to complete, which leaves alone any name that already
 * exists, inherited ones included. What it adds is not enumerable, so a for-in loop over an array
 * does not meet it.
 */
type Methods<T> = ThisType<T> & Record<string, (...args: never[]) => unknown>;

function complete<T extends object>(object: T, methods: Methods<T>): void {
  for (const [name, value] of Object.entries(methods))
    if (!(name in object)) Object.defineProperty(object, name, { value, writable: true, configurable: true });
}

/**
 * Adds what the browsers that the build serves (`target` in vite.config.ts) lack of the methods that the game and its
 * libraries call.
 */
export function completeBrowser(): void {
  complete(Array.prototype as unknown[], {
    findLastIndex(test: (value: unknown, index: number, list: unknown[]) => unknown, owner?: unknown) {
      for (let i = this.length - 1; i >= 0; i--) if (test.call(owner, this[i], i, this)) return i;
      return -1;
    },
    findLast(test: (value: unknown, index: number, list: unknown[]) => unknown, owner?: unknown) {
      return this[this.findLastIndex(test, owner)];
    },
    toReversed() {
      return [...this].reverse();
    },
    toSorted(order?: (a: unknown, b: unknown) => number) {
      return [...this].sort(order);
    },
    // Collected as a rest parameter because splice goes by the number of arguments: toSpliced(2)
    // on [3, 1, 20, 2] gives [3, 1], while an explicit undefined count would remove nothing.
    toSpliced(...change: [start: number, count: number, ...added: unknown[]]) {
      const copy = [...this];
      copy.splice(...change);
      return copy;
    },
    with(index: number, value: unknown) {
      const copy = [...this];
      copy[index < 0 ? index + copy.length : index] = value;
      return copy;
    },
  });

  complete(AbortSignal, {
    timeout(ms: number) {
      const stop = new AbortController();
      setTimeout(() => stop.abort(new DOMException('The operation timed out.', 'TimeoutError')), ms);
      return stop.signal;
    },
  });

  complete(URL, {
    canParse(url: string, base?: string) {
      try {
        // The constructor throws on an invalid address, so reaching the return already means true.
        return Boolean(new URL(url, base));
      } catch {
        return false;
      }
    },
  });
}
