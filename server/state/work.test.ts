import { expect, it } from 'vitest';
import { Store } from './store';
import { Work } from './work';

interface Sample {
  padding: string;
  heroes: { level: number | null; equips: number[] | object; extra?: number }[];
  kinds: Record<string, number>;
}

/** Long enough to be copied and compared without its text. */
const sample = (): Sample => ({
  padding: 'x'.repeat(20_000),
  heroes: [{ level: 1, equips: [] }],
  kinds: { a: 1, b: 1 },
});

it.each<[string, (doc: Sample) => unknown, boolean]>([
  ['nothing', () => {}, false],
  ['an equal value', (doc) => (doc.heroes = sample().heroes), false],
  ['a field without a value', (doc) => (doc.heroes[0]!.extra = undefined), false],
  ['a value deep inside', (doc) => (doc.heroes[0]!.level = null), true],
  ['one more field', (doc) => (doc.heroes[0]!.extra = 0), true],
  ['a field less', (doc) => delete doc.kinds.b, true],
  ['the order of fields', (doc) => (doc.kinds = { b: 1, a: 1 }), true],
  ['a number that has no text', (doc) => (doc.heroes[0]!.level = Number.NaN), true],
  ['a field that lost its value', (doc) => Object.assign(doc.kinds, { a: undefined }), true],
  ['a longer list', (doc) => (doc.heroes[0]!.equips as number[]).push(0), true],
  ['a record for a list', (doc) => (doc.heroes[0]!.equips = {}), true],
])('sees %s in a long document, and keeps it only if it is saved', (_, change, isChange) => {
  const store = new Store(':memory:');
  store.write([['doc', JSON.stringify(sample())]]);
  const textNow = () => JSON.stringify(new Work(store).find('doc'));
  const work = new Work(store);
  const doc = work.find<Sample>('doc')!;
  change(doc);
  expect(work.takeChanges()).toHaveLength(isChange ? 1 : 0);
  expect(textNow()).toBe(JSON.stringify(sample()));
  work.save();
  expect(textNow()).toBe(JSON.stringify(doc));
  expect(new Work(store).view('doc')).toStrictEqual(JSON.parse(store.read('doc')!));
  store.close();
});
