/*
 * Turns a scroll position into a thin bar along the right or bottom edge of a window. Calling show
 * sizes and places it, stops a running fade and makes it visible at once; fade lets it linger for
 * 400 ms first.
 */
import { Node } from '../nodes/node';
import { tweens } from '../time/tweens';

const THICKNESS = 5;
const SHORTEST = 30;

/** The thin mark at the edge that shows the place while something scrolls. */
export class ScrollMark extends Node {
  private readonly _axis: 'x' | 'y';

  constructor(axis: 'x' | 'y') {
    super();
    this._axis = axis;
    this.mouseEnabled = false;
    this.zOrder = 1;
    this.alpha = 0;
  }

  /** At `value` of `max`, in a window of that size. */
  show(value: number, max: number, width: number, height: number): void {
    const window = this._axis === 'x' ? width : height;
    // The length is the share of the content in sight: a window of 400 with max 600 gives 160, and
    // value 300 then puts it at 120.
    const length = Math.max(SHORTEST, (window * window) / (window + max));
    const place = Math.round((window - length) * (max > 0 ? value / max : 0));
    const upright = this._axis === 'y';
    this.x = upright ? width - THICKNESS : place;
    this.y = upright ? place : height - THICKNESS;
    if (length !== (upright ? this.height : this.width)) {
      this.setSize(upright ? THICKNESS : length, upright ? length : THICKNESS);
      this.graphics.clear().rect(0, 0, this.width, this.height, '#2a1408');
    }
    tweens.clearAll(this);
    this.alpha = 0.45;
  }
  fade(): void {
    if (this.alpha > 0) tweens.to<ScrollMark>(this, { alpha: 0 }, 300, { delay: 400, replace: true });
  }
}
