import type { WebGLRenderer } from 'pixi.js';
import type { Node } from '../nodes/node';
import { Batches } from './batches';
import { Mask } from './mask';
import type { NodeView } from './nodeView';
import type { Painter } from './paint';
import { Placement } from './placement';

/**
 * Puts the quads of all views that are seen together, anew for each drawing. Keeping the order from one to the next
 * would spare little, and the frame in which a list gets a row would pay for it: this way all frames cost alike.
 */
export class Composer {
  private readonly _renderer: WebGLRenderer;
  private readonly _painter: Painter;
  private readonly _batches: Batches;
  private readonly _stage = new Placement([0, 0, 0, 0]);

  constructor(renderer: WebGLRenderer, painter: Painter) {
    this._renderer = renderer;
    this._painter = painter;
    this._batches = new Batches(renderer);
  }

  draw(root: NodeView): void {
    const { width, height } = this._renderer.screen;
    this._stage.box = [0, 0, width, height];
    this._gather(root, this._stage, this._batches);
    this._batches.flush();
  }

  private _gather(view: NodeView, holder: Placement, into: Batches): void {
    const on = holder.enter(view);
    if (view.clipped) on.box = on.boxOf(view.node);
    if (view.hasMask && !this._cover(view, on)) return;
    view.refresh(this._painter);
    const { quads, used, children } = view;
    if (on.alpha > 0) for (let i = 0; i < used; i++) into.add(quads[i]!, on);
    for (let i = 0; i < children.length; i++) {
      const child = children[i]!;
      if (child.visible && !child.isMask) this._gather(child, on, into);
    }
  }

  /** Draws the mask of a view and lays it on it. False if that leaves nothing, as a mask does that is not on the stage. */
  private _cover(view: NodeView, on: Placement): boolean {
    const shape = view.node.mask?.peer as NodeView | null | undefined;
    if (!shape?.visible) return false;
    const holder = this._placeOf(shape.node.holder);
    const box = holder.enter(shape).boxOf(shape.node, on.box);
    const [left, top, right, bottom] = box;
    if (left === right || top === bottom) return false;

    const mask = (view.mask ??= new Mask(this._renderer));
    // Only its place counts: the fading of the view around it reaches what it masks anyway.
    Object.assign(holder, { tx: holder.tx - left, ty: holder.ty - top, alpha: 1, look: 0 });
    holder.box = [0, 0, right - left, bottom - top];
    this._gather(shape, holder, mask.batches);
    mask.flush(box);
    on.box = box;
    on.mask = mask;
    return true;
  }
  private _placeOf(node: Node | null): Placement {
    return node ? this._placeOf(node.holder).enter(node.peer as NodeView) : new Placement(this._stage.box);
  }
}
