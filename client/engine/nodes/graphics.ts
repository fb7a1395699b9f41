/*
 * Collects rectangles, circles and pies in one list and calls back on each change, so that the
 * owner can have them drawn again.
 */
import type { Shape, ShapeDrawing } from './drawing';

/** Plain shapes on a node. */
export class Graphics {
  readonly drawing: ShapeDrawing;
  private readonly _shapes: Shape[] = [];
  private readonly _changed: () => void;

  constructor(changed: () => void) {
    // The drawing holds the same array as `_shapes`, so later additions show in it without a new
    // object.
    this.drawing = { kind: 'shape', shapes: this._shapes };
    this._changed = changed;
  }
  get shapes(): readonly Shape[] {
    return this._shapes;
  }
  clear(): this {
    if (this._shapes.length === 0) return this;
    // Emptied in place, because a new array would leave `drawing` with the old shapes.
    this._shapes.length = 0;
    this._changed();
    return this;
  }
  rect(x: number, y: number, width: number, height: number, fill: string): this {
    return this._add({ form: 'rect', x, y, width, height, fill });
  }
  circle(x: number, y: number, radius: number, fill: string): this {
    return this._add({ form: 'circle', x, y, radius, fill });
  }
  /** Degrees clockwise from the right; 360 or more is a full circle, start = end is empty. */
  pie(x: number, y: number, radius: number, from: number, to: number, fill: string, line?: string): this {
    // Without an outline the key `line` is left out altogether.
    return this._add({ form: 'pie', x, y, radius, from, to, fill, ...(line === undefined ? {} : { line }) });
  }
  private _add(shape: Shape): this {
    this._shapes.push(shape);
    this._changed();
    return this;
  }
}
