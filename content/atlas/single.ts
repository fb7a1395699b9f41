import sharp from 'sharp';
import type { Picture } from '../art/picture';
import { kept } from '../kept';
import { drawn, keptName, pixelsOf } from './pixels';

/** A picture in a file of its own: backgrounds and large things that few pages show. */
export function singleFile(picture: Picture): Promise<Buffer> {
  const drawing = drawn(picture);
  const opaque = picture.address.endsWith('.jpg');
  return kept(`${keptName('single', drawing.svg)}.webp`, async () => {
    const pixels = sharp(await pixelsOf(drawing));
    return (opaque ? pixels.removeAlpha() : pixels).webp({ quality: 82, alphaQuality: 90, effort: 5 }).toBuffer();
  });
}
