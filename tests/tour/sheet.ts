/*
 * Lays pictures out as a grid on one dark canvas and returns it as a PNG. The first picture's
 * proportions set the height of all cells, so the list must not be empty.
 */
import sharp, { type OverlayOptions } from 'sharp';

const WIDTH = 400;
const CAPTION = 26;
const GAP = 6;
const COLUMNS = 5;
/** More would be too small to read. */
export const PER_SHEET = 2 * COLUMNS;

export interface Captioned {
  caption: string;
  picture: Buffer;
}

/** Pictures of one size side by side, each under its caption. */
export async function sheet(pictures: readonly Captioned[]): Promise<Buffer> {
  const { width, height } = await sharp(pictures[0]!.picture).metadata();
  // A picture of 640 by 1136 shrinks to 400 by 710, and with its caption takes 736 in height.
  const [across, down] = [WIDTH + GAP, Math.round((height * WIDTH) / width) + CAPTION];
  const rows = Math.ceil(pictures.length / COLUMNS);
  // Evens out the rows: seven pictures make two rows of four columns, not five and two.
  const columns = Math.ceil(pictures.length / rows);
  const parts = pictures.map(async ({ caption, picture }, i): Promise<OverlayOptions[]> => {
    const [left, top] = [(i % columns) * across, Math.floor(i / columns) * down];
    const words = `<svg width="${WIDTH}" height="${CAPTION}"><text x="4" y="19" font-family="sans-serif" font-size="17" fill="#fff">${caption}</text></svg>`;
    return [
      { input: Buffer.from(words), left, top },
      { input: await sharp(picture).resize(WIDTH).png({ compressionLevel: 0 }).toBuffer(), left, top: top + CAPTION },
    ];
  });
  return sharp({ create: { width: columns * across - GAP, height: rows * down, channels: 3, background: '#222' } })
    .composite((await Promise.all(parts)).flat())
    .png({ compressionLevel: 1 })
    .toBuffer();
}
