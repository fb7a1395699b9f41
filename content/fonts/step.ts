/*
 * Fills the fonts folder of a build: each wanted font comes from the cache, or is cut and kept
 * there when its family, characters or brush shapes give a new name, and is then copied to the
 * file name that labels ask for, with the licences beside it.
 */
import { copyFileSync, mkdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { brushShapes } from '../draw/brushLetters';
import { keptFile, nameOf } from '../kept';
import type { Step } from '../step';
import { textFiles } from './characters';
import { wantedFonts } from './wanted';

const LICENCES = {
  'Noto Sans SC': '@expo-google-fonts/noto-sans-sc/LICENSE_FONT',
  'Noto Serif SC': '@expo-google-fonts/noto-serif-sc/LICENSE_FONT',
  'Ma Shan Zheng': '@fontsource/ma-shan-zheng/LICENSE',
};

export const fontStep: Step = {
  name: 'fonts',
  // A getter, so each reading searches the sources anew and a file that has just got its first
  // Chinese text counts too.
  get inputs() {
    return [
      'content/fonts',
      'content/draw/fonts.ts',
      'content/draw/brushLetters.ts',
      'content/draw/mendLetters.ts',
      ...textFiles(),
    ];
  },
  async run(into) {
    // Copying makes no folders: one that a file name in `wantedFonts` newly uses must be added
    // here.
    for (const folder of ['fonts/game', 'fonts/more']) mkdirSync(join(into, folder), { recursive: true });
    for (const wanted of wantedFonts()) {
      // Texts change often, and their characters seldom: then nothing is cut, and what cuts is not even loaded.
      const name = `fonts/${nameOf(wanted.font, wanted.characters, brushShapes)}.woff2`;
      const file = await keptFile(name, async () => (await import('./cut')).cutFont(wanted));
      copyFileSync(file, join(into, 'fonts', wanted.file));
    }
    const { resolve } = createRequire(import.meta.url);
    for (const [font, file] of Object.entries(LICENCES))
      copyFileSync(resolve(file), join(into, 'fonts', `${font} LICENSE.txt`));
  },
};
