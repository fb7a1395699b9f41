import { Node } from './node';

/** The root of a plain page. Its opening and closing are announced by whoever shows it. */
export class View extends Node {
  /** Otherwise it is kept to be shown again. */
  autoDestroyAtClosed = false;

  close(_type?: string): void {
    if (!this.parent) return;
    this.removeSelf();
    if (this.autoDestroyAtClosed) this.destroy();
  }
  onOpened(_argument?: unknown): void {}
  onClosed(_type?: string): void {}
}
