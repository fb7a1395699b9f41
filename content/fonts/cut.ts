import { readFileSync } from 'node:fs';
import subsetFont from 'subset-font';
import { fontFiles } from '../draw/fonts';
import type { WantedFont } from './wanted';

/** A font with the wanted characters only. Browsers read its form from the file itself, whatever its ending says. */
export async function cutFont({ font, characters }: WantedFont): Promise<Buffer> {
  const [sans = '', serif = '', brush = ''] = await fontFiles();
  return subsetFont(readFileSync({ sans, serif, brush }[font]), characters, { targetFormat: 'woff2' });
}
