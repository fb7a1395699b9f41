/** From a picture's description to its pixels. */
import sharp from 'sharp';
import type { Picture } from '../art/picture';
import { raster, svgFile, type Window } from '../draw/raster';
import { kept, nameOf, nameOfFiles } from '../kept';

/** The way from a drawing to its file. */
const WAY = nameOfFiles(
  'content/draw/raster.ts',
  ...['pixels', 'page', 'pack', 'single'].map((name) => `content/atlas/${name}.ts`),
);
/** Under which name a picture or an atlas is kept that is made of these texts. */
export const keptName = (...texts: readonly string[]): string => `pictures/${nameOf(WAY, ...texts)}`;

export const scaleOf = (picture: Picture) => picture.scale ?? 2;
export const windowOf = ({ width, height, glow = 0 }: Picture): Window => [
  -glow,
  -glow,
  width + 2 * glow,
  height + 2 * glow,
];
const roomOf = ({ width, height, room }: Picture) => room ?? (Math.min(width, height) < 140 ? 80 : 0);

export interface Drawn {
  svg: string;
  /** In pixels. */
  margin: number;
}

const drawings = new WeakMap<Picture, Drawn>();

export function drawn(picture: Picture): Drawn {
  const known = drawings.get(picture);
  if (known) return known;
  const margin = roomOf(picture);
  const scale = scaleOf(picture);
  const [x, y, width, height] = windowOf(picture);
  const window: Window = [x - margin, y - margin, width + 2 * margin, height + 2 * margin];
  const drawing = { svg: svgFile(picture.draw(), window, scale), margin: margin * scale };
  drawings.set(picture, drawing);
  return drawing;
}

/** What is written on the pictures. */
export function* textsOn(pictures: readonly Picture[]): Generator<string> {
  for (const picture of pictures) for (const [, text] of drawn(picture).svg.matchAll(/>([^<]+)<\/text>/g)) yield text!;
}

/** Lossless, at full size; the same drawing is rendered only once. */
export const pixelsOf = ({ svg, margin }: Drawn): Promise<Buffer> =>
  kept(`${keptName(svg)}.png`, async () => {
    const { image, width, height } = await raster(svg);
    return image
      .extract({ left: margin, top: margin, width: width - 2 * margin, height: height - 2 * margin })
      .png({ compressionLevel: 3 })
      .toBuffer();
  });

export interface Trimmed {
  pixels: Buffer;
  /** Where the visible part lies in the whole picture, in pixels. */
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Cuts off the empty rim, except where margins are counted from it. A wholly empty picture keeps one pixel. */
export async function trimmed(png: Buffer, whole = false): Promise<Trimmed> {
  const { data, info } = await sharp(png).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  if (whole) return { pixels: data, left: 0, top: 0, width, height };
  const seen = (x: number, y: number) => data[(y * width + x) * 4 + 3]! > 2;
  const rowSeen = (y: number) => {
    for (let x = 0; x < width; x++) if (seen(x, y)) return true;
    return false;
  };
  const columnSeen = (x: number) => {
    for (let y = 0; y < height; y++) if (seen(x, y)) return true;
    return false;
  };
  let top = 0;
  while (top < height - 1 && !rowSeen(top)) top++;
  let bottom = height;
  while (bottom > top + 1 && !rowSeen(bottom - 1)) bottom--;
  let left = 0;
  while (left < width - 1 && !columnSeen(left)) left++;
  let right = width;
  while (right > left + 1 && !columnSeen(right - 1)) right--;
  const part = { left, top, width: right - left, height: bottom - top };
  const pixels = await sharp(data, { raw: { width, height, channels: 4 } })
    .extract(part)
    .raw()
    .toBuffer();
  return { pixels, ...part };
}
