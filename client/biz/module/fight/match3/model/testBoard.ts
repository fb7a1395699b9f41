import type { Point } from '../../../../../engine/nodes/node';
import { isSpecialSwap } from './Cascade';
import { CellModel } from './CellModel';
import { checkPoint } from './runs';
import { CELL_STATUS, CELL_TYPE, type CellStatus, type CellType, SanxiaoConst } from './SanxiaoConst';
import type { SanxiaoModel } from './SanxiaoModel';

const STRIPES: Record<string, CellStatus> = { '-': CELL_STATUS.STATUS_HORIZONTAL, '|': CELL_STATUS.STATUS_VERTICAL };

export function seeded(seed: number): () => number {
  let state = seed * 7919;
  return () => (state = (state * 48271) % 2147483647) / 2147483647;
}

/**
 * Lays a board from its upper left corner: an element, with "-" or "|" when striped, or "*" for a rainbow. A "." and all
 * that is not told are wood, fire and water, which make no line.
 */
export function lay(model: SanxiaoModel, rows: readonly string[]): void {
  const cellAt = (x: number, y: number) => {
    const [sign = '.', stripe = ''] = rows[y]?.split(' ')[x] ?? '';
    if (sign === '*') return new CellModel(CELL_TYPE.TYPE_八卦, { x, y }, CELL_STATUS.STATUS_SAME);
    return new CellModel((Number(sign) || 3 + ((x + y) % 3)) as CellType, { x, y }, STRIPES[stripe]);
  };
  const { GRID_WIDTH, GRID_HEIGHT } = SanxiaoConst;
  model.cells = Array.from({ length: GRID_WIDTH }, (_, x) =>
    Array.from({ length: GRID_HEIGHT }, (_, y) => cellAt(x, y)),
  );
}

/** Two neighbours whose swap crushes something. */
export function findSwap({ cells }: SanxiaoModel): [Point, Point] | undefined {
  for (const a of cells.flat())
    for (const b of [cells[a!.posX + 1]?.[a!.posY], cells[a!.posX]![a!.posY + 1]]) {
      if (!a || !b) continue;
      const tried = cells.map((column) => column.map((cell) => (cell === a ? b : cell === b ? a : cell)));
      if (isSpecialSwap(a, b) || [a, b].some(({ place }) => checkPoint(tried, place)[0].length > 0))
        return [a.place, b.place];
    }
  return undefined;
}
