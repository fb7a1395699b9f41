/*
 * Feeds the generator a sound file beside a broken one and checks that the error names the broken
 * file and the cause.
 */
import { expect, test } from 'vitest';
import { generate, schema } from './build';

const HEAD = 'syntax = "proto3"; ';
const SOUND = 'message Mail { option (cmd) = 0x02000001; int32 id = 1; }';

test.each([
  ['a missing sign', 'message Gift { int32 id 1; }', /line 1/],
  ['a record that nobody describes', 'message Gift { Goods goods = 1; }', /Goods/],
  ['a kind that the codec lacks', 'message Gift { float share = 1; }', /float/],
  ['a name that is taken', 'message Mail {}', /Mail/],
  ['an id that is taken', 'message Gift { option (cmd) = 0x02000001; }', /Mail: 0x02000011 is free/],
])('%s is told with its file', (_, text, what) => {
  // Some mistakes surface in schema, others only in generate, so both run inside the function that
  // expect calls.
  const build = () =>
    generate(
      schema([
        ['mail.proto', HEAD + SOUND],
        ['gift.proto', HEAD + text],
      ]),
    );
  expect(build).toThrow(/^protocol\/gift\.proto: /);
  expect(build).toThrow(what);
});
