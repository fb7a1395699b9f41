/*
 * Declares the plain shapes a node can carry; its drawing methods are typed to return the object
 * itself, so that calls can be chained.
 */
import type { Shape } from './drawing';
import { unbuilt } from './unbuilt';

/** Plain shapes on a node. */
export class Graphics {
  /**
   * The list stays the same array; only its contents may change.
   */
  readonly shapes: Shape[] = [];
  clear(): this {
    return unbuilt();
  }
  rect(_x: number, _y: number, _width: number, _height: number, _fill: string): this {
    return unbuilt();
  }
  circle(_x: number, _y: number, _radius: number, _fill: string): this {
    return unbuilt();
  }
  pie(_x: number, _y: number, _radius: number, _from: number, _to: number, _fill: string, _line?: string): this {
    return unbuilt();
  }
}
