/** Puts many pictures on few pages. */
import { MaxRectsPacker, Rectangle } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp from 'sharp';
import type { Picture } from '../art/picture';
import { hashOf, remembered } from './cache';
import { type Drawn, drawn, pixelsOf, scaleOf, trimmed, windowOf } from './pixels';

/** In design points; `scale` pixels of a page make one. Parts left and above the picture's own box count negative. */
export interface AtlasIndex {
  pages: string[];
  scale: number;
  frames: Record<
    string,
    [
      page: number,
      x: number,
      y: number,
      width: number,
      height: number,
      left: number,
      top: number,
      fullWidth: number,
      fullHeight: number,
    ]
  >;
}

export interface Atlas {
  /** "res/atlas/tongyong.atlas" */
  address: string;
  pictures: readonly Picture[];
  /** Of its pages, 1 to 100; frames with fine letters and long gradients want more. */
  quality?: number;
}

const PAGE = 2048;
/** The border pixels are doubled around each picture, else its neighbours shine through when it is drawn smaller. */
const BLEED = 2;

interface Drawing extends Drawn {
  picture: Picture;
}

interface Placed {
  picture: Picture;
  pixels: Buffer;
  left: number;
  top: number;
  width: number;
  height: number;
}

async function pageFile(
  placed: readonly (Placed & { x: number; y: number })[],
  width: number,
  height: number,
  quality: number,
) {
  const parts = await Promise.all(
    placed.map(async (part) => ({
      input: await sharp(part.pixels, { raw: { width: part.width, height: part.height, channels: 4 } })
        .extend({ top: BLEED, bottom: BLEED, left: BLEED, right: BLEED, extendWith: 'copy' })
        .png({ compressionLevel: 0 })
        .toBuffer(),
      left: part.x,
      top: part.y,
    })),
  );
  const page = await sharp({ create: { width, height, channels: 4, background: '#0000' } })
    .composite(parts)
    .raw()
    .toBuffer();
  return sharp(page, { raw: { width, height, channels: 4 } })
    .webp({ quality, alphaQuality: quality, effort: 4 })
    .toBuffer();
}

/** The index and the pages of an atlas, by their addresses. */
export async function packed(atlas: Atlas): Promise<Map<string, Buffer>> {
  const drawings = atlas.pictures.map((picture): Drawing => ({ picture, ...drawn(picture) }));
  const key = hashOf(
    JSON.stringify([atlas.address, atlas.quality]),
    ...drawings.flatMap(({ picture, svg }) => [JSON.stringify(picture), svg]),
  );
  let made: ReturnType<typeof pack> | undefined;
  const make = () => (made ??= pack(atlas, drawings));
  const index = await remembered(`${key}.json`, async () => Buffer.from(JSON.stringify((await make()).index)));
  const files = new Map([[atlas.address, index]]);
  for (const [i, name] of (JSON.parse(index.toString()) as AtlasIndex).pages.entries())
    files.set(name, await remembered(`${key}-${i}.webp`, async () => (await make()).pages[i]!));
  return files;
}

async function pack({ address, quality = 75 }: Atlas, drawings: readonly Drawing[]) {
  const scales = new Set(drawings.map(({ picture }) => scaleOf(picture)));
  if (scales.size > 1) throw new Error(`The pictures of ${address} have different scales.`);
  const [scale = 2] = scales;
  const placed: Placed[] = await Promise.all(
    drawings.map(async (drawing) => ({
      picture: drawing.picture,
      ...(await trimmed(await pixelsOf(drawing), drawing.picture.stretched)),
    })),
  );
  const packer = new MaxRectsPacker(PAGE, PAGE, 0, { smart: true, pot: false, square: false });
  packer.addArray(
    placed.map((part) => {
      const room = new Rectangle(part.width + 2 * BLEED, part.height + 2 * BLEED);
      room.data = part;
      return room;
    }),
  );
  const index: AtlasIndex = { pages: [], scale, frames: {} };
  const pages = await Promise.all(
    packer.bins.map((bin, page) => {
      index.pages.push(address.replace(/\.atlas$/, `${page || ''}.png`));
      const parts = bin.rects.map((room) => ({ ...(room.data as Placed), x: room.x, y: room.y }));
      for (const { picture, x, y, width, height, left, top } of parts) {
        const [windowX, windowY] = windowOf(picture);
        index.frames[picture.address] = [
          page,
          (x + BLEED) / scale,
          (y + BLEED) / scale,
          width / scale,
          height / scale,
          left / scale + windowX,
          top / scale + windowY,
          picture.width,
          picture.height,
        ];
      }
      return pageFile(parts, bin.width, bin.height, quality);
    }),
  );
  return { index, pages };
}
