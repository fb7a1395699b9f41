/** Keeps finished skeletons, so that a build draws only those that changed. */
import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const FOLDER = 'out/cache/skeletons';
const WEEK = 7 * 24 * 3600 * 1000;

/** Other ways to cut, write and pack give other files. */
const way = createHash('sha256');
for (const name of readdirSync('content/skeleton').sort()) way.update(readFileSync(join('content/skeleton', name)));
way.update(readFileSync('content/draw/raster.ts'));
const WAY = way.digest('hex');

export interface SkeletonFiles {
  data: string;
  picture: Buffer;
}

export async function kept(source: string, make: () => Promise<SkeletonFiles>): Promise<SkeletonFiles> {
  const key = createHash('sha256').update(WAY).update(source).digest('hex').slice(0, 32);
  const [data, picture] = [join(FOLDER, `${key}.json`), join(FOLDER, `${key}.webp`)];
  try {
    // The picture is written last: where it is, the data is too.
    const known = { picture: readFileSync(picture), data: readFileSync(data, 'utf8') };
    utimesSync(picture, new Date(), new Date());
    utimesSync(data, new Date(), new Date());
    return known;
  } catch {
    const made = await make();
    mkdirSync(FOLDER, { recursive: true });
    for (const [file, content] of [
      [data, made.data],
      [picture, made.picture],
    ] as const) {
      writeFileSync(`${file}.${process.pid}`, content);
      renameSync(`${file}.${process.pid}`, file);
    }
    return made;
  }
}

/** Drops what no build has asked for in a week. */
export function forgetOld(): void {
  mkdirSync(FOLDER, { recursive: true });
  for (const name of readdirSync(FOLDER)) {
    const file = join(FOLDER, name);
    const age = Date.now() - (statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? Date.now());
    if (age > WEEK) rmSync(file, { force: true });
  }
}
