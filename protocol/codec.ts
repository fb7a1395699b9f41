/** Turns messages into bytes and back, driven by the table that protocol/build.ts makes of the schema. */
import { Reader, WireError, Writer } from './wire';

/** The letters of the table. A number in their place is a record: its place among the classes. */
export const KINDS = { i: 0, l: 1, b: 2, d: 3, t: 4, z: 5 } as const;
const RECORD = 6;
/** How deep records may lie in each other. */
const MAX_DEPTH = 32;

export interface Field {
  name: string;
  number: number;
  kind: number;
  record: Type | undefined;
  repeated: boolean;
  /** Its 0 travels too, since its default is to be absent. */
  optional: boolean;
}

interface Type {
  make: new () => object;
  fields: readonly Field[];
  byNumber: (Field | undefined)[];
}

type Values = Record<string, unknown>;

/** A message as it may be handed over: fields can be left out, records can be plain objects. */
export type Draft<T> = T extends Uint8Array
  ? T
  : T extends readonly (infer U)[]
    ? readonly Draft<U>[]
    : T extends object
      ? { [K in keyof T]?: Draft<T[K]> }
      : T;

export interface MessageClass<T = object> {
  new (): T;
  /** The command id; 0 for a record that only lies in messages. */
  readonly proto: number;
  encode(message: NoInfer<Draft<T>>): Uint8Array<ArrayBuffer>;
  decode(bytes: Uint8Array): NoInfer<T>;
}

/** The class of a request, which knows the class of its reply. */
export interface RequestClass<Request = object, Reply = object> extends MessageClass<Request> {
  readonly reply: MessageClass<Reply>;
}

const types = new Map<unknown, Type>();

const commands = new Map<number, MessageClass>();

/** The class whose messages travel under a command id. */
export const commandClass = (id: number): MessageClass | undefined => commands.get(id);

/** The fields of a message, as the schema has them. */
export const fieldsOf = (message: MessageClass): readonly Field[] => types.get(message)!.fields;

export class Message {
  static readonly proto: number = 0;

  /** A message with some of its fields. */
  static of<T extends object>(this: new () => T, fields: Draft<T>): T {
    return Object.assign(new this(), fields);
  }

  static encode<T>(this: new () => T, message: Draft<T>): Uint8Array<ArrayBuffer> {
    const writer = new Writer();
    write(types.get(this)!, message as Values, writer);
    return writer.finish();
  }

  static decode<T>(this: new () => T, bytes: Uint8Array): T {
    return read(types.get(this)!, new Reader(bytes), bytes.length, 0) as T;
  }
}

/** A message that travels on its own, under its command id. */
export class CommandMessage extends Message {
  declare readonly proto: number;
  /** The id that a reply came under. */
  declare cmd?: number;
}

function write(type: Type, message: Values, writer: Writer): void {
  for (const field of type.fields) {
    const value = message[field.name];
    if (field.repeated) writeList(field, value as unknown[] | undefined, writer);
    else if (!isDefault(field, value)) writeValue(field, value, writer);
  }
}

/** Defaults stay at home: the reader fills them in. */
function isDefault(field: Field, value: unknown): boolean {
  if (field.optional) return value === undefined || value === null;
  return !value || (field.kind === KINDS.z && (value as Uint8Array).length === 0);
}

function writeList(field: Field, values: unknown[] | undefined, writer: Writer): void {
  if (!values || values.length === 0) return;
  if (field.kind >= KINDS.t) {
    for (const value of values) writeValue(field, value, writer);
    return;
  }
  writer.int((field.number << 3) | 2);
  const start = writer.begin();
  for (const value of values as number[]) field.kind === KINDS.d ? writer.double(value) : writer.int(+value);
  writer.close(start);
}

function writeValue(field: Field, value: unknown, writer: Writer): void {
  const { kind } = field;
  writer.int((field.number << 3) | (kind < KINDS.d ? 0 : kind === KINDS.d ? 1 : 2));
  if (kind < KINDS.d) writer.int(+(value as number));
  else if (kind === KINDS.d) writer.double(value as number);
  else if (kind === KINDS.t) writer.string(value as string);
  else if (kind === KINDS.z) writer.raw(value as Uint8Array);
  else {
    const start = writer.begin();
    write(field.record!, value as Values, writer);
    writer.close(start);
  }
}

