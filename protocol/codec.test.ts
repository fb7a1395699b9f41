/*
 * Holds the codec against protobufjs: random messages of each type in the schema must give the
 * same bytes in both and decode to what went in. The types come from the .proto files and their
 * classes from messages.ts, matched by name, so the two must be in step. The other tests cover
 * command ids and replies, unknown fields, deep nesting and broken bytes.
 */
import type protobuf from 'protobufjs';
import { describe, expect, it } from 'vitest';
import { schema } from './build';
import { define, Message, type MessageClass } from './codec';
import * as messages from './messages';
import { ChatSendRequest, Command, PackageRequest, PackageResponse } from './messages';
import { WireError } from './wire';

const classes = new Map(Object.entries(messages)) as Map<string, unknown>;
const classOf = (type: protobuf.Type) => classes.get(type.name) as MessageClass;

/** Random numbers that come again with the same seed. */
function random(seed: number): (below: number) => number {
  let state = seed;
  return (below) => {
    // The shift by 0 keeps the state an unsigned 32-bit number, so the fraction below stays under
    // 1 and the result runs from 0 to below - 1.
    state = (Math.imul(state, 1103515245) + 12345) >>> 0;
    return Math.floor((state / 2 ** 32) * below);
  };
}

/**
 * Values at the edges of the encoding: 127 still fits one byte, 128 needs two. The int64 samples
 * stay within the safe integers, as the codec hands them over as plain numbers.
 */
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
    // Beyond depth 3 lists stay empty and records absent, which ends types that contain
    // themselves.
    if (field.repeated) return [field.name, Array.from({ length: depth > 3 ? 0 : below(4) }, () => value(field))];
    if (field.getOption('proto3_optional') && !field.resolvedType && below(4) === 0) return [field.name, undefined];
    // ResultInfo is never left out, because its class starts with an empty one and would not read
    // back as null.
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
  it('knows ids and replies of requests', () => {
    const { HeroInfoRequest, HeroInfoResponse, HeartbeatRequest, AuthenticationRequest } = messages;
    expect(HeroInfoRequest.reply).toBe(HeroInfoResponse);
    expect(new HeroInfoResponse().proto).toBe(0x0202003b);
    expect([HeartbeatRequest.reply.proto, AuthenticationRequest.reply.proto]).toEqual([0x80001, 0x8002]);
    // A reply has the id of its request plus 1, as 0x0202003b follows 0x0202003a. A reply without
    // a request gives NaN and fails.
    for (const [name, id] of Object.entries(Command))
      if (name.endsWith('Response'))
        expect(id, name).toBe(Command[name.replace(/Response$/, 'Request') as 'ItemUseRequest'] + 1);
  });

  it('passes over fields of a newer schema', () => {
    // Field 127 in the wire types 0, 2, 5 and 1, each with its content. Were one passed over by a
    // wrong length, the type after them would not read as 7.
    const newer = [
      0xf8, 0x07, 0x05, 0xfa, 0x07, 0x02, 1, 2, 0xfd, 0x07, 1, 2, 3, 4, 0xf9, 0x07, 1, 2, 3, 4, 5, 6, 7, 8,
    ];
    expect(PackageRequest.decode(new Uint8Array([...newer, 0x08, 7])).type).toBe(7);
  });

  it('refuses records that lie in each other without end', () => {
    class Doll extends Message {
      inner: Doll | null = null;
    }
    // The row says: no command id, then field 1 whose kind is the class at place 0, Doll itself.
    define({ Doll }, '0 1:0');
    const nest = (depth: number): Doll => Doll.of({ inner: depth > 0 ? nest(depth - 1) : null });
    expect(Doll.decode(Doll.encode(nest(20)))).toEqual(nest(20));
    // Writing has no limit of depth; read throws once it gets to depth 33.
    expect(() => Doll.decode(Doll.encode(nest(40)))).toThrow(WireError);
  });

  // In the neighbour case the record claims two bytes, but its number ends in the third, so read
  // finds itself past the end.
  it.each([
    ['a cut number', PackageRequest, [0x08, 0x80]],
    ['an endless number', PackageRequest, [0x08, ...Array(11).fill(0x80), 1]],
    ['a text longer than the message', ChatSendRequest, [0x12, 0x05, 0x41]],
    ['a length that wraps around', ChatSendRequest, [0x12, 0xff, 0xff, 0xff, 0xff, 0x0f, 0x41]],
    ['a record that runs into its neighbour', PackageResponse, [0x12, 0x02, 0x08, 0x80, 0x01]],
    ['a number where a text belongs', ChatSendRequest, [0x10, 0x01]],
    ['an unknown kind of field', PackageRequest, [0xff, 0x07]],
    ['more than a frame may hold', PackageRequest, new Uint8Array((8 << 20) + 1)],
  ])('refuses %s', (_name, type, bytes) => {
    expect(() => (type as MessageClass).decode(new Uint8Array(bytes))).toThrow(WireError);
  });
});
