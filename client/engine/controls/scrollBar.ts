import { EventSource } from '../base/events';

/** How far something is scrolled, in points. Events: change, and scrollEnd when it was moved to its end. */
export class ScrollBar extends EventSource {
  touchScrollEnable = true;
  /** Whether the mark that shows the place is left out. */
  hide = false;
  private _value = 0;
  private _max = 0;

  /** Always within 0..max, also while an elastic edge is pulled. */
  get value(): number {
    return this._value;
  }
  set value(value: number) {
    if (this._move(value) && this._value === this._max) this.event('scrollEnd');
  }

  /** What scrolls sets it, as its content grows and shrinks. */
  get max(): number {
    return this._max;
  }
  set max(max: number) {
    this._max = Math.max(0, max || 0);
    // Content that shrank is no way to reach the end.
    this._move(this._value);
  }

  private _move(value: number): boolean {
    const held = Math.min(this._max, Math.max(0, value || 0));
    if (held === this._value) return false;
    this._value = held;
    this.event('change', held);
    return true;
  }
}
