/*
 * Turns quads into the corner data that a batch's shader draws from. A quad's place goes through
 * its own matrix, if it has one, and then through its view's group transform. Each of the four
 * corners takes six slots: two for the place, two for the texture coordinates, one for the colour
 * and one for the marks, which the vertex shader splits again.
 */
import { Batcher, type BatcherOptions, BatchGeometry, ExtensionType } from 'pixi.js';
import type { Quad } from './quad';
import { Look, quadShader } from './quadShader';

/** Pixels a unit of the stage. */
export const screen = { scale: 1 };

const sharpen = (place: number) => Math.round(place * screen.scale) / screen.scale;

/**
 * Draws pictures, letters, gray things and light in one go: what sets them apart is written into their corners, so
 * none of them needs a draw call of its own.
 */
export class QuadBatcher extends Batcher {
  static readonly extension = { type: [ExtensionType.Batcher], name: 'quads' } as const;
  readonly name = 'quads';
  readonly geometry = new BatchGeometry();
  readonly shader;
  protected readonly vertexSize = 6;

  constructor(options: BatcherOptions) {
    super(options);
    this.shader = quadShader(options.maxTextures);
  }

  override packAttributes(): void {
    throw new Error('There are no meshes');
  }

  override packQuadAttributes(quad: Quad, floats: Float32Array, words: Uint32Array, at: number, texture: number): void {
    const { view, bounds, matrix } = quad;
    const group = view.groupTransform;
    let { a, b, c, d, tx, ty } = group;
    // The quad's own matrix runs first and the group's second: px = 10 under a group scaled by 2
    // with tx = 5 ends at 25.
    if (matrix) {
      const [pa, pb, pc, pd, px, py] = matrix;
      a = group.a * pa + group.c * pb;
      b = group.b * pa + group.d * pb;
      c = group.a * pc + group.c * pd;
      d = group.b * pc + group.d * pd;
      tx = group.a * px + group.c * py + group.tx;
      ty = group.b * px + group.d * py + group.ty;
    }
    const { minX, minY, maxX, maxY } = bounds;
    // Rounding helps only while nothing scales or turns the quad. At a screen scale of 2, a left
    // edge at 10.3 moves to 10.5; the width stays as it was.
    if (quad.sharp && a === 1 && b === 0 && c === 0 && d === 1) {
      tx = sharpen(tx + minX) - minX;
      ty = sharpen(ty + minY) - minY;
    }
    // Cut down to a whole byte, so 0.5 gives 127. From 128 up, the shift below makes a negative
    // number, which the Uint32Array keeps with the same bits.
    const alpha = (quad.alpha * view.groupAlpha * 255) | 0;
    const color = quad.color | (alpha << 24);
    const look = (view.look & Look.gray) | (quad.light ? Look.light : view.look & Look.light);
    // The texture's number fills the upper half and the look the lower: texture 3, gray and light,
    // gives (3 << 16) | 3.
    const marks = (texture << 16) | look;
    const { u0, v0, u1, v1 } = quad;

    // The corners go round from the top left by way of the top right, so opposite ones are twelve
    // slots apart.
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
}
