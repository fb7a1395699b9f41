import { type Effect, type Texture, ViewContainer } from 'pixi.js';
import type { Peer } from '../nodes/backend';
import type { Node } from '../nodes/node';
import { Clip } from './clip';
import type { Entry } from './letters';
import { Mask } from './mask';
import { Quad } from './quad';
import { Look } from './quadShader';

/** What the renderer holds for a node: its place, and the rectangles that it shows below its children. */
export class NodeView extends ViewContainer implements Peer {
  override readonly renderPipeId = 'quads';
  override readonly batched = true;
  /** Those that are not used now are empty: the count changes often, the order of drawing should not. */
  readonly quads: Quad[] = [];
  used = 0;
  /** How many of them the batcher knows. */
  standing = 0;
  /** Gray and light, of its own or of a parent. */
  look = 0;
  /** Texts that it shows. */
  readonly entries: Entry[] = [];
  readonly node: Node;
  private readonly _paint: (view: NodeView) => void;
  private _stale = true;
  private _clip: Clip | null = null;
  private _mask: Mask | null = null;

  constructor(node: Node, paint: (view: NodeView) => void) {
    super({});
    this.allowChildren = true;
    this.node = node;
    this._paint = paint;
  }

  place(): void {
    const { node } = this;
    this.position.set(node.x, node.y);
    this.pivot.set(node.pivotX, node.pivotY);
    this.scale.set(node.scaleX, node.scaleY);
    this.angle = node.rotation;
    this.alpha = node.alpha;
    this.visible = node.visible;
    this.inheritLook();
    this.includeInBuild = !node.isMask;
    this._clip = this._switch(this._clip, node.clipped, Clip);
    this._mask = this._switch(this._mask, node.mask !== null, Mask);
  }
  private _switch<E extends Effect>(effect: E | null, on: boolean, of: new (view: NodeView) => E): E | null {
    if (on === (effect !== null)) return effect;
    if (effect) this.removeEffect(effect);
    const made = on ? new of(this) : null;
    if (made) this.addEffect(made);
    return made;
  }

  /** Puts the children's views in the order of the nodes. */
  order(): void {
    let index = -1;
    for (const child of this.node.children) {
      const view = child.peer as NodeView | null;
      if (!view || this.children[++index] === view) continue;
      this.addChildAt(view, index);
      view.inheritLook();
    }
  }

  inheritLook(): void {
    const own = (this.node.looksGray ? Look.gray : 0) | (this.node.blend === 'add' ? Look.light : 0);
    const look = own | ((this.parent as NodeView | null)?.look ?? 0);
    if (look === this.look) return;
    this.look = look;
    this.onViewUpdate();
    for (const child of this.children) (child as NodeView).inheritLook();
  }

  /** Asks the node again what it shows, if and when it is seen. */
  repaint(): void {
    this._stale = true;
    this.onViewUpdate();
  }
  refresh(): void {
    if (!this._stale) return;
    this._stale = false;
    this.used = 0;
    // The old texts are given back last, since most of them are shown again.
    const before = this.entries.splice(0);
    this._paint(this);
    for (const entry of before) entry.release();
    for (let i = this.used; i < this.quads.length; i++) {
      const quad = this.quads[i]!;
      quad.bounds.maxX = quad.bounds.minX;
      quad.texture = this.quads[0]!.texture;
    }
  }

  /** The next rectangle, as plain as a new one. */
  quad(texture: Texture, minX: number, minY: number, maxX: number, maxY: number): Quad {
    let quad = this.quads[this.used];
    if (!quad) this.quads.push((quad = new Quad(this, texture)));
    this.used++;
    quad.texture = texture;
    quad.bounds.minX = minX;
    quad.bounds.minY = minY;
    quad.bounds.maxX = maxX;
    quad.bounds.maxY = maxY;
    quad.matrix = null;
    quad.color = 0xffffff;
    quad.alpha = 1;
    quad.light = quad.sharp = false;
    return quad;
  }

  override destroy(): void {
    if (this.destroyed) return;
    for (const entry of this.entries.splice(0)) entry.release();
    super.destroy();
  }
  /** Asked for masks only; even one whose picture has not come hides what it masks. */
  protected override updateBounds(): void {
    const { width, height } = this.node;
    this._bounds.set(0, 0, Math.max(1, width), Math.max(1, height));
  }
}
