import { EventSource } from '../base/events';
import { Changed, type Peer } from './backend';
import { noRelative, placeWithin, type Relative } from './relative';

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

const NO_SIZE: Size = { width: 0, height: 0 };

/**
 * Place, size and look of a node. All of them are accessors on the prototype, so that one instance may wrap them;
 * an equal value changes nothing.
 */
export abstract class Placed extends EventSource {
  /** The back end's object while the node is on the stage. */
  peer: Peer | null = null;
  /** What the back end has not seen yet, in bits of `Changed`. */
  changes = 0;

  private _x = 0;
  private _y = 0;
  private _width = 0;
  private _height = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _rotation = 0;
  private _anchorX = 0;
  private _anchorY = 0;
  private _pivotX = 0;
  private _pivotY = 0;
  private _alpha = 1;
  private _visible = true;
  private _gray = false;
  private _disabled = false;
  private _clipped = false;
  private _blend: 'normal' | 'add' = 'normal';
  private _relative: Relative | null = null;

  get x(): number {
    return this._x;
  }
  set x(x: number) {
    if (x === this._x) return;
    this._x = x;
    this.touch(Changed.place);
  }
  get y(): number {
    return this._y;
  }
  set y(y: number) {
    if (y === this._y) return;
    this._y = y;
    this.touch(Changed.place);
  }

  /** Unset, a node is as large as its text or picture; 0 and "not a number" unset it. */
  get width(): number {
    return this._width || this.contentSize().width;
  }
  set width(width: number) {
    const set = Math.max(0, width || 0);
    if (set === this._width) return;
    this._width = set;
    this.resized();
  }
  get height(): number {
    return this._height || this.contentSize().height;
  }
  set height(height: number) {
    const set = Math.max(0, height || 0);
    if (set === this._height) return;
    this._height = set;
    this.resized();
  }
  /** Both at once, so that those who follow the size are told once. */
  setSize(width: number, height: number): void {
    const setWidth = Math.max(0, width || 0);
    const setHeight = Math.max(0, height || 0);
    if (setWidth === this._width && setHeight === this._height) return;
    this._width = setWidth;
    this._height = setHeight;
    this.resized();
  }
  get hasWidth(): boolean {
    return this._width > 0;
  }
  get hasHeight(): boolean {
    return this._height > 0;
  }

  /** Below 0 the node is mirrored. */
  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(scale: number) {
    if (scale === this._scaleX) return;
    this._scaleX = scale;
    this.touch(Changed.place);
    this.placeRelative();
  }
  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(scale: number) {
    if (scale === this._scaleY) return;
    this._scaleY = scale;
    this.touch(Changed.place);
    this.placeRelative();
  }
  /** Degrees, clockwise. */
  get rotation(): number {
    return this._rotation;
  }
  set rotation(degrees: number) {
    if (degrees === this._rotation) return;
    this._rotation = degrees;
    this.touch(Changed.place);
  }

  /** The point that x and y place and that the node turns about, 0..1 of its size. */
  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(part: number) {
    if (part === this._anchorX && this._pivotX === 0) return;
    this._anchorX = part;
    this._pivotX = 0;
    this.touch(Changed.place);
    this.placeRelative();
  }
  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(part: number) {
    if (part === this._anchorY && this._pivotY === 0) return;
    this._anchorY = part;
    this._pivotY = 0;
    this.touch(Changed.place);
    this.placeRelative();
  }
  /** The same point in units, however it was set. */
  get pivotX(): number {
    return this._anchorX === 0 ? this._pivotX : this._anchorX * this.width;
  }
  set pivotX(x: number) {
    if (x === this._pivotX && this._anchorX === 0) return;
    this._pivotX = x;
    this._anchorX = 0;
    this.touch(Changed.place);
    this.placeRelative();
  }
  get pivotY(): number {
    return this._anchorY === 0 ? this._pivotY : this._anchorY * this.height;
  }
  set pivotY(y: number) {
    if (y === this._pivotY && this._anchorY === 0) return;
    this._pivotY = y;
    this._anchorY = 0;
    this.touch(Changed.place);
    this.placeRelative();
  }

