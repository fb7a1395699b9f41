/** Keeps what was drawn, so that a build draws only what changed. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const FOLDER = 'out/cache/art';
const used = new Set<string>();

const digest = (parts: readonly string[]) => {
  const hash = createHash('sha256');
  for (const part of parts) hash.update(part).update('\0');
  return hash.digest('hex').slice(0, 32);
};

/** A change to the way from drawing to file makes everything stale. */
const way = digest(
  ['draw/raster', 'atlas/pixels', 'atlas/page', 'atlas/pack', 'atlas/single'].map((file) =>
    readFileSync(`content/${file}.ts`, 'utf8'),
  ),
);

export const hashOf = (...parts: readonly string[]) => digest([way, ...parts]);

/** The result of `make` for this key, from the last build if it was made then. */
export async function remembered(key: string, make: () => Promise<Buffer>): Promise<Buffer> {
  const file = join(FOLDER, key);
  used.add(key);
  if (existsSync(file)) return readFileSync(file);
  const content = await make();
  mkdirSync(FOLDER, { recursive: true });
  // Written beside it first: a build that is stopped here leaves no half file behind.
  writeFileSync(`${file}.${process.pid}`, content);
  renameSync(`${file}.${process.pid}`, file);
  return content;
}

/** Drops what this build did not ask for. */
export function forgetUnused(): void {
  if (!existsSync(FOLDER)) return;
  for (const name of readdirSync(FOLDER)) if (!used.has(name)) rmSync(join(FOLDER, name), { force: true });
}
