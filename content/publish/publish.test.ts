/*
 * Runs `publish` on a small build in a temporary folder, new for each test, and looks at what it
 * leaves on disk. `make` plays the build steps, the first folder of its path being the step;
 * `read` goes back from a logical name through the manifest to the content. So the tests hold
 * whether a file lies alone or in a pack.
 */
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { VERSIONS } from '../../client/core/res/versions';
import type { Stored } from '../../client/engine/loading/loader';
import { publish } from './publish';

let built = '';
beforeEach(() => {
  built = mkdtempSync(join(tmpdir(), 'publish-'));
});
afterEach(() => rmSync(built, { recursive: true }));

function make(file: string, content: string): void {
  mkdirSync(dirname(join(built, file)), { recursive: true });
  writeFileSync(join(built, file), content);
}
const published = (name: string) => join(built, 'published', name);
const manifest = () => JSON.parse(readFileSync(published(VERSIONS), 'utf8')) as Record<string, Stored>;

/** As the client's loader does it. */
function read(logical: string): string {
  const stored = manifest()[logical]!;
  if (typeof stored === 'string') return readFileSync(published(stored), 'utf8');
  const [pack, from, length] = stored;
  // Cut as bytes, and only then turned into text, since the manifest counts bytes: the item table
  // here has 9 characters but 11 bytes.
  return readFileSync(published(pack))
    .subarray(from, from + length)
    .toString();
}

test('every file is found under its logical name, alone or in a pack', () => {
  make('tables/cfg/item-new.json', '{"1":"剑"}');
  make('tables/cfg/function.json', '[2]');
  make('art/res/map/1a.png', 'a map');
  publish(built);
  expect([read('cfg/item-new.json'), read('cfg/function.json')]).toEqual(['{"1":"剑"}', '[2]']);
  expect(manifest()['res/map/1a.png']).toMatch(/^assets\/res\/map\/1a-[0-9a-f]{10}\.png$/);
  expect(read('res/map/1a.png')).toBe('a map');
});

test('a change gets another name, and pages that are open keep the file of the last time', () => {
  const versions = ['one', 'two', 'three'].map((content) => {
    // Publishing links files instead of copying them. Writing over the old picture would change
    // its published version too, so it is removed first.
    rmSync(join(built, 'art'), { recursive: true, force: true });
    make('art/res/map/2b.png', content);
    publish(built);
    return manifest()['res/map/2b.png'] as string;
  });
  // The third run keeps what its own manifest and the one before it name, so only the first
  // version goes.
  expect(versions.map((name) => existsSync(published(name)))).toEqual([false, true, true]);
  expect(readFileSync(published(versions[1]!), 'utf8')).toBe('two');
});