  // The place within the parent; null clears one, and the node stays where it is.
  get top(): number | null {
    return this._relative?.top ?? null;
  }
  set top(distance: number | null) {
    this._relate('top', distance);
  }
  get bottom(): number | null {
    return this._relative?.bottom ?? null;
  }
  set bottom(distance: number | null) {
    this._relate('bottom', distance);
  }
  get left(): number | null {
    return this._relative?.left ?? null;
  }
  set left(distance: number | null) {
    this._relate('left', distance);
  }
  get right(): number | null {
    return this._relative?.right ?? null;
  }
  set right(distance: number | null) {
    this._relate('right', distance);
  }
  get centerX(): number | null {
    return this._relative?.centerX ?? null;
  }
  set centerX(distance: number | null) {
    this._relate('centerX', distance);
  }
  get centerY(): number | null {
    return this._relative?.centerY ?? null;
  }
  set centerY(distance: number | null) {
    this._relate('centerY', distance);
  }

  get alpha(): number {
    return this._alpha;
  }
  set alpha(alpha: number) {
    if (alpha === this._alpha) return;
    this._alpha = alpha;
    this.touch(Changed.place);
  }
  /** False ends drawing and touches only: timers, tweens, clips and scripts of the node go on. */
  get visible(): boolean {
    return this._visible;
  }
  set visible(visible: boolean) {
    if (visible === this._visible) return;
    this._visible = visible;
    this.touch(Changed.place);
  }
  /** A look only: the node and all below it lose their colour and still take taps. */
  get gray(): boolean {
    return this._gray;
  }
  set gray(gray: boolean) {
    if (gray === this._gray) return;
    this._gray = gray;
    this.touch(Changed.place);
  }
  /** Looks gray and swallows taps. */
  get disabled(): boolean {
    return this._disabled;
  }
  set disabled(disabled: boolean) {
    if (disabled === this._disabled) return;
    this._disabled = disabled;
    this.touch(Changed.place);
  }
  /** How the back end shows it, for either reason. */
  get looksGray(): boolean {
    return this._gray || this._disabled;
  }
  /** Draws nothing outside its own rectangle. */
  get clipped(): boolean {
    return this._clipped;
  }
  set clipped(clipped: boolean) {
    if (clipped === this._clipped) return;
    this._clipped = clipped;
    this.touch(Changed.place);
  }
  get blend(): 'normal' | 'add' {
    return this._blend;
  }
  set blend(blend: 'normal' | 'add') {
    if (blend === this._blend) return;
    this._blend = blend;
    this.touch(Changed.place);
  }

  /** Tells the back end to draw it again; made of the bits of `Changed`. */
  protected abstract touch(changed: number): void;
  /** Where the node stands in relation to, if anywhere. */
  protected abstract relativeTo(): Placed | null;

  /** The size of what it shows, used where none was set. */
  protected contentSize(): Readonly<Size> {
    return NO_SIZE;
  }
  /** To be called when the node's size changed, or that of what it shows. */
  protected resized(): void {
    this.touch(Changed.place | Changed.drawing);
    this.placeRelative();
  }
  protected placeRelative(): void {
    const frame = this._relative && this.relativeTo();
    if (frame) placeWithin(frame, this, this._relative!);
  }
  private _relate(edge: keyof Relative, distance: number | null): void {
    const set = Number.isFinite(distance) ? distance : null;
    if (set === null && !this._relative) return;
    this._relative ??= noRelative();
    if (set === this._relative[edge]) return;
    this._relative[edge] = set;
    this.placeRelative();
  }

  /** From this node's own units to those of its parent. */
  toParent(x: number, y: number, into: Point = { x: 0, y: 0 }): Point {
    const dx = (x - this.pivotX) * this._scaleX;
    const dy = (y - this.pivotY) * this._scaleY;
    const turn = (this._rotation * Math.PI) / 180;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    into.x = this._x + dx * cos - dy * sin;
    into.y = this._y + dx * sin + dy * cos;
    return into;
  }
  fromParent(x: number, y: number, into: Point = { x: 0, y: 0 }): Point {
    const dx = x - this._x;
    const dy = y - this._y;
    const turn = (this._rotation * Math.PI) / 180;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    into.x = (dx * cos + dy * sin) / this._scaleX + this.pivotX;
    into.y = (dy * cos - dx * sin) / this._scaleY + this.pivotY;
    return into;
  }
}
