import type protobuf from 'protobufjs';
import { describe, expect, it } from 'vitest';
import { schema } from './build';
import type { MessageClass } from './codec';
import * as messages from './messages';

const classOf = (type: protobuf.Type) =>
  messages[type.name as keyof typeof messages] as unknown as MessageClass<object>;

/** Random numbers that come again with the same seed. */
function random(seed: number): (below: number) => number {
  let state = seed;
  return (below) => {
    state = (Math.imul(state, 1103515245) + 12345) >>> 0;
    return Math.floor((state / 2 ** 32) * below);
  };
}

const samples: Record<string, readonly unknown[]> = {
  int32: [0, 1, -1, 127, 128, 300, 2 ** 31 - 1, -(2 ** 31)],
  int64: [0, 1, -1, 127, 2 ** 28, 2 ** 31, 2 ** 32 + 5, -(2 ** 40), Number.MAX_SAFE_INTEGER, Number.MIN_SAFE_INTEGER],
  bool: [false, true],
  double: [0, 0.1, -1e300, 5],
  string: ['', 'h12', '武将', 'a💎', '\ufeff短', 'x'.repeat(23), 'y'.repeat(200), '长'.repeat(9000)],
  bytes: [new Uint8Array(), new Uint8Array([0, 255, 7]), new Uint8Array(300)],
};

function make(type: protobuf.Type, below: (n: number) => number, depth = 0): object {
  const value = (field: protobuf.Field) =>
    field.resolvedType
      ? make(field.resolvedType as protobuf.Type, below, depth + 1)
      : samples[field.type]![below(samples[field.type]!.length)];
  const entries = type.fieldsArray.map((field) => {
    if (field.repeated) return [field.name, Array.from({ length: depth > 3 ? 0 : below(4) }, () => value(field))];
    const absent = field.resolvedType && (depth > 3 || below(4) === 0) && field.resolvedType.name !== 'ResultInfo';
    return [field.name, absent ? null : value(field)];
  });
  return Object.fromEntries(entries);
}

describe('the codec', () => {
  it('writes the bytes that protobufjs writes, and reads them back', () => {
    const below = random(7);
    for (const type of schema())
      for (let round = 0; round < 8; round++) {
        const message = make(type, below);
        const bytes = classOf(type).encode(message);
        expect(Buffer.from(bytes).equals(type.encode(type.fromObject(message)).finish()), type.name).toBe(true);
        expect({ ...classOf(type).decode(bytes) }).toEqual(message);
      }
  });
});
