/** One page of an atlas as a file. */
import sharp from 'sharp';
import type { Picture } from '../art/picture';
import type { Trimmed } from './pixels';

/** The border pixels are doubled around each picture, else its neighbours shine through when it is drawn smaller. */
export const BLEED = 2;

export interface Cut extends Trimmed {
  picture: Picture;
}

export interface Page {
  width: number;
  height: number;
  parts: readonly (Cut & { x: number; y: number })[];
}

/**
 * Whether much of a picture is half transparent, as the light around a chest. Such pictures get pages of their own: they
 * need all steps of transparency, while for the edges of the others a few are enough and take a third less room.
 */
export function isSoft({ pixels, width, height }: Trimmed): boolean {
  let soft = 0;
  for (let i = 3; i < pixels.length; i += 4) if (pixels[i]! > 8 && pixels[i]! < 247) soft++;
  return soft > width * height * 0.15;
}

export async function pageFile({ width, height, parts }: Page): Promise<Buffer> {
  const pieces = await Promise.all(
    parts.map(async (part) => ({
      input: await sharp(part.pixels, { raw: { width: part.width, height: part.height, channels: 4 } })
        .extend({ top: BLEED, bottom: BLEED, left: BLEED, right: BLEED, extendWith: 'copy' })
        .png({ compressionLevel: 0 })
        .toBuffer(),
      left: part.x,
      top: part.y,
    })),
  );
  const page = await sharp({ create: { width, height, channels: 4, background: '#0000' } })
    .composite(pieces)
    .raw()
    .toBuffer();
  return sharp(page, { raw: { width, height, channels: 4 } })
    .webp({ quality: 75, alphaQuality: parts.some(isSoft) ? 100 : 50, effort: 4 })
    .toBuffer();
}
