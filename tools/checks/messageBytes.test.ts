/*
 * Builds schemas of three features, whose messages differ in name and id, and compares what
 * takenBytes tells of them.
 */
import { expect, test } from 'vitest';
import { schema } from '../../protocol/build';
import { takenBytes } from './messageBytes';

const file = (name: string, id: string) =>
  [`${name}.proto`, `syntax = "proto3"; message ${name} { option (cmd) = ${id}; }`] as const;

test.each([
  [
    'the byte of another feature',
    '0x022E002A',
    ['protocol: Mail.proto and Gift.proto use the byte 0x2e; 0x00 is free'],
  ],
  ['a byte of its own', '0x0230001A', []],
  ['a byte that several have always shared', '0x0202001A', []],
])('%s', (_, id, told) => {
  // Mail holds 0x2e and Soul 0x02, so the id of Gift alone decides the outcome.
  expect(takenBytes(schema([file('Mail', '0x022E001A'), file('Soul', '0x0202002A'), file('Gift', id)]))).toEqual(told);
});
