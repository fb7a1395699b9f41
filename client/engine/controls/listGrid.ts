import type { Size } from '../nodes/placed';

/** How the cells of a list lie: in lines across its direction, one line after the other. */
export interface ListGrid {
  /** Cells in a line. */
  across: number;
  /** From one cell of a line to the next, and from one line to the next. */
  crossStep: number;
  lineStep: number;
  lines: number;
  /** From the start of the first line to the end of the last. */
  length: number;
}

interface ListShape {
  vertical: boolean;
  cell: Size;
  spaceX: number;
  spaceY: number;
  /** The room across; 0 when it is not limited. */
  room: number;
  /** Cells in a line, where that was set. */
  repeat: number;
  count: number;
}

/** How many steps fit into a room, the gap after the last one left out. At least one does. */
export const fitting = (room: number, step: number, gap: number) =>
  Math.max(1, Math.floor((room + gap) / step + 0.001));

export function listGrid({ vertical, cell, spaceX, spaceY, room, repeat, count }: ListShape): ListGrid {
  const stepX = cell.width + spaceX;
  const stepY = cell.height + spaceY;
  const [crossStep, lineStep, crossGap, lineGap] = vertical
    ? [stepX, stepY, spaceX, spaceY]
    : [stepY, stepX, spaceY, spaceX];
  const across = repeat || (room > 0 ? fitting(room, crossStep, crossGap) : 1);
  const lines = Math.ceil(count / across);
  return { across, crossStep, lineStep, lines, length: Math.max(0, lines * lineStep - lineGap) };
}

/** The indexes that a window shows, from the first to the one after the last. */
export function inWindow(grid: ListGrid, from: number, length: number, count: number): readonly [number, number] {
  const first = Math.max(0, Math.floor(from / grid.lineStep + 0.001));
  const end = Math.ceil((from + length) / grid.lineStep - 0.001);
  return [Math.min(count, first * grid.across), Math.min(count, Math.max(0, end) * grid.across)];
}

/** The same with up to a line more at each end: these ends move on cell by cell, not line by line. */
export function aroundWindow(grid: ListGrid, from: number, length: number, count: number): readonly [number, number] {
  const held = (index: number) => Math.min(count, Math.max(0, index));
  const first = Math.ceil((from / grid.lineStep - 1) * grid.across);
  const end = Math.floor(((from + length) / grid.lineStep + 1) * grid.across);
  return [held(first), held(end)];
}
