import type { Texture } from 'pixi.js';
import { fault } from '../base/guard';
import type { Peer } from '../nodes/backend';
import type { Node } from '../nodes/node';
import type { Entry } from './letters';
import type { Mask } from './mask';
import type { Painter } from './paint';
import { Quad } from './quad';
import { Look } from './quadShader';

/**
 * What the renderer holds for a node: its place, and the rectangles that it shows below its children. Nodes come in
 * hundreds of classes and views in one, which is why each drawing can afford to visit all of these.
 */
export class NodeView implements Peer {
  readonly node: Node;
  holder: NodeView | null = null;
  children: readonly NodeView[] = [];
  destroyed = false;

  /** Its place is new since the last drawing, and so are those of all below it. */
  moved = true;
  /** Something about it or below it is new. */
  stirred = true;
  /** Where its quads and those below it began in the last drawing, from the first of its holder's, and how many. */
  first = 0;
  count = 0;
  /** They lie in one stretch, without an edge or a mask of their own. */
  whole = false;

  /** From its units to those of its holder. */
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  tx = 0;
  ty = 0;
  alpha = 1;
  /** Gray and light; its children share them. */
  look = 0;
  visible = false;
  clipped = false;
  isMask = false;
  hasMask = false;
  /** Made when it is first drawn with one. */
  mask: Mask | null = null;

  /** The first `used` of them are shown. */
  readonly quads: Quad[] = [];
  used = 0;
  /** Texts that it shows. */
  entries: Entry[] = [];
  private _stale = true;

  constructor(node: Node) {
    this.node = node;
  }

  place(): void {
    const { node } = this;
    const { scaleX, scaleY, pivotX, pivotY } = node;
    const turn = (node.rotation * Math.PI) / 180;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    this.a = cos * scaleX;
    this.b = sin * scaleX;
    this.c = -sin * scaleY;
    this.d = cos * scaleY;
    this.tx = node.x - pivotX * this.a - pivotY * this.c;
    this.ty = node.y - pivotX * this.b - pivotY * this.d;
    this.alpha = Math.min(1, Math.max(0, node.alpha));
    this.look = (node.looksGray ? Look.gray : 0) | (node.blend === 'add' ? Look.light : 0);
    this.visible = node.visible;
    this.clipped = node.clipped;
    this.isMask = node.isMask;
    this.hasMask = node.mask !== null;
    this.moved = true;
  }

  /** Puts the children's views in the order of the nodes. */
  order(): void {
    const children: NodeView[] = [];
    for (const { peer } of this.node.children) if (peer) children.push(peer as NodeView);
    this.children = children;
    for (const child of children) {
      if (child.holder === this) continue;
      child.holder = this;
      child.moved = child.stirred = true;
    }
  }

  /** Has the next drawing look at it again. */
  stir(): void {
    this.stirred = true;
    for (let view = this.holder; view && !view.stirred; view = view.holder) view.stirred = true;
  }

  /** Asks the node again what it shows, if and when it is seen. */
  repaint(): void {
    this._stale = true;
    this.stir();
  }
  refresh(painter: Painter): void {
    if (!this._stale) return;
    this._stale = false;
    this.used = 0;
    // The old texts are given back last, since most of them are shown again.
    const before = this.entries;
    this.entries = [];
    try {
      painter.paint(this);
    } catch (error) {
      // One node that cannot say what it shows leaves the others drawn.
      fault('drawing', this.node, error);
    }
    for (const entry of before) entry.release();
  }

  /** The next rectangle, as plain as a new one. */
  quad(texture: Texture, minX: number, minY: number, maxX: number, maxY: number): Quad {
    let quad = this.quads[this.used];
    if (!quad) this.quads.push((quad = new Quad(texture)));
    this.used++;
    quad.texture = texture;
    quad.minX = minX;
    quad.minY = minY;
    quad.maxX = maxX;
    quad.maxY = maxY;
    quad.matrix = null;
    quad.color = 0xffffff;
    quad.alpha = 1;
    quad.light = quad.sharp = false;
    return quad;
  }

  destroy(): void {
    this.destroyed = true;
    for (const entry of this.entries.splice(0)) entry.release();
    this.mask?.destroy();
    this.mask = null;
  }
}
