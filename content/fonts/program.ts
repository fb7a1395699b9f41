/** Cuts the fonts of the page to the characters that are needed. */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import subsetFont from 'subset-font';
import { fontFiles } from '../draw/fonts';
import { wantedFonts } from './wanted';

const [sans = '', serif = '', brush = ''] = await fontFiles();
const sources = { sans, serif, brush };
const fonts = wantedFonts();
const folder = dirname(fonts[0]!.kept);
mkdirSync(folder, { recursive: true });
await Promise.all(
  fonts.map(async ({ font, characters, kept }) => {
    // Browsers read the form from the file itself, whatever its ending says.
    if (!existsSync(kept))
      writeFileSync(kept, await subsetFont(readFileSync(sources[font]), characters, { targetFormat: 'woff2' }));
  }),
);
const used = new Set(fonts.map(({ kept }) => kept));
for (const name of readdirSync(folder)) if (!used.has(join(folder, name))) rmSync(join(folder, name));
