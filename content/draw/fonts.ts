/** The fonts of texts in pictures, all from packages: a machine's own fonts would change the pictures. */
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import fontverter from 'fontverter';

const folderOf = (name: string) => dirname(createRequire(import.meta.url).resolve(`${name}/package.json`));
const BRUSH = 'node_modules/.cache/ma-shan-zheng.ttf';

/** The brush font comes packed for browsers, which the renderer cannot read. */
async function unpackBrush(): Promise<void> {
  if (existsSync(BRUSH)) return;
  const packed = join(folderOf('@fontsource/ma-shan-zheng'), 'files/ma-shan-zheng-chinese-simplified-400-normal.woff2');
  mkdirSync(dirname(BRUSH), { recursive: true });
  // Two builds may come here at once; a half written file must never be read.
  const own = `${BRUSH}.${process.pid}`;
  writeFileSync(own, await fontverter.convert(readFileSync(packed), 'truetype'));
  renameSync(own, BRUSH);
}

let ready: Promise<string[]> | undefined;

export function fontFiles(): Promise<string[]> {
  ready ??= unpackBrush().then(() => [
    join(folderOf('@expo-google-fonts/noto-sans-sc'), '800ExtraBold/NotoSansSC_800ExtraBold.ttf'),
    join(folderOf('@expo-google-fonts/noto-serif-sc'), '900Black/NotoSerifSC_900Black.ttf'),
    BRUSH,
  ]);
  return ready;
}
