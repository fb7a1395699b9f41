/*
 * Lists the demo's pictures with their sizes and computes where each lies on the atlas page. The
 * painter and the loader both use this result, so a new piece needs an entry here and a drawing in
 * art.ts.
 */
import type { AtlasIndex } from '../loading/atlas';

export interface Piece {
  name: string;
  width: number;
  height: number;
}

/** Pixels a point. */
export const SCALE = 2;
export const GEMS = ['#e0503c', '#3fa34d', '#2f7fd6', '#9b45d6', '#ee8a1e', '#2fb8b0'] as const;

const piece = (name: string, width: number, height: number): Piece => ({ name, width, height });
export const PIECES: readonly Piece[] = [
  piece('panel', 96, 96),
  piece('row', 64, 64),
  piece('field', 48, 48),
  piece('btn_gold', 96, 72),
  piece('btn_wood', 96, 72),
  piece('btn_close', 64, 64),
  piece('check_off', 44, 44),
  piece('check_on', 44, 44),
  piece('bar_back', 64, 24),
  piece('bar_green', 48, 16),
  piece('knob', 40, 40),
  piece('cell', 80, 80),
  ...GEMS.map((_, index) => piece(`gem${index}`, 64, 64)),
];

const PAGE = 512;
const GAP = 4;

/** The pieces in rows, one after the other. */
export function demoAtlas(): AtlasIndex {
  const frames: Record<string, readonly number[]> = {};
  let [x, y, row] = [0, 0, 0];
  for (const { name, width, height } of PIECES) {
    const [across, down] = [width * SCALE, height * SCALE];
    // A piece that would cross the right edge of 1024 pixels starts a new row below the highest
    // one so far. The first six end at 948; check_off would reach 1040, so it goes to x 0, y 196.
    if (x + across > PAGE * SCALE) [x, y, row] = [0, y + row + GAP, 0];
    frames[`demo/${name}.png`] = [0, x, y, across, down];
    x += across + GAP;
    row = Math.max(row, down);
  }
  return { pages: ['demo.png'], scale: SCALE, frames };
}
