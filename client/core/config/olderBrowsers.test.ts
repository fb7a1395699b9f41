/*
 * Compares the replacements from completeBrowser with the engine's built-in methods. The built-in
 * ones answer first, are then deleted, and the same calls run again on what completeBrowser put in
 * their place. The originals are kept from load time and restored after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { completeBrowser } from './olderBrowsers';

const gaps = [
  [Array.prototype, ['findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with']],
  [AbortSignal, ['timeout']],
  [URL, ['canParse']],
] as const;
const own = gaps.flatMap(([object, names]) =>
  names.map((name) => [object, name, Object.getOwnPropertyDescriptor(object, name)!] as const),
);
afterEach(() => {
  for (const [object, name, method] of own) Object.defineProperty(object, name, method);
});

/** What the methods answer, or that they throw. */
function answers() {
  const list = [3, 1, 20, 2];
  const isOdd = (value: number) => value % 2 === 1;
  // The list comes near the end, after all calls on it, so a method that sorted or cut it in place
  // would show.
  return [
    list.findLast(isOdd),
    list.findLast((value) => value > 99),
    list.findLastIndex(isOdd),
    list.findLastIndex((_, index, all) => all[index] === 3),
    list.toReversed(),
    list.toSorted(),
    list.toSorted((a, b) => a - b),
    list.toSpliced(1, 2, 7, 8, 9),
    list.toSpliced(2),
    list.with(0, 9),
    list.with(-1, 9),
    ['https://a.b/c', 'c', ''].map((url) => URL.canParse(url)),
    URL.canParse('c', 'https://a.b'),
    list,
    Object.keys(list),
  ];
}

test('a browser that lacks the newest methods gets them, and they answer alike', async () => {
  const expected = answers();
  for (const [object, name] of own) Reflect.deleteProperty(object, name);
  // Proves that the deletion worked; otherwise the built-in methods would be compared with
  // themselves.
  expect(answers).toThrow();
  completeBrowser();
  expect(answers()).toEqual(expected);
  const signal = AbortSignal.timeout(5);
  await vi.waitFor(() => expect(signal.reason.name).toBe('TimeoutError'));
});
