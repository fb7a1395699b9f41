import type { Method } from '../base/events';
import { call } from '../base/guard';
import { newId } from '../base/ids';
import { pools } from '../base/pools';
import { onReset } from '../base/reset';
import { isPointerEvent, type PointerEvent } from '../input/pointer';
import { timers } from '../time/timers';
import { tweens } from '../time/tweens';
import { Changed } from './backend';
import { noteChange, noteLeaving } from './changes';
import type { Drawing, ShapeDrawing } from './drawing';
import { Graphics } from './graphics';
import { Placed, type Point, type Size } from './placed';
import { Script, type ScriptClass } from './script';

export type { Point, Size } from './placed';

let live = 0;
onReset(() => {
  live = 0;
});
/** How many nodes were made and not destroyed: a view that closes leaves as many as it found. */
export const liveNodes = (): number => live;

const scratch: Point = { x: 0, y: 0 };

/**
 * One thing on the stage. It knows no renderer: it marks itself changed, and the back end draws what changed.
 * Events: down, move, up, out, click, added, removed, resize.
 */
export class Node extends Placed {
  readonly $_GID = newId();
  name = '';

  // The tree itself goes by `holder` and `_children`, since one instance may name another parent to its readers.
  private _holder: Node | null = null;
  private readonly _children: Node[] = [];
  private _zOrder = 0;
  private _onStage = false;
  private _awaked = false;
  private _destroyed = false;
  private _active = true;
  private _mouse: boolean | null = null;
  private _hears = false;
  private _scripts: Script[] | null = null;
  private _graphics: Graphics | null = null;
  private _mask: Node | null = null;
  private _isMask = false;

  /** False: the node and its children are passed over by every touch. True: it takes touches without a listener. */
  get mouseEnabled(): boolean {
    return this._mouse ?? true;
  }
  set mouseEnabled(enabled: boolean) {
    this._mouse = enabled;
  }
  /** True: its own rectangle lets touches through, its children do not. */
  mouseThrough = false;
  /**
   * Takes the place of its own rectangle for touches: a building is smaller than its picture. The upper half is only
   * `gable` as wide, so that what hangs beside a roof can be reached.
   */
  hitArea: Readonly<Point & Size & { gable?: number }> | null = null;

  constructor() {
    super();
    live++;
  }

  get destroyed(): boolean {
    return this._destroyed;
  }
  get parent(): Node | null {
    return this._holder;
  }
  /** The parent as the tree knows it. */
  get holder(): Node | null {
    return this._holder;
  }
  get children(): readonly Node[] {
    return this._children;
  }
  /** True from the moment its topmost parent is the stage. */
  get onStage(): boolean {
    return this._onStage;
  }

  /** Children lie by rising value, equal ones in order of adding. */
  get zOrder(): number {
    return this._zOrder;
  }
  set zOrder(zOrder: number) {
    if (zOrder === this._zOrder) return;
    this._zOrder = zOrder;
    this._holder?._sort(this);
  }

  /** Takes the child from its old parent and lays it above its equals. */
  addChild<T extends Node>(child: T): T {
    return this.addChildAt(child, this._children.length);
  }
  addChildAt<T extends Node>(child: T, index: number): T {
    if (this._destroyed || child.destroyed) return child;
    for (let node: Node | null = this; node; node = node._holder)
      if (node === child) throw new Error(`"${child.name}" cannot lie within itself`);
    const moved = child._holder === this;
    if (moved) this._children.splice(this._children.indexOf(child), 1);
    else child.removeSelf();
    this._children.splice(index, 0, child);
    this._sort(child);
    if (moved) return child;
    child._holder = this;
    child.placeRelative();
    if (this._onStage) child._enterStage();
    child.event('added');
    return child;
  }
  childAt(index: number): Node | undefined {
    return this._children[index];
  }
  indexOf(child: Node): number {
    return this._children.indexOf(child);
  }
  /** Among the direct children only; the first of several with the same name. */
  find<T extends Node = Node>(name: string): T | undefined {
    return this._children.find((child) => child.name === name) as T | undefined;
  }
  removeSelf(): this {
    const holder = this._holder;
    if (!holder) return this;
    holder._children.splice(holder._children.indexOf(this), 1);
    holder.touch(Changed.children);
    this._holder = null;
    if (this._onStage) this._leaveStage();
    this.event('removed');
    return this;
  }
  removeChildren(): void {
    for (const child of [...this._children]) child.removeSelf();
  }

