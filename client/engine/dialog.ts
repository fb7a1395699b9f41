import { Node } from './node';
import { unbuilt } from './unbuilt';

export type DialogStatus = 'closed' | 'opening' | 'opened' | 'closing';

/** A view that the dialog layer shows, above a dim mask when it is modal. */
export class Dialog extends Node {
  declare status: DialogStatus;
  declare autoDestroyAtClosed: boolean;
  /** A full-screen picture some dialogs have behind their frame; hidden while an animation runs. */
  declare imgbg?: Node;
  /** Class-wide: whether a tap on the mask closes it, and how dark the mask is. */
  static modalClose?: boolean;
  static modalAlpha?: number;

  /** Opens it above a mask. */
  popup(_closeOther = false, _showEffect = true): void {
    unbuilt();
  }
  /** Opens it without one. */
  show(_closeOther = false, _showEffect = true): void {
    unbuilt();
  }
  close(_type = ''): void {
    unbuilt();
  }
  onOpened(_argument?: unknown): void {}
  onClosed(_type?: string): void {}
}
