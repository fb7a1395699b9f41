/*
 * Checks Work against a real Store in a temporary folder: which edits count as changes, how single
 * rows share one copy with the whole document, and whether saved text is found again by a fresh
 * Work and a reopened store. Each test seeds the store, edits the copies a Work hands out, and
 * calls takeChanges before save, since save writes only what takeChanges has collected. The
 * `store` variable is made anew for each test, and textOnDisk swaps it too, so a Work made before
 * that call still holds the closed store.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { Snapshot } from './snapshot';
import { Store } from './store';
import { Work } from './work';

interface Sample {
  padding: string;
  /**
   * The types are loose so that the cases below can put a record where the list was, or add
   * `extra`.
   */
  heroes: { level: number | null; equips: number[] | object; extra?: number }[];
  kinds: Record<string, number>;
}

let folder: string;
let store: Store;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'work-'));
  store = new Store(join(folder, 'game.db'));
});
afterEach(() => {
  store.close();
  rmSync(folder, { recursive: true });
});

/** What another server would find, whatever this one remembers. */
function textOnDisk(): string {
  store.close();
  store = new Store(join(folder, 'game.db'));
  return store.read('doc')!.text;
}

/** Long enough for only its differences to be saved. */
const sample = (): Sample => ({
  padding: 'x'.repeat(20_000),
  heroes: [{ level: 1, equips: [] }],
  kinds: { a: 1, b: 1 },
});

// The flag tells whether the JSON text differs. An `extra` of undefined leaves no text and so is
// no change, while NaN is written as null where 1 stood, and reordered fields give another text.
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
  store.write(new Map([['doc', Snapshot.of(JSON.stringify(sample()))]]));
  // A new Work has no copies of its own, so this shows only what has reached the store.
  const textNow = () => JSON.stringify(new Work(store).find('doc'));
  const work = new Work(store);
  const doc = work.find<Sample>('doc')!;
  change(doc);
  expect(work.takeChanges()).toHaveLength(isChange ? 1 : 0);
  expect(textNow()).toBe(JSON.stringify(sample()));
  work.save();
  expect(textNow()).toBe(JSON.stringify(doc));
  // A strict comparison also tells a missing field from one that is undefined, so the stored value
  // must be what its text would parse to.
  expect(new Work(store).view('doc')).toStrictEqual(JSON.parse(textNow()));
  expect(textOnDisk()).toBe(JSON.stringify(doc));
});

it('gives single rows, which stay part of the whole when that is asked for too', () => {
  store.write(
    new Map([['doc', Snapshot.of(JSON.stringify({ ...sample(), heroes: [1, 2, 3].map((level) => ({ level })) }))]]),
  );
  const work = new Work(store);
  const second = work.findRow<{ level: number }>('doc', 'heroes', 1);
  second.level = 20;
  // The row belongs to the copy that the work holds, so an edit through either is seen in both.
  expect(work.view<Sample>('doc')!.heroes[1]).toBe(second);
  // Asking for the whole now must make the other rows changeable without replacing `second`, whose
  // level still goes from 20 to 21 below.
  const doc = work.find<Sample>('doc')!;
  doc.heroes[2]!.level = 30;
  doc.kinds.a = 5;
  expect(work.findRow('doc', 'heroes', 2)).toBe(doc.heroes[2]);
  second.level++;
  work.takeChanges();
  // The first look cleared the touched keys; findRow must mark the document again, or this 10
  // would be missed.
  work.findRow<{ level: number }>('doc', 'heroes', 0).level = 10;
  work.takeChanges();
  work.save();
  expect(JSON.parse(textOnDisk())).toMatchObject({
    heroes: [{ level: 10 }, { level: 21 }, { level: 30 }],
    kinds: { a: 5 },
  });
});

it('finds a long document again after any number of changes, on disk too', () => {
  store.write(new Map([['doc', Snapshot.of(JSON.stringify(sample()))]]));
  const change = (doc: Sample, round: number) => {
    const { heroes, kinds } = doc;
    // The first rule that fits wins, so round 35 removes a row and adds no kind. In round 3 there
    // are three rows, and 3 % 3 picks row 0.
    if (round % 7 === 0) heroes.splice(round % heroes.length, 1);
    else if (round % 5 === 0) kinds[`kind${round}`] = round;
    else if (round % 3 === 0) heroes[round % heroes.length]!.level = round;
    else heroes.push({ level: null, equips: Array.from({ length: round }, () => round) });
    if (round % 50 === 0) Object.assign(doc, sample());
    // The document stays without its padding until round 150 puts the sample back.
    if (round === 120) doc.padding = '';
  };
  for (let round = 1; round <= 200; round++) {
    const work = new Work(store);
    const doc = work.find<Sample>('doc')!;
    change(doc, round);
    work.takeChanges();
    work.save();
    if (round % 9 === 0) expect(textOnDisk()).toBe(JSON.stringify(doc));
  }
});

it('finds what changed long ago, and what changes all the time', () => {
  const text = (count: number) => new Map([['doc', Snapshot.of(`[${count}]`)]]);
  store.write(new Map([['rare', Snapshot.of('["early"]')]]));
  // The second pass counts from 1 again on the reopened store, so `rare` lies behind 4000 writes
  // at the first check and 16,000 at the second.
  for (const last of [4000, 12_000]) {
    for (let count = 1; count <= last; count++) store.write(text(count));
    expect(textOnDisk()).toBe(`[${last}]`);
    expect(store.read('rare')!.text).toBe('["early"]');
  }
});
