import { BatchGeometry } from 'pixi.js';
import type { Placement } from './placement';
import type { Quad } from './quad';
import { Look } from './quadShader';
import { sharpen } from './screen';

/** Numbers that a quad takes: four corners of six. */
const QUAD = 24;
/** Its corners as two triangles. */
export const TRIANGLES = [0, 1, 2, 0, 2, 3] as const;

/**
 * The corners of quads, as the graphics chip reads them. What sets pictures, letters, gray things and light apart is
 * written into them, so none of these needs a draw call of its own.
 */
export class Corners {
  readonly geometry = new BatchGeometry();
  /** Of quads. */
  count = 0;
  private _floats = new Float32Array(0);
  private _words = new Uint32Array(0);

  /** `texture` is the place of the quad's texture in its batch. */
  add(quad: Quad, on: Placement, texture: number): void {
    const at = this.count++ * QUAD;
    if (at === this._floats.length) this._grow(this.count * 2);
    const { _floats: floats, _words: words } = this;
    const { matrix, minX, minY, maxX, maxY, u0, v0, u1, v1 } = quad;
    let { a, b, c, d, tx, ty } = on;
    if (matrix) {
      a = on.a * matrix[0] + on.c * matrix[1];
      b = on.b * matrix[0] + on.d * matrix[1];
      c = on.a * matrix[2] + on.c * matrix[3];
      d = on.b * matrix[2] + on.d * matrix[3];
      tx += on.a * matrix[4] + on.c * matrix[5];
      ty += on.b * matrix[4] + on.d * matrix[5];
    }
    if (quad.sharp && a === 1 && b === 0 && c === 0 && d === 1) {
      tx = sharpen(tx + minX) - minX;
      ty = sharpen(ty + minY) - minY;
    }
    const color = quad.color | ((quad.alpha * on.alpha * 255) << 24);
    const marks = (texture << 16) | on.look | (quad.light ? Look.light : 0);

    floats[at] = a * minX + c * minY + tx;
    floats[at + 1] = b * minX + d * minY + ty;
    floats[at + 2] = u0;
    floats[at + 3] = v0;
    words[at + 4] = color;
    words[at + 5] = marks;
    floats[at + 6] = a * maxX + c * minY + tx;
    floats[at + 7] = b * maxX + d * minY + ty;
    floats[at + 8] = u1;
    floats[at + 9] = v0;
    words[at + 10] = color;
    words[at + 11] = marks;
    floats[at + 12] = a * maxX + c * maxY + tx;
    floats[at + 13] = b * maxX + d * maxY + ty;
    floats[at + 14] = u1;
    floats[at + 15] = v1;
    words[at + 16] = color;
    words[at + 17] = marks;
    floats[at + 18] = a * minX + c * maxY + tx;
    floats[at + 19] = b * minX + d * maxY + ty;
    floats[at + 20] = u0;
    floats[at + 21] = v1;
    words[at + 22] = color;
    words[at + 23] = marks;
  }

  /** The chip gets those that were added when the geometry is next bound. */
  handOver(): void {
    this.geometry.buffers[0]!.setDataWithSize(this._floats, this.count * QUAD, true);
  }

  private _grow(quads: number): void {
    const words = new Uint32Array(quads * QUAD);
    words.set(this._words);
    this._words = words;
    this._floats = new Float32Array(words.buffer);
    const indexes = new Uint32Array(quads * TRIANGLES.length);
    for (let i = 0; i < indexes.length; i++)
      indexes[i] = Math.floor(i / TRIANGLES.length) * 4 + TRIANGLES[i % TRIANGLES.length]!;
    this.geometry.indexBuffer.data = indexes;
  }
}
