import { Changed } from './backend';
import type { Drawing } from './drawing';
import type { Size } from './placed';
import { Skinned } from './skinned';

type Grid = readonly [top: number, right: number, bottom: number, left: number];

/** A picture from an atlas or a single file. */
export class Picture extends Skinned {
  private _sizeGrid = '';
  private _grid: Grid | null = null;
  private _tiled = false;

  /** Margins that are not stretched: "top,right,bottom,left". */
  get sizeGrid(): string {
    return this._sizeGrid;
  }
  set sizeGrid(sizeGrid: string) {
    if (sizeGrid === this._sizeGrid) return;
    this._sizeGrid = sizeGrid;
    this._grid = readGrid(sizeGrid);
    this.touch(Changed.drawing);
  }
  get tiled(): boolean {
    return this._tiled;
  }
  set tiled(tiled: boolean) {
    if (tiled === this._tiled) return;
    this._tiled = tiled;
    this.touch(Changed.drawing);
  }

  override drawing(): Drawing | null {
    if (!this.frame) return null;
    const { width, height } = this;
    // The one that is shown: a button tells another one to its readers while it is selected.
    return { kind: 'picture', skin: super.skin, width, height, grid: this._grid, tiled: this._tiled };
  }
  protected override contentSize(): Readonly<Size> {
    const { frame } = this;
    return frame ? { width: frame.fullWidth, height: frame.fullHeight } : super.contentSize();
  }
}

function readGrid(text: string): Grid | null {
  const [top, right, bottom, left] = text.split(',').map(Number);
  return top === undefined || Number.isNaN(top) ? null : [top, right || 0, bottom || 0, left || 0];
}
