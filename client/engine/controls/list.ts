import { classes } from '../base/classes';
import type { Method } from '../base/events';
import { call } from '../base/guard';
import { Node } from '../nodes/node';
import type { Size } from '../nodes/placed';
import { cubicOut } from '../time/ease';
import { timers } from '../time/timers';
import { tweens } from '../time/tweens';
import type { Glide } from './glide';
import { aroundWindow, fitting, inWindow, type ListGrid, listGrid } from './listGrid';
import type { ScrollBar } from './scrollBar';
import { ScrollBox } from './scrollBox';

/** Milliseconds without movement after which only the cells in sight are kept. */
const REST = 300;

/** A cell carries the nodes of its template as fields, and the row it shows. */
export type Cell<V = object, R = unknown> = Node & V & { dataSource: R; index: number };

/** What a renderer gets: `showMail(row: CellOf<MailLayer['list_mail'], Mail>, index: number)`. */
// biome-ignore lint/suspicious/noExplicitAny: rows are the view's business
export type CellOf<L, R = any> = L extends List<infer V> ? Cell<V, R> : never;

/**
 * Shows an array through a few reused cells. The array is held, never copied; cells are rendered at the end of the
 * update, and at once when somebody reads one. Event: scrollEnd.
 */
export class List<V = object> extends ScrollBox {
  /** Given by the page. */
  makeCell: () => Cell<V> = () => {
    throw new Error(`The list "${this.name}" has no template for its cells`);
  };
  private _content: Node;
  // biome-ignore lint/suspicious/noExplicitAny: rows are the view's business
  private _array: readonly any[] | null = null;
  private _render: readonly [owner: unknown, method: Method] | null = null;
  private _due: 'nothing' | 'window' | 'all' = 'nothing';
  /** Those in sight by their index, and those that wait to be used again. */
  private _cells: Cell<V>[] = [];
  private _spare: Cell<V>[] = [];
  /** Rendered beyond the edges while it scrolls, so that no frame has a whole line to render. */
  private _beyond: Cell<V>[] = [];
  /** The last movement, if the next is likely to be like it. */
  private _pace = 0;
  /** What is in sight of it, where something else does the scrolling. */
  private _part: readonly [from: number, length: number] | null = null;
  private _cellSize: Size | null = null;
  private _grid: ListGrid | null = null;
  private _direction: 'vertical' | 'horizontal' = 'vertical';
  private _repeatX = 0;
  private _repeatY = 0;
  private _spaceX = 0;
  private _spaceY = 0;

  constructor() {
    super();
    this._content = super.addChildAt(new Node(), 0);
    for (const { bar } of [this.across, this.down]) bar.on('scrollEnd', this, this.event, ['scrollEnd']);
  }

  get direction(): 'vertical' | 'horizontal' {
    return this._direction;
  }
  set direction(direction: 'vertical' | 'horizontal') {
    this._direction = direction;
    this._refit();
  }
  /** Columns, and below rows: as many as the size has room for, unless they are set. */
  get repeatX(): number {
    return this._repeatX || this._inSight('horizontal', this.hasWidth ? this.width : 0);
  }
  set repeatX(columns: number) {
    this._repeatX = columns;
    this._refit();
  }
  get repeatY(): number {
    return this._repeatY || this._inSight('vertical', this.hasHeight ? this.height : 0);
  }
  set repeatY(rows: number) {
    this._repeatY = rows;
    this._refit();
  }
  get spaceX(): number {
    return this._spaceX;
  }
  set spaceX(space: number) {
    this._spaceX = space;
    this._refit();
  }
  get spaceY(): number {
    return this._spaceY;
  }
  set spaceY(space: number) {
    this._spaceY = space;
    this._refit();
  }
  get cellWidth(): number {
    return this._measured.width;
  }
  get cellHeight(): number {
    return this._measured.height;
  }
  /** A class registered under this name holds the cells instead of a plain node. */
  set contentKind(kind: string) {
    const of = classes.get(kind) as (new () => Node) | undefined;
    if (!of) return;
    this._content.destroy();
    this._content = super.addChildAt(new of(), 0);
  }

