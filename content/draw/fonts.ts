/** The fonts of texts in pictures, all from packages: a machine's own fonts would change the pictures. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import fontverter from 'fontverter';
import subsetFont from 'subset-font';
import { keptFile, nameOf } from '../kept';
import { brushLetters, brushShapes } from './brushLetters';
import { mendLetters } from './mendLetters';

const folderOf = (name: string) => dirname(createRequire(import.meta.url).resolve(`${name}/package.json`));

/** The brush font comes packed for browsers, which the renderer cannot read. */
const brush = () =>
  keptFile(`letters/brush-${nameOf(brushShapes)}.ttf`, async () => {
    const folder = folderOf('@fontsource/ma-shan-zheng');
    const packed = join(folder, 'files/ma-shan-zheng-chinese-simplified-400-normal.woff2');
    return mendLetters(await fontverter.convert(readFileSync(packed), 'truetype'), brushLetters);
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
  const name = nameOf(letters, brushShapes);
  const files = await wholeFonts();
  return Promise.all(
    files.map((file, i) =>
      keptFile(`letters/${name}-${i}.ttf`, () => subsetFont(readFileSync(file), letters, { targetFormat: 'truetype' })),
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
