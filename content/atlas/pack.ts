/** Puts many pictures on few pages. */
import { basename, dirname, join } from 'node:path';
import { MaxRectsPacker, Rectangle } from 'maxrects-packer/dist/maxrects-packer.mjs';
import type { Picture } from '../art/picture';
import { kept } from '../kept';
import { BLEED, type Cut, isSoft, type Page, pageFile } from './page';
import { type Drawn, drawn, keptName, pixelsOf, scaleOf, trimmed, windowOf } from './pixels';

/**
 * All in pixels; `scale` of them make a point. Pages lie beside the index. Light that reaches beyond a picture's own box
 * gives a negative margin at the left and top.
 */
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
  /** Longest side of its pages in pixels, 2048 unless told; smaller ones come sooner where few pictures are shown. */
  pageSize?: number;
}

interface Drawing extends Drawn {
  picture: Picture;
}

/** The index and the pages of an atlas, by their addresses. */
export async function packed(atlas: Atlas): Promise<Map<string, Buffer>> {
  const drawings = atlas.pictures.map((picture): Drawing => ({ picture, ...drawn(picture) }));
  const name = keptName(
    `${atlas.address} ${atlas.pageSize}`,
    ...drawings.flatMap(({ picture, svg }) => [JSON.stringify(picture), svg]),
  );
  let made: ReturnType<typeof pack> | undefined;
  const make = () => (made ??= pack(atlas, drawings));
  const index = await kept(`${name}.json`, async () => Buffer.from(JSON.stringify((await make()).index)));
  const files = new Map([[atlas.address, index]]);
  for (const [i, page] of (JSON.parse(index.toString()) as AtlasIndex).pages.entries())
    files.set(
      join(dirname(atlas.address), page),
      await kept(`${name}-${i}.webp`, async () => (await make()).pages[i]!),
    );
  return files;
}

/** Puts the parts on as few pages as they need. */
function binsOf(parts: readonly Cut[], pageSize: number): Page[] {
  const packer = new MaxRectsPacker(pageSize, pageSize, 0, { smart: true, pot: false, square: false });
  packer.addArray(
    parts.map((part) => {
      const room = new Rectangle(part.width + 2 * BLEED, part.height + 2 * BLEED);
      room.data = part;
      return room;
    }),
  );
  return packer.bins.map(({ width, height, rects }) => ({
    width,
    height,
    parts: rects.map(({ data, x, y }) => ({ ...(data as Cut), x, y })),
  }));
}

async function pack({ address, pageSize = 2048 }: Atlas, drawings: readonly Drawing[]) {
  const scales = new Set(drawings.map(({ picture }) => scaleOf(picture)));
  if (scales.size > 1) throw new Error(`The pictures of ${address} have different scales.`);
  const [scale = 2] = scales;
  const placed: Cut[] = await Promise.all(
    drawings.map(async (drawing) => ({
      picture: drawing.picture,
      ...(await trimmed(await pixelsOf(drawing), drawing.picture.stretched)),
    })),
  );
  const bins = [placed.filter((part) => !isSoft(part)), placed.filter(isSoft)].flatMap((parts) =>
    binsOf(parts, pageSize),
  );
  const index: AtlasIndex = { pages: [], scale, frames: {} };
  const pages = await Promise.all(
    bins.map((bin, page) => {
      index.pages.push(`${basename(address, '.atlas')}-${page}.png`);
      for (const { picture, x, y, width, height, left, top } of bin.parts) {
        const [windowX, windowY] = windowOf(picture);
        index.frames[picture.address] = [
          page,
          x + BLEED,
          y + BLEED,
          width,
          height,
          left + windowX * scale,
          top + windowY * scale,
          picture.width * scale,
          picture.height * scale,
        ];
      }
      return pageFile(bin);
    }),
  );
  return { index, pages };
}
