import { expect, test } from 'vitest';
import { Result, ServerResult } from './result';

test('every refusal has a code of its own, by which its text is found', () => {
  const codes = [...Object.values(Result), ...Object.values(ServerResult)];
  expect(codes.filter((code, at) => codes.indexOf(code) !== at)).toEqual([]);
});
