import type { PointerEvent } from '../input/pointer';
import { Node } from '../nodes/node';
import { timers } from '../time/timers';
import type { ScrollBar } from './scrollBar';
import { ScrollBox } from './scrollBox';

/** A window over larger content that scrolls. What is added to it lies in its content. */
export class Panel extends ScrollBox {
  /** Its texts beyond the edges are drawn with those in sight, not in later frames: for a panel that has few. */
  paintsAhead = false;
  readonly content: Node;
  private _contentWidth = 0;
  private _contentHeight = 0;

  constructor() {
    super();
    this.content = super.addChildAt(new Node(), 0);
  }

  get hScrollBar(): ScrollBar {
    return this.across.bar;
  }
  get vScrollBar(): ScrollBar {
    return this.down.bar;
  }
  /** As far as the children reach, unless it is set. */
  get contentWidth(): number {
    return this._contentWidth || Math.max(0, ...this.content.children.map(rightEdge));
  }
  set contentWidth(width: number) {
    this._contentWidth = width;
    this.refresh();
  }
  get contentHeight(): number {
    return this._contentHeight || Math.max(0, ...this.content.children.map(lowerEdge));
  }
  set contentHeight(height: number) {
    this._contentHeight = height;
    this.refresh();
  }
  /** Looks how large the content is now; it does so by itself at the end of an update that added something. */
  refresh(): void {
    if (this.destroyed) return;
    const { contentWidth, contentHeight } = this;
    this.content.setSize(Math.max(contentWidth, this.width), Math.max(contentHeight, this.height));
    this.fitBars(contentWidth, contentHeight);
  }

  override addChild<T extends Node>(child: T): T {
    return this.addChildAt(child, this.content.children.length);
  }
  override addChildAt<T extends Node>(child: T, index: number): T {
    timers.callLater(this, this.refresh);
    return this.content.addChildAt(child, index);
  }
  override childAt(index: number): Node | undefined {
    return this.content.childAt(index);
  }
  override indexOf(child: Node): number {
    return this.content.indexOf(child);
  }
  override find<T extends Node = Node>(name: string): T | undefined {
    return this.content.find<T>(name);
  }
  override removeChildren(): void {
    this.content.removeChildren();
  }
  override destroyChildren(): void {
    this.content.destroyChildren();
  }
  override destroy(): void {
    super.destroy();
    for (const part of [...this.children]) part.destroy();
  }

  override handlePointer(event: PointerEvent): void {
    if (event.type === 'down') this.refresh();
    super.handlePointer(event);
  }
  protected override placeContent(): void {
    this.content.x = -this.across.offset;
    this.content.y = -this.down.offset;
  }
  protected override resized(): void {
    super.resized();
    this.refresh();
  }
}

// Hidden ones count too, since views hide what is scrolled away.
const rightEdge = (node: Node) => node.x + (node.width - node.pivotX) * Math.abs(node.scaleX);
const lowerEdge = (node: Node) => node.y + (node.height - node.pivotY) * Math.abs(node.scaleY);
