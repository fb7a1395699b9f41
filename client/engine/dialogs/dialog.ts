import type { PointerEvent } from '../input/pointer';
import type { Node } from '../nodes/node';
import { View } from '../nodes/view';
import { type DialogEffect, grow, shrink } from './dialogEffects';
import { dialogs } from './dialogs';

type DialogStatus = 'closed' | 'opening' | 'opened' | 'closing';

/**
 * A view that the dialog layer shows, above a dim mask when it is modal. It may also be added to any node by hand: then
 * it has neither mask nor effects, and closes all the same.
 */
export class Dialog extends View {
  status: DialogStatus = 'closed';
  /** Whether a mask lies behind it; set by the way it is opened. */
  modal = false;
  /** How it comes and goes; null is at once. */
  openEffect: DialogEffect | null = grow;
  closeEffect: DialogEffect | null = shrink;
  /** A full-screen picture some dialogs have behind their frame; hidden while an effect runs. */
  declare imgbg?: Node;
  /** Where it is empty, a tap reaches the mask. */
  override mouseThrough = true;
  /** Class-wide: whether a tap on the mask closes it, and how dark the mask is. */
  static modalClose?: boolean;
  static modalAlpha?: number;

  /** Opens it above a mask. */
  popup(closeOther = false, showEffect = true): void {
    dialogs.show(this, true, closeOther, showEffect);
  }
  /** Opens it without one. */
  show(closeOther = false, showEffect = true): void {
    dialogs.show(this, false, closeOther, showEffect);
  }
  /** Twice is harmless. */
  override close(type?: string): void {
    dialogs.close(this, type);
  }

  // The layer follows what changes on an open dialog: some stay hidden, and so does their mask, until data came.
  override get visible(): boolean {
    return super.visible;
  }
  override set visible(visible: boolean) {
    if (visible === super.visible) return;
    super.visible = visible;
    if (dialogs.holds(this)) dialogs.placeMask();
  }
  override get zOrder(): number {
    return super.zOrder;
  }
  override set zOrder(zOrder: number) {
    if (zOrder === super.zOrder) return;
    super.zOrder = zOrder;
    if (dialogs.holds(this)) dialogs.sort();
  }
  override removeSelf(): this {
    const held = dialogs.holds(this);
    super.removeSelf();
    if (held) dialogs.placeMask();
    return this;
  }

  override destroy(): void {
    dialogs.endEffect(this);
    super.destroy();
  }

  /** A tapped node named "close", at any depth, closes it. */
  override handlePointer(event: PointerEvent): void {
    if (event.type !== 'click') return;
    let named = false;
    let node: Node | null = event.target;
    for (; node && node !== this; node = node.holder) {
      // The nearest dialog answers alone.
      if (node instanceof Dialog) return;
      named ||= node.name === 'close';
    }
    if (named && node) this.close('close');
  }
}
