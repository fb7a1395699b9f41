import type { PointerEvent } from '../input/pointer';
import { Node } from '../nodes/node';
import { stage } from '../nodes/stage';
import { Button } from './button';
import { type Cell, List } from './list';

/** Above every view. */
const ABOVE = 15_000;
const MOST_IN_SIGHT = 8;
/** Behind the rows, whose rounded pictures would let the page shine through. */
const BACKING = '#2a170c';

/** A button that shows one of several words; a tap opens the list of them. Event: change (the index), by a tap only. */
export class ComboBox extends Button {
  private _labels: readonly string[] = [];
  private _selectedIndex = -1;
  private _open: Node | null = null;

  /** Separated by commas. */
  get labels(): string {
    return this._labels.join();
  }
  set labels(labels: string) {
    this._labels = labels === '' ? [] : labels.split(',');
    this.selectedIndex = this._selectedIndex;
  }
  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(index: number) {
    this._selectedIndex = index;
    this.label = this.selectedLabel;
  }
  get selectedLabel(): string {
    return this._labels[this._selectedIndex] ?? '';
  }

  override handlePointer({ type }: PointerEvent): void {
    if (type === 'click') this._openList();
  }
  override destroy(): void {
    this._open?.destroy();
    super.destroy();
  }

  /** Below the box, or above it where there is more room. A tap anywhere ends it. */
  private _openList(): void {
    const cover = new Node();
    cover.setSize(stage.width, stage.height);
    cover.zOrder = ABOVE;
    cover.on('click', cover, cover.destroy);
    const list = cover.addChild(new List());
    list.makeCell = () => this._makeRow();
    list.onRender(this, this._showRow).array = this._labels;
    const { x, y } = this.toStage(0, 0);
    const height = this.height * Math.min(this._labels.length, MOST_IN_SIGHT);
    list.setSize(this.width, height);
    list.x = x;
    list.y = y + this.height + height <= stage.height ? y + this.height : Math.max(0, y - height);
    cover.graphics.rect(list.x, list.y, this.width, height, BACKING);
    this._open = stage.addChild(cover);
  }
  private _makeRow(): Cell {
    const row = new Button();
    row.skin = this.skin;
    row.sizeGrid = this.sizeGrid;
    row.setSize(this.width, this.height);
    row.labelSize = this.labelSize;
    row.text.color = this.text.color;
    return Object.assign(row, { dataSource: '', index: 0 });
  }
  private _showRow(row: Cell, index: number): void {
    (row as unknown as Button).label = this._labels[index]!;
    row.offPointer().on('click', this, this._choose, [index]);
  }
  private _choose(index: number): void {
    if (index === this._selectedIndex) return;
    this.selectedIndex = index;
    this.event('change', index);
  }
}
