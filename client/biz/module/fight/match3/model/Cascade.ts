import type { Point } from '../../../../../engine/nodes/node';
import { CellModel } from './CellModel';
import { checkPoint, type Grid } from './runs';
import { CELL_STATUS, CELL_TYPE, type CellType, SanxiaoConst } from './SanxiaoConst';

const { ANITIME } = SanxiaoConst;
const { STATUS_NONE, STATUS_VERTICAL, STATUS_HORIZONTAL, STATUS_SAME, STATUS_CROSS } = CELL_STATUS;
const RAINBOW = CELL_TYPE.TYPE_八卦;
/** After a refill, so that the eye finds the next line before it goes. */
const REST = 300;

/** What the board shows at a place, `playTime` ms after the move began. */
export type BoardEffect = { playTime: number; pos: Point } & (
  | { action: 'crush'; step: number; type: CellType }
  | { action: 'rowBomb' | 'colBomb' | 'shakeUI' }
);

/** The crushed cells of one step, by element 1 to 6. */
export type CrushCounts = number[];

export const isSpecialSwap = (a: CellModel, b: CellModel): boolean => a.isRainbow || b.isRainbow || makesCross(a, b);
const makesCross = (a: CellModel, b: CellModel) => a.isStriped && b.isStriped && a.type === b.type;

/** All that follows from one swap, worked out at once: lines, blasts and refills, until the board is at rest. */
export class Cascade {
  readonly changed = new Set<CellModel>();
  readonly effects: BoardEffect[] = [];
  readonly counts: CrushCounts[] = [];
  private readonly grid: Grid;
  private readonly nextType: () => CellType;
  private time: number = ANITIME.TOUCH_MOVE;
  private step = 0;

  constructor(grid: Grid, nextType: () => CellType) {
    this.grid = grid;
    this.nextType = nextType;
  }

  /** The two have changed places already; `a` lies where the player tapped last. */
  processCrush(a: CellModel, b: CellModel): void {
    this.changed.add(a).add(b);
    let blasts = this.setOff(a, b);
    for (let places = [a.place, b.place]; places.length > 0; this.step++) {
      this.processBomb([...blasts, ...places.flatMap((place) => this.crushLines(place))]);
      this.time += ANITIME.DIE;
      places = this.down().map((cell) => cell.place);
      blasts = [];
    }
  }

  /** What the swap itself makes blast. */
  private setOff(a: CellModel, b: CellModel): CellModel[] {
    if (!isSpecialSwap(a, b)) return [];
    if (makesCross(a, b)) {
      a.status = STATUS_CROSS;
      b.status = STATUS_NONE;
      return [a];
    }
    const [rainbow, other] = a.isRainbow ? [a, b] : [b, a];
    rainbow.crushType = other.type;
    if (other.isStriped) rainbow.exchangeStatus = other.status;
    return [rainbow];
  }

  /** Gives the first wave of blasts. Plain cells are in it too: they blast nothing, but the wave takes its time. */
  private crushLines(place: Point): CellModel[] {
    if (!this.grid[place.x]![place.y]) return [];
    const [cells, kind, type] = checkPoint(this.grid, place);
    for (const cell of cells) this.crushCell(cell);
    if (kind !== STATUS_NONE) {
      const special = new CellModel(kind === STATUS_SAME ? RAINBOW : type, place, kind);
      special.setVisible(this.time, true);
      this.grid[place.x]![place.y] = special;
      this.changed.add(special);
    }
    return cells.filter((cell) => cell.status !== STATUS_CROSS);
  }

  /** Special cells that a wave hits blast in the next one. */
  private processBomb(first: readonly CellModel[]): void {
    for (let wave = first; wave.length > 0; ) {
      const delay = wave.some((cell) => cell.isRainbow) ? ANITIME.BOMB_SAME_DELAY : ANITIME.BOMB_DELAY;
      wave = wave.flatMap((cell) => this.blast(cell)).filter((hit) => hit.status !== STATUS_NONE);
      this.time += delay;
    }
  }
  private blast(cell: CellModel): CellModel[] {
    const { status, posX, posY } = cell;
    if (status === STATUS_SAME) return this.blastSame(cell);
    const isCross = status === STATUS_CROSS;
    const column = status === STATUS_VERTICAL || isCross ? this.blastLine(cell, 'colBomb', (c) => c.posX === posX) : [];
    const row = status === STATUS_HORIZONTAL || isCross ? this.blastLine(cell, 'rowBomb', (c) => c.posY === posY) : [];
    return [...column, ...row];
  }
  private blastLine(from: CellModel, action: 'rowBomb' | 'colBomb', inLine: (cell: CellModel) => boolean): CellModel[] {
    const hit = this.cellsWhere(inLine);
    for (const cell of hit) {
      if (cell.isRainbow) cell.crushType = from.type;
      this.crushCell(cell);
    }
    this.effects.push({ action, playTime: this.time, pos: from.place });
    return hit;
  }
  private blastSame({ crushType: target, exchangeStatus, place }: CellModel): CellModel[] {
    const hit = this.cellsWhere(({ type, crushType }) => target === RAINBOW || type === target || crushType === target);
    for (const cell of hit) {
      if (exchangeStatus !== STATUS_NONE) cell.status = exchangeStatus;
      this.crushCell(cell, true);
    }
    this.effects.push({ action: 'shakeUI', playTime: this.time, pos: place });
    return hit;
  }
  private cellsWhere(holds: (cell: CellModel) => boolean): CellModel[] {
    return this.grid.flat().filter((cell): cell is CellModel => cell !== null && holds(cell));
  }

  private crushCell(cell: CellModel, shake = false): void {
    const { step } = this;
    (this.counts[step] ??= new Array<number>(RAINBOW + 1).fill(0))[cell.type]!++;
    const playTime = this.time + (shake ? ANITIME.DIE_SHAKE : 0);
    if (shake) cell.toShake(this.time);
    cell.toDie(playTime);
    this.changed.add(cell);
    this.effects.push({ action: 'crush', playTime, pos: cell.place, step, type: cell.type });
    this.grid[cell.posX]![cell.posY] = null;
  }

  /** Gives the cells that fell, column by column: the old ones from below, then the new ones from above. */
  private down(): CellModel[] {
    const moved = this.grid.flatMap((column, x) => {
      const kept = column.filter((cell) => cell !== null);
      const gaps = column.length - kept.length;
      const fresh = Array.from({ length: gaps }, (_, row) => new CellModel(this.nextType(), { x, y: row - gaps }));
      const fallen = kept.filter((cell, i) => cell.posY !== gaps + i).reverse();
      [...fresh, ...kept].forEach((cell, y) => {
        column[y] = cell;
        if (cell.posY !== y) cell.moveTo({ x, y }, this.time);
      });
      return [...fallen, ...fresh];
    });
    for (const cell of moved) this.changed.add(cell);
    this.time += ANITIME.TOUCH_MOVE + REST;
    return moved;
  }
}