  get scrollBar(): ScrollBar {
    return this._main.bar;
  }
  // biome-ignore lint/suspicious/noExplicitAny: the caller knows what its rows are
  get array(): readonly any[] | null {
    return this._array;
  }
  // biome-ignore lint/suspicious/noExplicitAny: the caller knows what its rows are
  set array(array: readonly any[] | null) {
    this._array = array;
    this.refresh();
  }
  // biome-ignore lint/suspicious/noExplicitAny: the caller knows what its rows are
  onRender<T>(owner: T, method: (this: T, cell: Cell<V, any>, index: number) => void): this {
    this._render = [owner, method as Method];
    if (this._array) this._ask('all');
    return this;
  }
  /** Renders again what the array holds now. */
  refresh(): void {
    this._refit();
    this._ask('all');
  }

  /** For a list that lies at its whole length on a sheet that scrolls: the sheet's window, which may be beside it. */
  showPart(from: number, length: number): void {
    if (this._part) this._moved(from - this._part[0]);
    this._part = [from, length];
    this._ask('window');
  }
  /** Lists of one template hand each other the cells they can spare. Before it has rows; they are destroyed together. */
  shareCellsWith(other: List<V>): void {
    this._spare = other._spare;
  }

  /** The cells that exist now. */
  get cells(): readonly Cell<V>[] {
    this._renderDue();
    // Who changes the cells in sight would miss the others.
    this._rest();
    return this._cells;
  }
  /** None when that row is out of sight. */
  cell(index: number): Cell<V> | null {
    return this.cells.find((cell) => cell.index === index) ?? null;
  }
  /** A finger that comes between new rows and the next update must not meet the cells of the old ones. */
  override hit(x: number, y: number): Node | null {
    if (this.visible && this._due === 'all') this._renderDue();
    return super.hit(x, y);
  }
  /** The first index in sight. */
  get startIndex(): number {
    return this._window()[0];
  }
  /** At once without a time. An index out of range is held in it. */
  scrollTo(index: number, ms = 0): void {
    this.halt();
    const { bar } = this._main;
    const value = this._grid ? Math.floor(index / this._grid.across) * this._grid.lineStep : 0;
    if (ms > 0) tweens.to(bar, { value: Math.min(bar.max, Math.max(0, value)) }, ms, { ease: cubicOut });
    else bar.value = value;
    this.placeContent();
  }

  override destroy(): void {
    super.destroy();
    for (const cell of this._spare.splice(0)) cell.destroy();
    this._cells = [];
    this._beyond = [];
  }

  private get _vertical(): boolean {
    return this._direction === 'vertical';
  }
  private get _main(): Glide {
    return this._vertical ? this.down : this.across;
  }
  private get _measured(): Size {
    if (this._cellSize) return this._cellSize;
    const cell = this.makeCell();
    this._spare.push(cell);
    this._cellSize = { width: cell.width * Math.abs(cell.scaleX), height: cell.height * Math.abs(cell.scaleY) };
    return this._cellSize;
  }
  private _inSight(direction: 'vertical' | 'horizontal', room: number): number {
    const [size, gap] = direction === 'vertical' ? [this.cellHeight, this._spaceY] : [this.cellWidth, this._spaceX];
    if (room > 0) return fitting(room, size + gap, gap);
    return direction === this._direction && this._grid ? this._grid.lines : 1;
  }

  protected override contentSize(): Readonly<Size> {
    if (!this._grid) return super.contentSize();
    const { across, crossStep, lineStep, length } = this._grid;
    if (this._vertical)
      return {
        width: across * crossStep - this._spaceX,
        height: this._repeatY ? this._repeatY * lineStep - this._spaceY : length,
      };
    return {
      width: this._repeatX ? this._repeatX * lineStep - this._spaceX : length,
      height: across * crossStep - this._spaceY,
    };
  }
  protected override resized(): void {
    super.resized();
    this._refit();
  }
  /** After the number of rows, the size or the shape changed. */
  private _refit(): void {
    if (this.destroyed || (!this._array && !this._grid)) return;
    const vertical = this._vertical;
    const sized = vertical ? this.hasWidth : this.hasHeight;
    const grid = listGrid({
      vertical,
      cell: this._measured,
      spaceX: this._spaceX,
      spaceY: this._spaceY,
      room: sized ? (vertical ? this.width : this.height) : 0,
      repeat: vertical ? this._repeatX : this._repeatY,
      count: this._array?.length ?? 0,
    });
    const grown = grid.length !== this._grid?.length;
    this._grid = grid;
    // Without a size of its own it is as large as its cells.
    if (grown && !(this.hasWidth && this.hasHeight)) super.resized();
    this.fitBars(vertical ? 0 : grid.length, vertical ? grid.length : 0);
    this._ask('window');
  }

