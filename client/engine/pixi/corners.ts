import type { Texture } from 'pixi.js';
import type { Placement } from './placement';
import type { Quad } from './quad';
import { Look } from './quadShader';
import { sharpen } from './screen';

/** Numbers that a quad takes: four corners of six. */
export const QUAD = 24;
/** The place of a quad's texture in its batch stands above what tells how a corner looks. */
const PLACE = 16;
const LOOKS = 0xffff;

/**
 * The corners of one drawing's quads, as the graphics chip reads them. What sets pictures, letters, gray things and
 * light apart is written into them, so none of these needs a draw call of its own.
 */
export class Corners {
  /** Of quads. */
  count = 0;
  floats = new Float32Array(QUAD);
  /** The texture of each quad. */
  readonly textures: Texture[] = [];
  private _words = new Uint32Array(this.floats.buffer);

  /** `place` is that of the quad's texture in its batch. */
  add(quad: Quad, on: Placement, place: number): void {
    const at = this._next(quad.texture);
    const { floats, _words: words } = this;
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
    const marks = (place << PLACE) | on.look | (quad.light ? Look.light : 0);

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

  /** Takes over a quad of another drawing; only its texture may have another place now. */
  repeat({ _words: from, textures }: Corners, index: number, place: number): void {
    const at = this._next(textures[index]!);
    const { _words: words } = this;
    const first = index * QUAD;
    for (let i = 0; i < QUAD; i++) words[at + i] = from[first + i]!;
    const marks = (place << PLACE) | (from[first + 5]! & LOOKS);
    words[at + 5] = words[at + 11] = words[at + 17] = words[at + 23] = marks;
  }

  /** Begins the next drawing with as much room as another has. */
  clear({ floats }: Corners): void {
    this.count = 0;
    if (floats.length > this.floats.length) this._grow(floats.length);
  }

  private _next(texture: Texture): number {
    const at = this.count * QUAD;
    this.textures[this.count++] = texture;
    if (at === this.floats.length) this._grow(at * 2);
    return at;
  }
  private _grow(length: number): void {
    const floats = new Float32Array(length);
    floats.set(this.floats);
    this.floats = floats;
    this._words = new Uint32Array(floats.buffer);
  }
}
