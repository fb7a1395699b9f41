import type { Size } from '../nodes/placed';
import type { Mask } from './mask';
import type { NodeView } from './nodeView';
import { sharpen } from './screen';
import type { Area } from './sight';

/** All that a view has from its own place and those of its holders, while it is being drawn. */
export class Placement {
  /** From its units to those of the stage. */
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  tx = 0;
  ty = 0;
  alpha = 1;
  look = 0;
  /** Nothing is drawn outside of it. */
  box: Area;
  mask: Mask | null = null;
  private _inner: Placement | null = null;

  constructor(box: Area) {
    this.box = box;
  }

  /** That of a child. It holds until the next child is entered: a drawing needs only one for each depth. */
  enter(view: NodeView): Placement {
    const { a, b, c, d } = this;
    const inner = (this._inner ??= new Placement(this.box));
    inner.a = a * view.a + c * view.b;
    inner.b = b * view.a + d * view.b;
    inner.c = a * view.c + c * view.d;
    inner.d = b * view.c + d * view.d;
    inner.tx = a * view.tx + c * view.ty + this.tx;
    inner.ty = b * view.tx + d * view.ty + this.ty;
    inner.alpha = this.alpha * view.alpha;
    inner.look = this.look | view.look;
    inner.box = this.box;
    inner.mask = this.mask;
    return inner;
  }

  /** What a node of this size has of `outer`, on whole pixels. One that is turned has the box around it. */
  boxOf({ width, height }: Size, outer = this.box): Area {
    const { a, b, c, d, tx, ty } = this;
    const left = Math.max(outer[0], sharpen(tx + Math.min(0, a * width) + Math.min(0, c * height)));
    const top = Math.max(outer[1], sharpen(ty + Math.min(0, b * width) + Math.min(0, d * height)));
    const right = Math.min(outer[2], sharpen(tx + Math.max(0, a * width) + Math.max(0, c * height)));
    const bottom = Math.min(outer[3], sharpen(ty + Math.max(0, b * width) + Math.max(0, d * height)));
    return [left, top, Math.max(left, right), Math.max(top, bottom)];
  }
}
