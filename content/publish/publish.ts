/** Puts what the build steps made into the form that browsers load. */
import { createHash } from 'node:crypto';
import { existsSync, linkSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { VERSIONS } from '../../client/core/res/versions';
import type { Stored } from '../../client/engine/loading/loader';
import { packs } from './packs';

const PUBLISHED = 'published';
/** Files below this folder never change: the server lets browsers keep them. */
const KEPT = 'assets';
const HOMES = 'fileconfig.json';

type Manifest = Record<string, Stored>;

function builtFiles(built: string): Map<string, string> {
  const files = new Map<string, string>();
  const steps = readdirSync(built, { withFileTypes: true }).filter(
    (entry) => entry.isDirectory() && entry.name !== PUBLISHED,
  );
  for (const { name: step } of steps)
    for (const entry of readdirSync(join(built, step), { recursive: true, withFileTypes: true })) {
      if (!entry.isFile()) continue;
      const file = join(entry.parentPath, entry.name);
      const logical = file.slice(join(built, step).length + 1);
      const other = files.get(logical);
      if (other) throw new Error(`Two steps make ${logical}: ${other} and ${file}`);
      files.set(logical, file);
    }
  return files;
}

/** "res/bg.jpg" becomes "assets/res/bg-0123456789.jpg". */
function storedName(logical: string, content: Buffer): string {
  const hash = createHash('sha256').update(content).digest('hex').slice(0, 10);
  return `${KEPT}/${logical.replace(/(\.\w+)?$/, `-${hash}$1`)}`;
}

/** Asks for the place of a file that is not there yet. */
function missing(root: string, stored: string): string | undefined {
  const place = join(root, stored);
  if (existsSync(place)) return undefined;
  mkdirSync(dirname(place), { recursive: true });
  return place;
}

/** Which atlas holds each picture, whichever step made them. */
function pictureHomes(files: ReadonlyMap<string, string>): string {
  const homes: Record<string, string> = {};
  for (const [logical, file] of files) {
    if (!logical.endsWith('.atlas')) continue;
    const { frames } = JSON.parse(readFileSync(file, 'utf8')) as { frames: object };
    for (const picture of Object.keys(frames)) homes[picture] = logical;
  }
  return JSON.stringify(homes);
}

const filesOf = (manifest: Manifest) =>
  new Set(Object.values(manifest).map((stored) => (typeof stored === 'string' ? stored : stored[0])));

/** Pages that are open now may still ask for the files of the last time; older ones go. */
function forgetOld(root: string, used: ReadonlySet<string>): void {
  for (const entry of readdirSync(join(root, KEPT), { recursive: true, withFileTypes: true })) {
    const file = join(entry.parentPath, entry.name);
    if (entry.isFile() && !used.has(file.slice(root.length + 1))) rmSync(file);
  }
}

/** The steps' folders lie in `built`; what browsers load goes beside them. */
export function publish(built = 'out/content'): void {
  const root = join(built, PUBLISHED);
  const files = builtFiles(built);
  const manifest: Manifest = {};
  mkdirSync(join(root, KEPT), { recursive: true });

  const put = (stored: string, content: Buffer) => {
    const place = missing(root, stored);
    if (place) writeFileSync(place, content);
    return stored;
  };

  const homes = Buffer.from(pictureHomes(files));
  manifest[HOMES] = put(storedName(HOMES, homes), homes);

  for (const { name, holds } of packs) {
    const packed = [...files].filter(([logical]) => !manifest[logical] && holds(logical));
    const contents = packed.map(([, file]) => readFileSync(file));
    const whole = Buffer.concat(contents);
    const stored = put(storedName(name, whole), whole);
    let from = 0;
    packed.forEach(([logical], i) => {
      const { length } = contents[i]!;
      manifest[logical] = [stored, from, length];
      from += length;
    });
  }

  for (const [logical, file] of files) {
    if (manifest[logical]) continue;
    const stored = (manifest[logical] = storedName(logical, readFileSync(file)));
    const place = missing(root, stored);
    // The same file under a second name: nothing is copied.
    if (place) linkSync(file, place);
  }

  const file = join(root, VERSIONS);
  const last = existsSync(file) ? (JSON.parse(readFileSync(file, 'utf8')) as Manifest) : {};
  writeFileSync(`${file}.new`, JSON.stringify(manifest));
  renameSync(`${file}.new`, file);
  forgetOld(root, new Set([...filesOf(manifest), ...filesOf(last)]));
}
