import type { Texture } from 'pixi.js';
import type { Part } from '../nodes/drawing';

/** A rectangle of a texture on a view. */
export class Quad {
  texture: Texture;
  /** Where it lies, in units of the matrix or else of the view. */
  minX = 0;
  minY = 0;
  maxX = 0;
  maxY = 0;
  /** From those units to the view's; it may change without telling. */
  matrix: Part['matrix'] | null = null;
  /** The same corners in the texture, 0..1. */
  u0 = 0;
  v0 = 0;
  u1 = 0;
  v1 = 0;
  /** Blue, green, red, as the buffer has them. */
  color = 0xffffff;
  alpha = 1;
  /** Brightens what lies behind instead of covering it. */
  light = false;
  /** Lies on whole pixels, so that letters stay sharp. */
  sharp = false;

  constructor(texture: Texture) {
    this.texture = texture;
  }
}
