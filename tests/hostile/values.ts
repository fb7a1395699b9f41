/** Values for the fields of a request, made from the schema: those that may be accepted, and those that must not be. */

import { type Field, KINDS } from '../../protocol/codec';

export type Fields = Record<string, unknown>;

/** A request with one field spoiled. */
export interface Spoiled {
  /** The field, with the records around it: `format.FU`. */
  path: string;
  how: string;
  fields: Fields;
}

const COUNT = /^(num|number|itemNum|times)$/;
const NUMBERS = { negative: -2, least: -(2 ** 31), unknown: 987_654, huge: 2 ** 31 - 1 };
const TEXTS = {
  unknown: 'nobody',
  negative: '-2',
  inherited: 'constructor',
  proto: '__proto__',
  huge: 'x'.repeat(5000),
};

function hostile({ kind, name }: Field, foreign: Fields): Fields {
  if (kind === KINDS.b) return {};
  if (kind === KINDS.t) return { ...TEXTS, ...foreign, empty: '' };
  return COUNT.test(name) ? { ...NUMBERS, zero: 0 } : NUMBERS;
}

/** Each field in turn gets each hostile value, while the others keep their sound ones. `foreign` are codes of others. */
export function* spoil(schema: readonly Field[], sound: Fields, foreign: Fields): Generator<Spoiled> {
  // A yes and a no take different roads through a rule.
  const flipped = schema.filter(({ kind }) => kind === KINDS.b).map(({ name }) => ({ ...sound, [name]: !sound[name] }));
  for (const fields of [sound, ...flipped]) yield* spoilEach(schema, fields, foreign);
}

function* spoilEach(schema: readonly Field[], sound: Fields, foreign: Fields): Generator<Spoiled> {
  for (const field of schema) {
    const { name, record, repeated } = field;
    const put = (how: string, value: unknown, path = name) => ({ path, how, fields: { ...sound, [name]: value } });
    const [first, ...rest] = [sound[name] ?? []].flat();
    const placed = (value: unknown) => (repeated ? [value, ...rest] : value);
    if (record) {
      yield put('absent', undefined);
      for (const { path, how, fields } of spoil(record.fields, (first ?? {}) as Fields, foreign))
        yield put(how, placed(fields), `${name}.${path}`);
    } else for (const [how, value] of Object.entries(hostile(field, foreign))) yield put(how, placed(value));
    if (repeated && first !== undefined) {
      yield put('repeated', Array(Math.max(2, rest.length + 1)).fill(first));
      yield put('endless', Array(100).fill(first));
    }
  }
}

/** The numbers and codes that replies have told, as a player would have them at hand. */
export class Heard {
  /** By the feature's byte of the command id; the newest last. */
  private readonly values = new Map<number, Set<number | string>>();

  note(proto: number, value: unknown, name = ''): void {
    if (Array.isArray(value)) for (const entry of value.slice(0, 12).reverse()) this.note(proto, entry, name);
    else if (value instanceof Object)
      for (const [inner, entry] of Object.entries(value)) this.note(proto, entry, inner);
    else if (value && /id|code|type|floor|stage|box|index|rank|group|level|day/i.test(name)) {
      const values = this.values.get(proto >> 16) ?? new Set();
      values.delete(value as number | string);
      this.values.set(proto >> 16, values.add(value as number | string));
    }
  }

  /** What a field might take, the likeliest first. `codes` are those that the player has anyway. */
  guesses(proto: number, field: Field, codes: readonly string[]): unknown[] {
    const told = [...(this.values.get(proto >> 16) ?? [])].reverse();
    if (field.record) return [{}];
    if (field.kind === KINDS.b) return [true, false];
    if (COUNT.test(field.name)) return [1, 10];
    if (field.name === 'battletype') return [1];
    const values =
      field.kind === KINDS.t
        ? [...(field.name === 'battleCode' ? [''] : codes), ...told.filter((value) => typeof value === 'string')]
        : [1, 2, 0, 3, 4, 101, ...told.filter((value) => typeof value === 'number')];
    return [...new Set<unknown>(values)].map((value) => (field.repeated ? [value] : value));
  }
}

/** Every choice of one value for each field; those of the first values come first. */
export function* choices(guesses: readonly [name: string, values: readonly unknown[]][]): Generator<Fields> {
  function* adding([next, ...others]: typeof guesses, sum: number): Generator<Fields> {
    if (!next) {
      if (sum === 0) yield {};
      return;
    }
    const [name, values] = next;
    for (let at = others.length > 0 ? 0 : sum; at <= sum && at < values.length; at++)
      for (const rest of adding(others, sum - at)) yield { [name]: values[at], ...rest };
  }
  const most = guesses.reduce((sum, [, values]) => sum + values.length - 1, 0);
  for (let sum = 0; sum <= most; sum++) yield* adding(guesses, sum);
}
