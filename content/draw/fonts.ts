/** The fonts of texts in pictures, all from packages: a machine's own fonts would change the pictures. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import fontverter from 'fontverter';
import subsetFont from 'subset-font';

const KEPT = 'node_modules/.cache/fonts';
const folderOf = (name: string) => dirname(createRequire(import.meta.url).resolve(`${name}/package.json`));

async function kept(name: string, make: () => Promise<Buffer>): Promise<string> {
  const file = join(KEPT, name);
  if (existsSync(file)) return file;
  const content = await make();
  mkdirSync(KEPT, { recursive: true });
  // Two builds may come here at once; a half written file must never be read.
  writeFileSync(`${file}.${process.pid}`, content);
  renameSync(`${file}.${process.pid}`, file);
  return file;
}

/** The brush font comes packed for browsers, which the renderer cannot read. */
const brush = () =>
  kept('ma-shan-zheng.ttf', () => {
    const folder = folderOf('@fontsource/ma-shan-zheng');
    const packed = join(folder, 'files/ma-shan-zheng-chinese-simplified-400-normal.woff2');
    return fontverter.convert(readFileSync(packed), 'truetype');
  });

let whole: Promise<string[]> | undefined;
const wholeFonts = () => {
  whole ??= brush().then((file) => [
    join(folderOf('@expo-google-fonts/noto-sans-sc'), '800ExtraBold/NotoSansSC_800ExtraBold.ttf'),
    join(folderOf('@expo-google-fonts/noto-serif-sc'), '900Black/NotoSerifSC_900Black.ttf'),
    file,
  ]);
  return whole;
};

async function smallFonts(letters: string): Promise<string[]> {
  const name = createHash('sha256').update(letters).digest('hex').slice(0, 16);
  const files = await wholeFonts();
  return Promise.all(
    files.map((file, i) =>
      kept(`${name}-${i}.ttf`, () => subsetFont(readFileSync(file), letters, { targetFormat: 'truetype' })),
    ),
  );
}

let lettersOf: (() => Iterable<string>) | undefined;
let small: Promise<string[]> | undefined;

/**
 * The renderer reads the fonts anew for each picture, and whole Chinese fonts are 30 MB. Whoever draws many pictures
 * says beforehand which texts they have; it is only asked when one is really rendered.
 */
export function useTexts(texts: () => Iterable<string>): void {
  lettersOf = texts;
  small = undefined;
}

export function fontFiles(): Promise<string[]> {
  if (!lettersOf) return wholeFonts();
  small ??= smallFonts([...new Set([...lettersOf()].join(''))].sort().join(''));
  return small;
}
