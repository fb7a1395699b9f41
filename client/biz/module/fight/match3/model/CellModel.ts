import type { Point } from '../../../../../engine/nodes/node';
import { CELL_STATUS, CELL_TYPE, type CellStatus, type CellType, SanxiaoConst } from './SanxiaoConst';

const { ANITIME, getPositionByPos } = SanxiaoConst;

/** What a cell's view does at `runtime` ms after the move began, for `delaytime` ms. */
export type CellCommand = { runtime: number; delaytime: number } & (
  | { action: 'moveTo'; props: Point }
  | { action: 'toDie' | 'toShake' }
  | { action: 'setVisible'; isVisible: boolean }
);

/** One cell of the board. Its places are (column, row). */
export class CellModel {
  readonly type: CellType;
  status: CellStatus;
  /** Of a rainbow: the element it blasts, and the stripe it first gives to those cells. */
  crushType: CellType = CELL_TYPE.TYPE_NONE;
  exchangeStatus: CellStatus = CELL_STATUS.STATUS_NONE;
  posX: number;
  posY: number;
  /** Where its view first appears. */
  readonly initX: number;
  readonly initY: number;
  cmd: CellCommand[] = [];
  isDeath = false;

  constructor(type: CellType, { x, y }: Point, status: CellStatus = CELL_STATUS.STATUS_NONE) {
    this.type = type;
    this.status = status;
    this.posX = this.initX = x;
    this.posY = this.initY = y;
  }

  get place(): Point {
    return { x: this.posX, y: this.posY };
  }
  get isRainbow(): boolean {
    return this.status === CELL_STATUS.STATUS_SAME;
  }
  get isStriped(): boolean {
    return this.status === CELL_STATUS.STATUS_HORIZONTAL || this.status === CELL_STATUS.STATUS_VERTICAL;
  }

  moveTo(place: Point, time: number): void {
    this.slide(place, time);
    this.posX = place.x;
    this.posY = place.y;
  }
  /** A swap that was refused. */
  moveToAndBack(place: Point): void {
    this.slide(place, 0);
    this.slide(this.place, ANITIME.TOUCH_MOVE);
  }
  toDie(time: number): void {
    this.isDeath = true;
    this.cmd.push({ action: 'toDie', runtime: time, delaytime: ANITIME.DIE });
  }
  toShake(time: number): void {
    this.cmd.push({ action: 'toShake', runtime: time, delaytime: ANITIME.DIE_SHAKE });
  }
  setVisible(time: number, isVisible: boolean): void {
    this.cmd.push({ action: 'setVisible', runtime: time, delaytime: 0, isVisible });
  }

  private slide({ x, y }: Point, time: number): void {
    this.cmd.push({ action: 'moveTo', runtime: time, delaytime: ANITIME.TOUCH_MOVE, props: getPositionByPos(x, y) });
  }
}
