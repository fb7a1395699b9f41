/** Shows pictures side by side: node --import tsx content/atlas/sheet.ts maincity [width], into out/sheets/. */
import { mkdirSync } from 'node:fs';
import sharp, { type OverlayOptions } from 'sharp';
import { atlases, singles } from '../art/catalogue';
import { useTexts } from '../draw/fonts';
import { drawn, pixelsOf, textsOn, windowOf } from './pixels';

const [word = '', widthText = '1500'] = process.argv.slice(2);
const WIDTH = Number(widthText);
const GAP = 10;
const pictures = [...atlases.flatMap((atlas) => atlas.pictures), ...singles].filter(({ address }) =>
  address.includes(word),
);

useTexts(() => textsOn(pictures));

let x = GAP;
let y = GAP;
let rowHeight = 0;
const placed: OverlayOptions[] = [];
for (const picture of pictures) {
  const [, , width, height] = windowOf(picture);
  // Pictures shrink but never grow: a WIDTH of 1500 leaves room for 1480, so one 2960 wide is
  // shown at half size and one 300 wide stays as it is.
  const shown = Math.min(1, (WIDTH - 2 * GAP) / width);
  const size = { width: Math.round(width * shown), height: Math.round(height * shown) };
  // A picture that fills the room still fits a fresh row, as 10 + 1480 + 10 is not more than 1500,
  // so the first picture opens no second row.
  if (x + size.width + GAP > WIDTH) {
    x = GAP;
    y += rowHeight + GAP;
    rowHeight = 0;
  }
  placed.push({
    input: await sharp(await pixelsOf(drawn(picture)))
      .resize(size)
      .png()
      .toBuffer(),
    left: x,
    top: y,
  });
  x += size.width + GAP;
  rowHeight = Math.max(rowHeight, size.height);
}
mkdirSync('out/sheets', { recursive: true });
const file = `out/sheets/${word.replace(/\W+/g, '-') || 'all'}.png`;
// `y` is still the top of the last row, as only a wrap adds a row's height to it; hence
// `rowHeight` here.
await sharp({ create: { width: WIDTH, height: y + rowHeight + GAP, channels: 4, background: '#7f96a4' } })
  .composite(placed)
  .png()
  .toFile(file);
console.log(`${pictures.length} pictures in ${file}`);
