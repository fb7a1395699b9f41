import type { Frame } from '../loading/atlas';
import { loader } from '../loading/loader';
import { Node } from './node';

/** A node that shows a picture, or parts of one, as soon as it has come. */
export abstract class Skinned extends Node {
  private _skin = '';

  /** The picture's address, in an atlas or as a file. An empty or missing one shows nothing. */
  get skin(): string {
    return this._skin;
  }
  set skin(skin: string) {
    const set = skin ?? '';
    if (set === this._skin) return;
    this._skin = set;
    this.resized();
    if (set !== '' && !this.frame) void this._await(set);
  }
  /** Where the picture lies; none until it has come. */
  protected get frame(): Frame | undefined {
    return loader.frame(this._skin);
  }
  /** A later skin wins over an earlier load. */
  private async _await(skin: string): Promise<void> {
    await loader.load(skin);
    if (this._skin === skin && !this.destroyed) this.resized();
  }
}