  protected override placeContent(): void {
    this._moved(this._main.offset + (this._vertical ? this._content.y : this._content.x));
    this._content.x = -this.across.offset;
    this._content.y = -this.down.offset;
    const [from, end] = this._window();
    if (this._cells.length !== end - from || this._cells[0]?.index !== from) this._ask('window');
  }
  private _moved(way: number): void {
    if (way === 0 || !this._grid || this._grid.across === 1) return;
    this._pace = Math.abs(way) < this._grid.lineStep ? way : 0;
    this._ask('window');
  }
  private _window(indexes = inWindow): readonly [from: number, end: number] {
    if (!this._grid) return [0, 0];
    const [from, length] = this._part ?? [this._main.offset, this._vertical ? this.height : this.width];
    return indexes(this._grid, from, length, this._array?.length ?? 0);
  }

  private _ask(due: 'window' | 'all'): void {
    if (this._due !== 'all') this._due = due;
    timers.callLater(this, this._renderDue);
  }
  private _renderDue(): void {
    const due = this._due;
    if (due === 'nothing' || this.destroyed) return;
    this._due = 'nothing';
    const [from, end] = this._window();
    const [first, last] = this._reach(due === 'all');
    const held = [...this._cells, ...this._beyond];
    const kept = held.filter((cell) => cell.index >= first && cell.index < last);
    const free = held.filter((cell) => !kept.includes(cell));
    const fresh = new Set<Cell<V>>();
    const cells: Cell<V>[] = [];
    for (let index = first; index < last; index++) {
      let cell = kept.find((one) => one.index === index);
      if (!cell) {
        cell = free.pop() ?? this._spare.pop() ?? this.makeCell();
        cell.visible = true;
        fresh.add(cell);
      }
      this._place(cell, index);
      cells.push(cell);
    }
    this._putAside(free);
    this._cells = cells.slice(from - first, end - first);
    this._beyond = cells.filter(({ index }) => index < from || index >= end);
    if (this._pace !== 0) timers.once(REST, this, this._rest);
    for (const cell of cells) {
      // A renderer may close the whole view.
      if (this.destroyed) return;
      if (due === 'all' || fresh.has(cell)) this._fill(cell);
      // A new one comes onto the stage with its row, so that its scripts know it when they wake.
      if (cell.parent !== this._content) this._content.addChild(cell);
    }
  }
  /** The window, and what is about to enter it. Behind it cells leave one by one, each as it is needed in front. */
  private _reach(anew: boolean): readonly [from: number, end: number] {
    const [from, end] = this._window();
    if (anew) this._pace = 0;
    if (this._pace === 0) return [from, end];
    const [first, last] = this._window(aroundWindow);
    const held = [...this._cells, ...this._beyond].map(({ index }) => index);
    return this._pace > 0
      ? [Math.max(first, Math.min(from, ...held)), last]
      : [first, Math.min(last, Math.max(end - 1, ...held) + 1)];
  }
  private _rest(): void {
    this._pace = 0;
    this._putAside(this._beyond.splice(0));
  }
  private _putAside(cells: readonly Cell<V>[]): void {
    for (const cell of cells) cell.visible = false;
    this._spare.push(...cells);
  }
  private _place(cell: Cell<V>, index: number): void {
    const { across, crossStep, lineStep } = this._grid!;
    const cross = (index % across) * crossStep;
    const line = Math.floor(index / across) * lineStep;
    cell.index = index;
    cell.x = (this._vertical ? cross : line) + cell.pivotX * Math.abs(cell.scaleX);
    cell.y = (this._vertical ? line : cross) + cell.pivotY * Math.abs(cell.scaleY);
  }
  private _fill(cell: Cell<V>): void {
    cell.dataSource = this._array?.[cell.index];
    if (this._render) call('list', this._render[0], this._render[1], [cell, cell.index]);
  }
}
