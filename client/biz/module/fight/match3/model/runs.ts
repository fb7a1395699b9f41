import type { Point } from '../../../../../engine/nodes/node';
import type { CellModel } from './CellModel';
import { CELL_STATUS, type CellStatus, type CellType } from './SanxiaoConst';

/** By column, then row from the top. A crushed cell leaves its place empty until the refill. */
export type Grid = (CellModel | null)[][];

/** The cells in a line with a cell, the special cell that they leave behind, and their element. */
export type Runs = [cells: CellModel[], kind: CellStatus, type: CellType];

export function checkPoint(grid: Grid, place: Point): Runs {
  const cell = grid[place.x]![place.y]!;
  const beyond = (dx: number, dy: number, { x, y }: Point): CellModel[] => {
    const next = grid[x + dx]?.[y + dy];
    return next?.type === cell.type && !next.isRainbow ? [next, ...beyond(dx, dy, { x: x + dx, y: y + dy })] : [];
  };
  const row = [cell, ...beyond(-1, 0, place), ...beyond(1, 0, place)];
  const column = [cell, ...beyond(0, -1, place), ...beyond(0, 1, place)];
  const lines = [row, column].filter((run) => run.length >= 3);
  return [[...new Set(lines.flat())], kindOf(row.length, column.length), cell.type];
}

function kindOf(across: number, down: number): CellStatus {
  if (Math.max(across, down) >= 5 || Math.min(across, down) >= 3) return CELL_STATUS.STATUS_SAME;
  if (across === 4) return CELL_STATUS.STATUS_HORIZONTAL;
  return down === 4 ? CELL_STATUS.STATUS_VERTICAL : CELL_STATUS.STATUS_NONE;
}
