/*
 * Checks on the real cache folder that a kept thing is made once, and that asking for it again
 * saves it from being dropped.
 */
import { existsSync, rmSync, utimesSync } from 'node:fs';
import { afterAll, expect, test, vi } from 'vitest';
import { forgetOld, kept, keptFile } from './kept';

const folder = `test-${process.pid}`;
afterAll(() => rmSync(`out/cache/${folder}`, { recursive: true }));

test('a thing is made once, and forgotten a week after it was last asked for', async () => {
  const make = vi.fn(async () => Buffer.from('made'));
  const ask = (name: string) => kept(`${folder}/${name}`, make);
  expect([await ask('used'), await ask('used'), await ask('unused')].map(String)).toEqual(['made', 'made', 'made']);
  expect(make).toHaveBeenCalledTimes(2);
  const files = await Promise.all(['used', 'unused'].map((name) => keptFile(`${folder}/${name}`, make)));
  // Dates both files to 1970, far beyond a week; asking for one then renews its time, which alone
  // spares it.
  for (const file of files) utimesSync(file, 0, 0);
  await ask('used');
  forgetOld();
  expect(files.map((file) => existsSync(file))).toEqual([true, false]);
});
