/*
 * Maps a horizontal finger position to a stepped number and draws that number as a filled bar with
 * a knob. Pointer moves and assignments from code both go through the value setter, which rounds,
 * clamps and then calls _show to place the parts. The event is sent from the pointer path alone,
 * so a listener may set the value without calling itself.
 */
import type { PointerEvent } from '../input/pointer';
import { Node } from '../nodes/node';
import { Picture } from '../nodes/picture';
import { ProgressBar } from './progressBar';

/** A knob on a bar. Event: change (the value), when a finger moved it. */
export class Slider extends Node {
  private readonly _bar = this.addChild(new ProgressBar());
  private readonly _knob = this.addChild(new Picture());
  private _min = 0;
  private _max = 100;
  private _value = 0;
  step = 1;

  constructor() {
    super();
    this.mouseEnabled = true;
    this._bar.centerY = 0;
    this._knob.anchorX = 0.5;
    this._knob.centerY = 0;
    // The knob's width enters its own position, so a knob that changes size has to be placed
    // again.
    this._knob.on('resize', this, this._show);
  }

  get skin(): string {
    return this._bar.skin;
  }
  set skin(skin: string) {
    this._bar.skin = skin;
  }
  get sizeGrid(): string {
    return this._bar.sizeGrid;
  }
  set sizeGrid(sizeGrid: string) {
    this._bar.sizeGrid = sizeGrid;
  }
  /** The picture of the part before the knob. */
  get barSkin(): string {
    return this._bar.barSkin;
  }
  set barSkin(skin: string) {
    this._bar.barSkin = skin;
  }
  get barGrid(): string {
    return this._bar.barGrid;
  }
  set barGrid(sizeGrid: string) {
    this._bar.barGrid = sizeGrid;
  }
  get knobSkin(): string {
    return this._knob.skin;
  }
  set knobSkin(skin: string) {
    this._knob.skin = skin;
  }

  get min(): number {
    return this._min;
  }
  set min(min: number) {
    this._min = min;
    // Assigning the old value again brings it into the new range and redraws.
    this.value = this._value;
  }
  get max(): number {
    return this._max;
  }
  set max(max: number) {
    this._max = max;
    this.value = this._value;
  }
  get value(): number {
    return this._value;
  }
  /** Held in range, on a whole step from the lowest value. */
  set value(value: number) {
    const { _min: min, _max: max, step } = this;
    const stepped = min + Math.round((value - min) / step) * step;
    // Clamping comes after rounding, so a max that is not a whole step away can still be reached.
    // NaN, as from a step of 0 at the lowest value, becomes 0 before it is clamped.
    this._value = Math.max(min, Math.min(max, stepped || 0));
    this._show();
  }

  override handlePointer(event: PointerEvent): void {
    // A list that holds it does not scroll with it.
    if (event.type === 'down') event.capture();
    if (event.type !== 'down' && event.type !== 'move') return;
    const before = this._value;
    const room = this.width - this._knob.width;
    const { x } = this.fromStage(event.stageX, event.stageY);
    // The knob's centre travels half a knob inside each end. With width 290, knob 40 and range 1
    // to 10, x = 145 gives 125 / 250 = 0.5, so 5.5, which the setter rounds to 6.
    this.value = this._min + ((x - this._knob.width / 2) / room) * (this._max - this._min);
    if (this._value !== before) this.event('change', this._value);
  }

  protected override resized(): void {
    super.resized();
    this._show();
  }
  private _show(): void {
    // An empty range would divide by zero, so it counts as the start.
    const part = this._max > this._min ? (this._value - this._min) / (this._max - this._min) : 0;
    this._bar.width = this.width;
    this._bar.value = part;
    this._knob.x = this._knob.width / 2 + part * (this.width - this._knob.width);
  }
}
