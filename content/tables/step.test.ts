/*
 * Runs the table step once into a temporary folder and compares the result with what the client
 * loads, with what the modules export and with the rows of the tables. The folder is filled before
 * the first test and removed after the last. The tests only read from it, so their order does not
 * matter.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { tableFiles } from '../../client/app/loading/loadList';
import { Res } from '../../client/core/res/Res';
import { tables } from './all';
import { tableStep } from './step';

describe('the configuration files', () => {
  let folder: string;
  const read = (file: string) => JSON.parse(readFileSync(join(folder, file), 'utf8'));

  beforeAll(async () => {
    folder = mkdtempSync(join(tmpdir(), 'tables-'));
    await tableStep.run(folder);
  });
  afterAll(() => rmSync(folder, { recursive: true }));

  it('are those that the game loads, and no others', () => {
    // Both sides are sorted before they are compared, since a folder listing and the client's
    // lists need not agree in order. Files outside `cfg/` are left out.
    const loaded = [...tableFiles(), ...Object.values(Res.TXT)].filter((file) => file.startsWith('cfg/'));
    const written = readdirSync(join(folder, 'cfg')).map((name) => `cfg/${name}`);
    expect(written.sort()).toEqual(loaded.sort());
  });

  it('take the rows of every module', () => {
    // Eager import yields the exports themselves, so a table missing from `tables` is found by
    // identity. Any exported object with both `file` and `rows` counts as a table.
    const modules = import.meta.glob<Record<string, unknown>>(['./**/*.ts', '!./**/*.test.ts'], { eager: true });
    const written = new Set<unknown>(tables);
    const forgotten = Object.values(modules)
      .flatMap((module) => Object.values(module))
      .filter((value) => value instanceof Object && 'file' in value && 'rows' in value && !written.has(value));
    expect(forgotten).toEqual([]);
  });

  it('hold every row under its key, or in order', () => {
    for (const table of tables) {
      const content = read(table.file);
      // For a list `Object.keys` gives the indexes, so one check serves both kinds of file.
      expect(Object.keys(content), table.file).toHaveLength(table.rows.length);
    }
    expect(read('cfg/item-new.json')['1002']).toMatchObject({ id: 1002, name: '高级召唤令' });
    expect(read('cfg/function.json')[0]).toMatchObject({ id: 10001, modular: 1 });
  });
});
