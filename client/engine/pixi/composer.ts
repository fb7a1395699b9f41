import type { WebGLRenderer } from 'pixi.js';
import type { Node } from '../nodes/node';
import { Batches } from './batches';
import { Mask } from './mask';
import type { NodeView } from './nodeView';
import type { Painter } from './paint';
import { Placement } from './placement';

/**
 * Puts the quads of all views that are seen together. What did not change since the last drawing is taken over from it
 * in stretches, so that a small motion on a full page costs little.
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
    this._gather(root, this._stage, this._batches, 0);
    this._batches.flush();
  }

  /** `before` is where its quads began in the last drawing; below 0, none of them are where they were. */
  private _gather(view: NodeView, holder: Placement, into: Batches, before: number): void {
    const on = holder.enter(view);
    const { moved, clipped, hasMask, children } = view;
    const start = into.count;
    view.moved = view.stirred = false;
    view.whole = !clipped && !hasMask;
    if (clipped) on.box = on.boxOf(view.node);
    if (hasMask && !this._cover(view, on)) {
      view.moved = true;
      return;
    }
    view.refresh(this._painter);
    if (on.alpha > 0) for (let i = 0; i < view.used; i++) into.add(view.quads[i]!, on);
    const known = moved ? -1 : before;
    for (let i = 0; i < children.length; i++) {
      const child = children[i]!;
      if (!child.visible || child.isMask) continue;
      const first = into.count;
      const from = known < 0 ? -1 : known + child.first;
      if (from >= 0 && child.whole && !child.stirred) into.repeat(from, child.count, on);
      else this._gather(child, on, into, from);
      child.first = first - start;
      view.whole &&= child.whole;
    }
    view.count = into.count - start;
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
    this._gather(shape, holder, mask.batches, -1);
    mask.flush(box);
    on.box = box;
    on.mask = mask;
    return true;
  }
  private _placeOf(node: Node | null): Placement {
    return node ? this._placeOf(node.holder).enter(node.peer as NodeView) : new Placement(this._stage.box);
  }
}
