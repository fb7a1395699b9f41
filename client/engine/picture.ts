/*
 * Holds the name of a frame together with how to stretch or tile it, and describes them as plain
 * data in drawing(). Both drawing() and contentSize() ask the loader anew at each call, so a skin
 * may be set before its frame is loaded: it draws nothing until then, and _await calls resized()
 * once the load is done.
 */
import { Changed } from './backend';
import type { Drawing } from './drawing';
import { loader } from './loader';
import { Node } from './node';
import type { Size } from './placed';

type Grid = readonly [top: number, right: number, bottom: number, left: number];

/** A picture from an atlas or a single file. An empty or missing one shows nothing. */
export class Picture extends Node {
  private _skin = '';
  private _sizeGrid = '';
  private _grid: Grid | null = null;
  private _tiled = false;

  get skin(): string {
    return this._skin;
  }
  set skin(skin: string) {
    // Null and undefined count as the empty skin.
    const set = skin ?? '';
    if (set === this._skin) return;
    this._skin = set;
    this.resized();
    if (set !== '' && !loader.frame(set)) void this._await(set);
  }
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
    if (this._skin === '' || !loader.frame(this._skin)) return null;
    const { width, height } = this;
    return { kind: 'picture', skin: this._skin, width, height, grid: this._grid, tiled: this._tiled };
  }
  protected override contentSize(): Readonly<Size> {
    // Without a frame the size comes from the base class.
    const frame = this._skin === '' ? undefined : loader.frame(this._skin);
    return frame ? { width: frame.fullWidth, height: frame.fullHeight } : super.contentSize();
  }
  /** A later skin wins over an earlier load. */
  private async _await(skin: string): Promise<void> {
    await loader.load(skin);
    if (this._skin === skin && !this.destroyed) this.resized();
  }
}

function readGrid(text: string): Grid | null {
  const [top, right, bottom, left] = text.split(',').map(Number);
  // "4,8" becomes [4, 8, 0, 0]: later margins that are missing or unreadable count as 0, but an
  // unreadable first one drops the whole grid.
  return top === undefined || Number.isNaN(top) ? null : [top, right || 0, bottom || 0, left || 0];
}
