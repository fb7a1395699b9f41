/*
 * Guards `Result` against two names sharing one code.
 */
import { expect, test } from 'vitest';
import { Result } from './result';

test('every refusal has a code of its own, by which its text is found', () => {
  const codes = Object.values(Result);
  // Only repeats stay: 1, 2, 1 gives [1].
  expect(codes.filter((code, at) => codes.indexOf(code) !== at)).toEqual([]);
});
