/*
 * Runs `buildSteps` on real files in a new temporary folder, so hashing, stamps and deletion all
 * take part. Before each test `a.txt` and `b.txt` are written, and `build` turns the names it gets
 * into steps that each read one of them. Calling `build` again within a test stands for the next
 * build, since the stamps under `out()` outlast the call.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { buildSteps } from './build';
import type { Step } from './step';

let folder = '';
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'build-'));
  writeFileSync(join(folder, 'a.txt'), '1');
  writeFileSync(join(folder, 'b.txt'), '1');
});
afterEach(() => rmSync(folder, { recursive: true }));

const out = () => join(folder, 'out');
const made = (name: string) => join(out(), name);

/** Writes a file that is named after the content of its input. */
const copy = (name: string): Step => ({
  name,
  inputs: [join(folder, `${name}.txt`)],
  async run(into) {
    const content = readFileSync(join(folder, `${name}.txt`), 'utf8');
    if (content === 'broken') throw new Error('It is broken');
    writeFileSync(join(into, content), '');
  },
});
/**
 * The list of names stays empty, so staleness alone decides what runs. A name left out here is a
 * step that no longer exists, which is why `build('a')` makes the folder of b vanish.
 */
const build = (...names: string[]) => buildSteps(names.map(copy), [], out());

test('only what changed is built again, and nothing of before is left', async () => {
  expect(await build('a', 'b')).toEqual(['a', 'b']);
  expect(await build('a', 'b')).toEqual([]);
  writeFileSync(join(folder, 'a.txt'), '2');
  expect(await build('a', 'b')).toEqual(['a']);
  expect([existsSync(made('a/1')), existsSync(made('a/2'))]).toEqual([false, true]);
  await build('a');
  expect(existsSync(made('b'))).toBe(false);
});

test('a fault is named with its step, which is built again next time, while the others are done', async () => {
  const told = vi.spyOn(console, 'error').mockReturnValue();
  writeFileSync(join(folder, 'a.txt'), 'broken');
  await expect(build('a', 'b')).rejects.toThrow('Not built: a.');
  expect(told.mock.calls).toEqual([['a:', new Error('It is broken')]]);
  told.mockRestore();
  // The failed run left no stamp for a, so it is stale whatever its input says now; b ended well
  // beside it and is skipped.
  writeFileSync(join(folder, 'a.txt'), '1');
  expect(await build('a', 'b')).toEqual(['a']);
});
