/*
 * Cuts two small fonts for the loading page out of the game's own, so that they hold no more
 * characters than that page may show. The characters are gathered first, and their hash names a
 * cache folder; when that folder is there, it is returned and no font is cut. New fonts go to a
 * draft folder of this process, which gets its final name only when both are written.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import subsetFont from 'subset-font';
import { login } from '../../client/core/text/login';
import { fontFiles } from '../../content/draw/fonts';

const LOADING = 'client/app/loading';

/** What the page says before the game's fonts have come. */
function letters(): string {
  const files = ['client/index.html', ...readdirSync(LOADING).map((name) => `${LOADING}/${name}`)];
  const texts = files.map((file) => readFileSync(file, 'utf8')).join('') + login.TEXT_LOADING_TEXT;
  // Spreading the set leaves each character once. Sorting makes the hash independent of the order
  // in which the files were read, and the filter drops line breaks and other control characters.
  return [...new Set(texts)]
    .filter((letter) => letter >= ' ')
    .sort()
    .join('');
}

/** Makes "text.woff2" and "title.woff2" with these letters only, and tells their folder. */
export async function splashFonts(): Promise<string> {
  const text = letters();
  const title = /<h1>(.+)<\/h1>/.exec(readFileSync('client/index.html', 'utf8'))![1]!;
  const name = createHash('sha256').update(`${text} ${title}`).digest('hex').slice(0, 16);
  const folder = resolve('node_modules/.cache/splash', name);
  if (existsSync(folder)) return folder;

  const [sans = '', , brush = ''] = await fontFiles();
  const draft = `${folder}.${process.pid}`;
  mkdirSync(draft, { recursive: true });
  const cut = async (file: string, font: string, which: string) =>
    writeFileSync(`${draft}/${file}`, await subsetFont(readFileSync(font), which, { targetFormat: 'woff2' }));
  await Promise.all([cut('text.woff2', sans, text), cut('title.woff2', brush, title)]);
  // Two builds may come here at once.
  if (!existsSync(folder)) renameSync(draft, folder);
  return folder;
}
