/** Keeps what builds made, so that the next one makes only what changed. */
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { dirname, join } from 'node:path';

export const CACHE = 'out/cache';
const WEEK = 7 * 24 * 3600 * 1000;

/** A short name that only the same texts give. */
export function nameOf(...texts: readonly string[]): string {
  const hash = createHash('sha256');
  for (const text of texts) hash.update(text).update('\0');
  return hash.digest('hex').slice(0, 32);
}

/** The same of what stands in files: things made in another way need another name. */
export const nameOfFiles = (...files: readonly string[]): string =>
  nameOf(...files.map((file) => readFileSync(file, 'utf8')));

/** Where the thing of this name lies; `make` is asked for it when it does not. */
export async function keptFile(name: string, make: () => Promise<Uint8Array>): Promise<string> {
  const file = join(CACHE, name);
  if (existsSync(file)) {
    utimesSync(file, new Date(), new Date());
    return file;
  }
  const content = await make();
  mkdirSync(dirname(file), { recursive: true });
  // Written beside it first: others may ask for it meanwhile, and must never read half of it.
  writeFileSync(`${file}.${process.pid}`, content);
  renameSync(`${file}.${process.pid}`, file);
  return file;
}

export const kept = async (name: string, make: () => Promise<Uint8Array>): Promise<Buffer> =>
  readFileSync(await keptFile(name, make));

/** Drops what no build has asked for in a week. */
export function forgetOld(): void {
  if (!existsSync(CACHE)) return;
  for (const entry of readdirSync(CACHE, { recursive: true, withFileTypes: true })) {
    const file = join(entry.parentPath, entry.name);
    const last = statSync(file, { throwIfNoEntry: false })?.mtimeMs;
    if (entry.isFile() && last !== undefined && Date.now() - last > WEEK) rmSync(file, { force: true });
  }
}