  /** Ends the node, its children, and their timers, tweens and listeners. Twice is harmless. */
  destroy(): void {
    if (this._destroyed) return;
    this._destroyed = true;
    live--;
    this.removeSelf();
    this.destroyChildren();
    for (const script of this._scripts ?? []) script.end();
    this._scripts = null;
    timers.clearAll(this);
    tweens.clearAll(this);
    this.offAll();
  }
  destroyChildren(): void {
    for (const child of [...this._children]) {
      child.destroy();
      // A pooled one may refuse its end; it still has to leave.
      if (child._holder === this) child.removeSelf();
    }
  }

  toStage(x: number, y: number, into: Point = { x: 0, y: 0 }): Point {
    into.x = x;
    into.y = y;
    for (let node: Node | null = this; node?._holder; node = node._holder) node.toParent(into.x, into.y, into);
    return into;
  }
  fromStage(x: number, y: number, into: Point = { x: 0, y: 0 }): Point {
    if (!this._holder) {
      into.x = x;
      into.y = y;
      return into;
    }
    this._holder.fromStage(x, y, into);
    return this.fromParent(into.x, into.y, into);
  }
  /** Whether a point of the stage lies on the node's rectangle. */
  contains(stageX: number, stageY: number): boolean {
    const { x, y } = this.fromStage(stageX, stageY, scratch);
    return this.covers(x, y);
  }

  /** The frontmost node that takes a touch at a point of the parent. */
  hit(x: number, y: number): Node | null {
    if (!this.visible || this._mouse === false || this.scaleX === 0 || this.scaleY === 0) return null;
    const { x: ownX, y: ownY } = this.fromParent(x, y, scratch);
    if (this.clipped && !this.covers(ownX, ownY)) return null;
    for (let i = this._children.length - 1; i >= 0; i--) {
      const found = this._children[i]!.hit(ownX, ownY);
      if (found) return this.disabled ? this : found;
    }
    const takes = this.disabled || (this._mouse ?? this._hears);
    return takes && !this.mouseThrough && this._touchedAt(ownX, ownY) ? this : null;
  }
  private _touchedAt(x: number, y: number): boolean {
    const area = this.hitArea;
    if (!area) return this.covers(x, y);
    const fromMiddle = Math.abs(x - area.x - area.width / 2) * 2;
    const isLow = y >= area.y + area.height / 2;
    return fromMiddle <= area.width * (isLow ? 1 : (area.gable ?? 1)) && y >= area.y && y < area.y + area.height;
  }
  protected covers(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }

  protected override listen(event: string, owner: unknown, method: Method, args?: readonly unknown[], once = false) {
    if (this._destroyed) return this;
    if (isPointerEvent(event)) this._hears = true;
    return super.listen(event, owner, method, args, once);
  }
  /** Ends the pointer listeners that views gave it; those of its own scripts stay, as a badge or a long press. */
  offPointer(): this {
    return this.offWhere(({ event, owner }) => isPointerEvent(event) && !(owner instanceof Script));
  }
  /** Whether a tap on it does something; a control that acts on taps by itself says so. */
  get hearsClicks(): boolean {
    return this.hasListener('click') || this.scripts().some((script) => script.onClick !== undefined);
  }
  /** What a control does with a touch by itself, before its listeners hear of it. They may come and go. */
  handlePointer(_event: PointerEvent): void {}
  /** A touch arrives here; called by the pointer. */
  hear(event: PointerEvent, began: number): void {
    call(event.type, this, this.handlePointer, [event]);
    if (event.type === 'click')
      for (const script of this._scripts ?? [])
        if (script.running && script.onClick) call('script click', script, script.onClick, [event]);
    this.eventSince(began, event.type, event);
  }

