/** Cuts the fonts of the page to the characters that are needed: node --import tsx content/fonts/program.ts <folder> */
import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import { fontFiles } from '../draw/fonts';
import { allTexts, commonCharacters, names, shortTexts } from './characters';

const into = join(process.argv[2]!, 'fonts');
const KEPT = 'out/cache/fonts';
const [sans = '', serif = '', brush = ''] = await fontFiles();

const without = (text: string, others: string) => {
  const known = new Set(others);
  return [...text].filter((character) => !known.has(character)).join('');
};

/**
 * The name of a file is the family that labels ask for. Fonts of one family complete each other: the first has what
 * the game says itself, the second, which may come later, what players write.
 */
const fonts: readonly [file: string, font: string, characters: string][] = [
  ['fzcy.ttf', sans, allTexts()],
  ['more/fzcy.ttf', sans, without(commonCharacters(), allTexts())],
  ['Ma Shan Zheng.ttf', brush, shortTexts()],
  ['Noto Serif SC.ttf', serif, names()],
];

const used = new Set<string>();
mkdirSync(KEPT, { recursive: true });
mkdirSync(join(into, 'more'), { recursive: true });
await Promise.all(
  fonts.map(async ([file, font, characters]) => {
    const name = `${createHash('sha256').update(`${font} ${characters}`).digest('hex').slice(0, 20)}.woff2`;
    const kept = join(KEPT, name);
    used.add(name);
    // Browsers read the form from the file itself, whatever its ending says.
    if (!existsSync(kept))
      writeFileSync(kept, await subsetFont(readFileSync(font), characters, { targetFormat: 'woff2' }));
    copyFileSync(kept, join(into, file));
  }),
);
for (const name of readdirSync(KEPT)) if (!used.has(name)) rmSync(join(KEPT, name));

const { resolve } = createRequire(import.meta.url);
const licences = {
  'Noto Sans SC': '@expo-google-fonts/noto-sans-sc/LICENSE_FONT',
  'Noto Serif SC': '@expo-google-fonts/noto-serif-sc/LICENSE_FONT',
  'Ma Shan Zheng': '@fontsource/ma-shan-zheng/LICENSE',
};
for (const [font, file] of Object.entries(licences)) copyFileSync(resolve(file), join(into, `${font} LICENSE.txt`));
