import { copyFileSync, existsSync, mkdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { runProgram } from '../runProgram';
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
  get inputs() {
    return ['content/fonts', 'content/draw/fonts.ts', ...textFiles()];
  },
  async run(into) {
    const fonts = wantedFonts();
    // Texts change often, and their characters seldom: then nothing is cut.
    if (!fonts.every(({ kept }) => existsSync(kept))) await runProgram('content/fonts/program.ts');
    mkdirSync(join(into, 'fonts/more'), { recursive: true });
    for (const { file, kept } of fonts) copyFileSync(kept, join(into, 'fonts', file));
    const { resolve } = createRequire(import.meta.url);
    for (const [font, file] of Object.entries(LICENCES))
      copyFileSync(resolve(file), join(into, 'fonts', `${font} LICENSE.txt`));
  },
};