  /** Switches the scripts of this node, nothing else. */
  get active(): boolean {
    return this._active;
  }
  set active(active: boolean) {
    if (active === this._active) return;
    this._active = active;
    this._tellScripts();
  }
  /** One that lies parked in the pool of its class is taken before a new one is made. */
  addScript<T extends Script>(of: ScriptClass<T>, properties: Partial<T> = {}): T {
    const script = Object.assign(pools.take(of), { owner: this }, properties);
    (this._scripts ??= []).push(script);
    if (script.onClick) this._hears = true;
    script.followNode();
    return script;
  }
  script<T extends Script>(of: ScriptClass<T>): T | undefined {
    return this._scripts?.find((script) => script instanceof of) as T | undefined;
  }
  /** On this node or anywhere below it. */
  scriptBelow<T extends Script>(of: ScriptClass<T>): T | undefined {
    let found = this.script(of);
    for (let i = 0; !found && i < this._children.length; i++) found = this._children[i]!.scriptBelow(of);
    return found;
  }
  scripts(): readonly Script[] {
    return this._scripts ?? [];
  }
  /** Once, when the node is first on the stage with its children. */
  onAwake(): void {}

  /** Rectangles, circles and pies under the node's own picture. */
  get graphics(): Graphics {
    this._graphics ??= new Graphics(() => this.touch(Changed.drawing));
    return this._graphics;
  }
  /** The same as the back end sees them, below what `drawing` gives. */
  get shapes(): ShapeDrawing | null {
    return this._graphics?.shapes.length ? this._graphics.drawing : null;
  }
  /** The node is drawn only where this picture, wherever it lies on the stage, has something to show. */
  get mask(): Node | null {
    return this._mask;
  }
  set mask(mask: Node | null) {
    if (mask === this._mask) return;
    this._mask?._serveAsMask(false);
    this._mask = mask;
    mask?._serveAsMask(true);
    this.touch(Changed.place);
  }
  /** What masks another node is not drawn itself. */
  get isMask(): boolean {
    return this._isMask;
  }
  private _serveAsMask(isMask: boolean): void {
    this._isMask = isMask;
    this.touch(Changed.place);
  }
  /** What the node shows of its own, below its children. */
  drawing(): Drawing | null {
    return null;
  }

  protected override touch(changed: number): void {
    if (this.changes === 0 && this._onStage) noteChange(this);
    this.changes |= changed;
  }
  protected override relativeTo(): Node | null {
    return this._holder;
  }
  protected override resized(): void {
    super.resized();
    for (const child of this._children) child.placeRelative();
    this.event('resize');
  }

  /** Only one child can be out of its place. */
  private _sort(moved: Node): void {
    const at = this._children.lastIndexOf(moved);
    const below = this._children[at - 1];
    const above = this._children[at + 1];
    if ((below && below._zOrder > moved._zOrder) || (above && above._zOrder < moved._zOrder))
      this._children.sort((a, b) => a._zOrder - b._zOrder);
    this.touch(Changed.children);
  }
  protected _enterStage(): void {
    const entered: Node[] = [];
    this._mark(entered);
    // Scripts wake when the whole tree is there; each of them may change it.
    for (const node of entered) if (node._onStage) node._wake();
  }
  private _mark(entered: Node[]): void {
    this._onStage = true;
    if (this.changes !== 0) noteChange(this);
    entered.push(this);
    for (const child of this._children) child._mark(entered);
  }
  private _wake(): void {
    if (!this._awaked) {
      this._awaked = true;
      call('awake', this, this.onAwake);
    }
    this._tellScripts();
  }
  private _leaveStage(): void {
    this._onStage = false;
    if (this.peer) noteLeaving(this);
    this._tellScripts();
    for (const child of [...this._children]) if (child._onStage) child._leaveStage();
  }
  private _tellScripts(): void {
    for (const script of this._scripts ?? []) script.followNode();
  }
}
