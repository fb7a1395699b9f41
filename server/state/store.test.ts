/*
 * Drives the store into a full disk by limiting the pages of a database in memory, then lifts the
 * limit and repeats the same save.
 */
import { expect, it } from 'vitest';
import { Snapshot } from './snapshot';
import { Store } from './store';

it('says so when the disk is full, keeps what it had, and saves again when there is room', () => {
  const store = new Store(':memory:');
  const database = Reflect.get(store, 'database') as { exec(sql: string): void };
  const documents = (all: object) => new Map(Object.entries(all).map(([key, text]) => [key, Snapshot.of(text)]));
  store.write(documents({ first: '[1]' }));
  database.exec('PRAGMA max_page_count = 4');
  const large = `["${'x'.repeat(100_000)}"]`;
  // Both documents go into one transaction, so the small one must fail along with the large.
  const save = () => store.write(documents({ first: '[2]', large }));
  expect(save).toThrow('The disk is full');
  expect([store.read('first')?.text, store.read('large')]).toEqual(['[1]', undefined]);
  database.exec('PRAGMA max_page_count = 1000');
  save();
  expect(store.read('large')?.text).toBe(large);
  store.close();
});
