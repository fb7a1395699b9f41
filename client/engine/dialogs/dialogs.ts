import { EventSource } from '../base/events';
import { call } from '../base/guard';
import { onReset } from '../base/reset';
import { Node } from '../nodes/node';
import { stage } from '../nodes/stage';
import { tweens } from '../time/tweens';
import type { Dialog } from './dialog';
import type { DialogEffect } from './dialogEffects';
import { DialogMask } from './dialogMask';

/** Dialogs with a smaller z-order share one layer at that place; the others lie on the stage at their own. */
const OWN_PLACE = 300;
const SHARED_PLACE = 1000;

/** Holds dialogs on the stage. */
class Layer extends Node {
  override readonly name = 'dialogLayer';
}

/** What an effect moves; it is put back when the effect ends. */
interface Look {
  scaleX: number;
  scaleY: number;
  alpha: number;
  background: boolean;
}

/** All open dialogs, by rising z-order. Events: open and close {dialog}; close without one when all closed at once. */
export class Dialogs extends EventSource {
  /** Run before both effects and after closing, for every dialog. */
  beforeOpening: (dialog: Dialog) => void = () => {};
  beforeClosing: (dialog: Dialog) => void = () => {};
  afterClosed: (dialog: Dialog) => void = () => {};

  private _layers: Layer[] = [];
  private _mask: DialogMask | null = null;
  private readonly _effects = new Map<Dialog, Look>();

  /** From the lowest to the topmost. */
  open(): readonly Dialog[] {
    return this._layers.flatMap((layer) => layer.children.filter((child) => child !== this._mask) as Dialog[]);
  }
  top(): Dialog | undefined {
    return this.open().at(-1);
  }
  /** Not one that somebody added to another node by hand. */
  holds(dialog: Dialog): boolean {
    return dialog.holder instanceof Layer;
  }

  /** Opens a dialog, or once more one that is open; called as its `popup` or `show`. */
  show(dialog: Dialog, modal: boolean, closeOther: boolean, showEffect: boolean): void {
    if (dialog.destroyed) return;
    if (closeOther) this._closeAllBut(dialog);
    const again = dialog.status === 'opened' && this.holds(dialog);
    this.endEffect(dialog);
    dialog.modal = modal;
    dialog.status = 'opening';
    this._layer(dialog.zOrder).addChild(dialog);
    center(dialog);
    this.placeMask();
    this.event('open', { dialog });
    // A listener may have closed it at once.
    if (dialog.status !== 'opening' || !this.holds(dialog)) return;
    const opened = () => {
      dialog.status = 'opened';
      call('dialog opened', dialog, dialog.onOpened);
    };
    if (showEffect && !again && dialog.openEffect) this._play(dialog, dialog.openEffect, this.beforeOpening, opened);
    else opened();
  }

  close(dialog: Dialog, type?: string): void {
    if (dialog.status === 'closing' || !dialog.holder) return;
    this.endEffect(dialog);
    dialog.status = 'closing';
    if (dialog.closeEffect && this.holds(dialog))
      this._play(dialog, dialog.closeEffect, this.beforeClosing, () => this._closed(dialog, type));
    else this._closed(dialog, type);
  }
  closeAll(): void {
    this._closeAllBut(null);
  }

  /** Lays every dialog where its z-order belongs, after one changed. */
  sort(): void {
    for (const dialog of this.open()) {
      const layer = this._layer(dialog.zOrder);
      if (dialog.holder !== layer) layer.addChild(dialog);
    }
    this.placeMask();
  }
  /** The mask lies behind the topmost modal dialog that can be seen. */
  placeMask(): void {
    const masked = this.open().findLast((dialog) => dialog.modal && dialog.visible) ?? null;
    if (masked) this._mask ??= new DialogMask();
    this._mask?.lieBehind(masked);
  }

  reset(): void {
    this.offAll();
    this._layers = [];
    this._mask = null;
    this._effects.clear();
    this.beforeOpening = this.beforeClosing = this.afterClosed = () => {};
  }

  private _layer(zOrder: number): Layer {
    const place = zOrder < OWN_PLACE ? SHARED_PLACE : zOrder;
    const known = this._layers.find((layer) => layer.zOrder === place);
    if (known) return known;
    const layer = new Layer();
    layer.zOrder = place;
    this._layers.push(stage.addChild(layer));
    this._layers.sort((a, b) => a.zOrder - b.zOrder);
    stage.on('resize', this, this._resized);
    return layer;
  }
  private _resized(): void {
    for (const dialog of this.open()) center(dialog);
    this.placeMask();
  }

  private _closed(dialog: Dialog, type?: string): void {
    const held = this.holds(dialog);
    this._leave(dialog, type);
    // Whoever heard of the end may have opened it again.
    if (dialog.holder) return;
    if (held) this.event('close', { dialog });
    if (dialog.autoDestroyAtClosed && !dialog.holder) dialog.destroy();
  }
  private _closeAllBut(kept: Dialog | null): void {
    const closing = this.open().filter((dialog) => dialog !== kept);
    if (closing.length === 0) return;
    for (const dialog of closing) {
      this.endEffect(dialog);
      this._leave(dialog);
    }
    this.event('close');
    for (const dialog of closing) if (dialog.autoDestroyAtClosed && !dialog.holder) dialog.destroy();
  }
  private _leave(dialog: Dialog, type?: string): void {
    dialog.removeSelf();
    dialog.status = 'closed';
    call('dialog closed', dialog, this.afterClosed, [dialog]);
    call('dialog closed', dialog, dialog.onClosed, [type]);
  }

  private _play(dialog: Dialog, effect: DialogEffect, before: (dialog: Dialog) => void, done: () => void): void {
    const { scaleX, scaleY, alpha, imgbg } = dialog;
    const look: Look = { scaleX, scaleY, alpha, background: imgbg?.visible ?? false };
    this._effects.set(dialog, look);
    if (imgbg) imgbg.visible = false;
    call('dialog effect', dialog, before, [dialog]);
    call('dialog effect', dialog, effect, [
      dialog,
      () => {
        // It may have been closed or opened again meanwhile.
        if (this._effects.get(dialog) !== look) return;
        this.endEffect(dialog);
        if (this.holds(dialog)) done();
      },
    ]);
  }
  /** Puts the dialog back to how it looked before the effect, wherever that is. */
  endEffect(dialog: Dialog): void {
    const look = this._effects.get(dialog);
    if (!look) return;
    this._effects.delete(dialog);
    tweens.clearAll(dialog);
    const { background, ...rest } = look;
    Object.assign(dialog, rest);
    if (dialog.imgbg) dialog.imgbg.visible = background;
    if (this.holds(dialog)) center(dialog);
  }
}

function center(dialog: Dialog): void {
  dialog.x = Math.round((stage.width - dialog.width) / 2 + dialog.pivotX);
  dialog.y = Math.round((stage.height - dialog.height) / 2 + dialog.pivotY);
}

export const dialogs = new Dialogs();
onReset(() => dialogs.reset());
