import { GameData } from '../../../../../core/state/GameData';
import type { Point } from '../../../../../engine/nodes/node';
import { type BoardEffect, Cascade, type CrushCounts, isSpecialSwap } from './Cascade';
import { CellModel } from './CellModel';
import { checkPoint, type Grid } from './runs';
import { ELEMENTS, type Element, SanxiaoConst } from './SanxiaoConst';

const { GRID_WIDTH, GRID_HEIGHT, CELL_BASENUM, guideArray, gudieRandom } = SanxiaoConst;

/** The rules of the match-3 board. It draws nothing: a move leaves commands on the cells, and a list of effects. */
export class SanxiaoModel {
  cells: Grid = [];
  /** What the last move crushed, by the step of its cascade. */
  OBJECTS_LIST: readonly CrushCounts[] = [];
  private lastPos: Point | null = null;
  private cellTypeNum: number = CELL_BASENUM;
  private readonly order: Element[] = [...ELEMENTS];
  private readonly random: () => number;

  constructor(random = Math.random) {
    this.random = random;
  }

  /** A new board, without a line on it. */
  init(cellTypeNum = this.cellTypeNum): void {
    this.setCellTypeNum(cellTypeNum);
    this.lastPos = null;
    this.cells = Array.from({ length: GRID_WIDTH }, () => new Array(GRID_HEIGHT).fill(null));
    for (const [x, column] of this.cells.entries())
      for (const y of column.keys()) {
        if (GameData.teachSanXiao) column[y] = new CellModel(guideArray[x]![y]!, { x, y });
        else
          do column[y] = new CellModel(this.randomType(), { x, y });
          while (this.hasLine({ x, y }));
      }
  }
  /** Random cells come from so many of the elements. */
  setCellTypeNum(count: number): void {
    const { order } = this;
    this.cellTypeNum = count;
    for (const i of order.keys()) {
      const other = i + this.below(order.length - i);
      [order[i], order[other]] = [order[other]!, order[i]!];
    }
  }
  getCells(): Grid {
    return this.cells;
  }
  cleanCmd(): void {
    for (const cell of this.cells.flat()) if (cell) cell.cmd = [];
  }

  /** One tap. Beside the selected cell it swaps the two; anywhere else it only selects, and nothing changes. */
  selectCell(place: Point): [changed: CellModel[], effects: BoardEffect[]] {
    const last = this.lastPos;
    if (!last || Math.abs(place.x - last.x) + Math.abs(place.y - last.y) !== 1) {
      this.lastPos = place;
      return [[], []];
    }
    this.lastPos = null;
    const [a, b] = this.swap(place, last);
    if (!isSpecialSwap(a, b) && !this.hasLine(place) && !this.hasLine(last)) {
      this.swap(place, last);
      a.moveToAndBack(place);
      b.moveToAndBack(last);
      return [[a, b], []];
    }
    a.moveTo(place, 0);
    b.moveTo(last, 0);
    const cascade = new Cascade(this.cells, () => this.refillType());
    cascade.processCrush(a, b);
    this.OBJECTS_LIST = cascade.counts;
    return [[...cascade.changed], cascade.effects];
  }

  /** Gives the cells that now lie at the two places. */
  private swap(one: Point, other: Point): [CellModel, CellModel] {
    const [a, b] = [this.cells[other.x]![other.y]!, this.cells[one.x]![one.y]!];
    this.cells[one.x]![one.y] = a;
    this.cells[other.x]![other.y] = b;
    return [a, b];
  }
  private hasLine(place: Point): boolean {
    return checkPoint(this.cells, place)[0].length > 0;
  }
  private refillType(): Element {
    const isTaught = GameData.teachSanXiao && SanxiaoConst.guideCount < gudieRandom.length;
    return isTaught ? gudieRandom[SanxiaoConst.guideCount++]! : this.randomType();
  }
  private randomType(): Element {
    return this.order[this.below(this.cellTypeNum)]!;
  }
  private below(limit: number): number {
    return Math.floor(this.random() * limit);
  }
}
