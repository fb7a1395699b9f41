/** Cuts a figure into its parts and packs them into one picture. */
import { MaxRectsPacker, Rectangle } from 'maxrects-packer/dist/maxrects-packer.mjs';
import { raster, svgFile, type Window } from '../draw/raster';

/** A drawing in the space of its bone. */
export interface Piece {
  svg: string;
  /** Pixels for each drawing unit. */
  scale: number;
}

export interface Region {
  /** What the region shows of the drawing. */
  window: Window;
  /** Where it lies in the picture, in pixels. */
  place: readonly [x: number, y: number, width: number, height: number];
}

const LARGEST = 2048;
const GAP = 2;
/** Edges are searched on a coarse drawing of everything that may be there. */
const FIELD: Window = [-800, -900, 1600, 1600];
const COARSE = 0.125;

async function seenPart(svg: string): Promise<Window | undefined> {
  const { image } = await raster(svgFile(svg, FIELD, COARSE));
  const { data, info } = await image.raw().toBuffer({ resolveWithObject: true });
  let [left, top, right, bottom] = [info.width, info.height, -1, -1];
  for (let y = 0; y < info.height; y++)
    for (let x = 0; x < info.width; x++) {
      if (data[(y * info.width + x) * 4 + 3]! < 4) continue;
      left = Math.min(left, x);
      right = Math.max(right, x);
      top = Math.min(top, y);
      bottom = y;
    }
  if (right < 0) return undefined;
  const MORE = 2;
  return [
    left / COARSE + FIELD[0] - MORE,
    top / COARSE + FIELD[1] - MORE,
    (right - left + 1) / COARSE + 2 * MORE,
    (bottom - top + 1) / COARSE + 2 * MORE,
  ];
}

/** The picture as SVG text, and the regions in the order of the pieces; none for an empty drawing. */
export async function cut(pieces: readonly Piece[]) {
  const seen = await Promise.all(pieces.map(({ svg }) => seenPart(svg)));
  const packer = new MaxRectsPacker(LARGEST, LARGEST, GAP, { smart: true, pot: false, square: false, border: 1 });
  packer.addArray(
    pieces.flatMap(({ scale }, index) => {
      const window = seen[index];
      if (!window) return [];
      const room = new Rectangle(Math.ceil(window[2] * scale), Math.ceil(window[3] * scale));
      room.data = index;
      return [room];
    }),
  );
  if (packer.bins.length > 1) throw new Error('The parts do not fit into one picture.');
  const regions: (Region | undefined)[] = pieces.map(() => undefined);
  const { width, height, rects } = packer.bins[0]!;
  const drawn = rects.map(({ x, y, width, height, data }) => {
    const window = seen[data]!;
    regions[data] = { window, place: [x, y, width, height] };
    return (
      `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${window.join(' ')}" ` +
      `preserveAspectRatio="none">${pieces[data]!.svg}</svg>`
    );
  });
  return { picture: svgFile(drawn.join(''), [0, 0, width, height], 1), regions };
}