function read(type: Type, reader: Reader, end: number, depth: number): object {
  if (depth > MAX_DEPTH) throw new WireError('Records lie too deep in each other');
  const message = new type.make() as Values;
  const { byNumber } = type;
  while (reader.pos < end) {
    const tag = reader.int32();
    const field = byNumber[tag >>> 3];
    const wire = tag & 7;
    if (field === undefined) pass(reader, wire, end);
    else if (!field.repeated) message[field.name] = readValue(field, wire, reader, end, depth);
    else {
      const list = message[field.name] as unknown[];
      if (wire !== 2 || field.kind >= KINDS.t) list.push(readValue(field, wire, reader, end, depth));
      else {
        const last = reader.end(end);
        while (reader.pos < last) list.push(readValue(field, field.kind === KINDS.d ? 1 : 0, reader, last, depth));
      }
    }
  }
  if (reader.pos !== end) throw new WireError('A field is longer than its message');
  return message;
}

function readValue(field: Field, wire: number, reader: Reader, end: number, depth: number): unknown {
  const { kind } = field;
  if (wire !== (kind < KINDS.d ? 0 : kind === KINDS.d ? 1 : 2)) throw new WireError(`${field.name} has a wrong type`);
  switch (kind) {
    case KINDS.i:
      return reader.int32();
    case KINDS.l:
      return reader.int64();
    case KINDS.b:
      return reader.int64() !== 0;
    case KINDS.d:
      return reader.double();
    case KINDS.t:
      return reader.string(end);
    case KINDS.z:
      return reader.raw(end);
    default:
      return read(field.record!, reader, reader.end(end), depth + 1);
  }
}

/** Passes over a field of a newer schema. */
function pass(reader: Reader, wire: number, end: number): void {
  if (wire === 0) reader.int64();
  else if (wire === 1) reader.skip(8);
  else if (wire === 2) reader.pos = reader.end(end);
  else if (wire === 5) reader.skip(4);
  else throw new WireError(`There is no wire type ${wire}`);
}

/**
 * Makes the classes of the schema usable. One line of the table for each class: its command id, then number and kind of
 * each field in the order of the class, with "*" between them for a list and "?" for one that may be absent.
 */
export function define(classes: Record<string, new () => object>, table: string): void {
  const all = Object.values(classes).map((make): Type => ({ make, fields: [], byNumber: [] }));
  const rows = table.trim().split('\n');
  all.forEach((type, index) => {
    const [id, ...specs] = rows[index]!.split(' ');
    const names = Object.keys(new type.make());
    type.fields = specs.map((spec, place) => fieldOf(names[place]!, spec, all));
    for (const field of type.fields) type.byNumber[field.number] = field;
    types.set(type.make, type);
    const proto = Number.parseInt(id!, 16);
    if (proto === 0) return;
    commands.set(proto, type.make as MessageClass);
    for (const owner of [type.make, type.make.prototype]) Object.defineProperty(owner, 'proto', { value: proto });
  });
  for (const [name, make] of Object.entries(classes)) {
    const reply = name.endsWith('Request') && classes[name.replace(/Request$/, 'Response')];
    if (reply) Object.defineProperty(make, 'reply', { value: reply });
  }
}

function fieldOf(name: string, spec: string, all: readonly Type[]): Field {
  const [, number, mark, kind] = /^(\d+)([:*?])(\w+)$/.exec(spec)!;
  const record = all[Number(kind)];
  return {
    name,
    number: Number(number),
    kind: record ? RECORD : KINDS[kind as keyof typeof KINDS],
    record,
    repeated: mark === '*',
    optional: mark === '?',
  };
}

/** The command ids of classes by their names. */
export function commandIds<T extends Record<string, { proto: number }>>(
  classes: T,
): { readonly [K in keyof T]: number } {
  return Object.fromEntries(Object.entries(classes).map(([name, { proto }]) => [name, proto])) as never;
}
