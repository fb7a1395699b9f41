import { Node } from '../nodes/node';
import { stage } from '../nodes/stage';
import type { Dialog } from './dialog';

/** Where the dialog's class does not say how dark it is. */
const DARKNESS = 0.8;

/** Dims everything behind one dialog and closes it with a tap, unless its class forbids that. */
export class DialogMask extends Node {
  private _dialog: Dialog | null = null;

  constructor() {
    super();
    this.name = 'dialogMask';
    this.mouseEnabled = true;
    this.on('click', this, this._tapped);
  }
  /** Without a dialog it goes away. */
  lieBehind(dialog: Dialog | null): void {
    this._dialog = dialog;
    if (!dialog?.holder) {
      this.removeSelf();
      return;
    }
    this._cover(stage.width, stage.height);
    this.alpha = classOf(dialog).modalAlpha ?? DARKNESS;
    const { holder } = dialog;
    if (holder.childAt(holder.indexOf(dialog) - 1) === this) return;
    this.removeSelf();
    this.zOrder = dialog.zOrder;
    holder.addChildAt(this, holder.indexOf(dialog));
  }

  private _cover(width: number, height: number): void {
    if (width === this.width && height === this.height) return;
    this.setSize(width, height);
    this.graphics.clear().rect(0, 0, width, height, '#000000');
  }
  private _tapped(): void {
    const dialog = this._dialog;
    if (dialog && classOf(dialog).modalClose !== false) dialog.close();
  }
}

const classOf = (dialog: Dialog) => dialog.constructor as typeof Dialog;
