import { BatchGeometry, State, type Texture, type WebGLRenderer } from 'pixi.js';
import { Corners, QUAD } from './corners';
import type { Mask } from './mask';
import type { Placement } from './placement';
import type { Quad } from './quad';
import { quadShader } from './quadShader';
import { screen } from './screen';
import type { Area } from './sight';

/** Quads in a row that one call can draw. They end where the next batch begins. */
interface Batch {
  first: number;
  /** By their places; some stay empty. */
  textures: Texture[];
  box: Area;
  mask: Mask | null;
}

/** The corners of a quad as two triangles. */
const TRIANGLES = [0, 1, 2, 0, 2, 3] as const;
const NOTHING = [0, 0, 0, 0] as const;
const blending = State.for2d();

/** The quads of one drawing from back to front, in as few draw calls as their textures, boxes and masks allow. */
export class Batches {
  private readonly _renderer: WebGLRenderer;
  private readonly _mostTextures: number;
  private readonly _geometry = new BatchGeometry();
  private _corners = new Corners();
  /** Those of the drawing before. */
  private _before = new Corners();
  private _batches: Batch[] = [];
  private _last: Batch | null = null;
  /** The texture at each place, and when it was last wanted there. It stays, since handing one to the chip is dear. */
  private readonly _textures: Texture[] = [];
  private readonly _wanted: number[];
  private _now = 0;
  /** The place of the last quad's texture, which most often serves the next one too. */
  private _place = 0;

  constructor(renderer: WebGLRenderer) {
    this._renderer = renderer;
    this._mostTextures = renderer.limits.maxBatchableTextures;
    this._wanted = new Array<number>(this._mostTextures).fill(0);
  }

  /** How many quads there are so far. */
  get count(): number {
    return this._corners.count;
  }

  add(quad: Quad, on: Placement): void {
    this._corners.add(quad, on, this._placeOf(quad.texture, on));
  }
  /** Adds quads of the drawing before, which look and lie as they did there. */
  repeat(first: number, count: number, on: Placement): void {
    const { _corners: corners, _before: before } = this;
    for (let i = first; i < first + count; i++) corners.repeat(before, i, this._placeOf(before.textures[i]!, on));
  }

  /** Shows what was added on the screen, or on a texture, and begins the next drawing. */
  flush(texture?: Texture): void {
    const { renderTarget, view, background } = this._renderer;
    // Not by the renderer's own tree: it would look through all that it could draw besides quads.
    renderTarget.renderStart({
      target: texture ?? view.renderTarget,
      clear: true,
      clearColor: texture ? [...NOTHING] : background.colorRgba,
    });
    if (this._last) this._draw();
    [this._corners, this._before] = [this._before, this._corners];
    this._corners.clear(this._before);
    this._batches = [];
    this._last = null;
  }

  destroy(): void {
    this._geometry.destroy(true);
  }

  private _placeOf(texture: Texture, on: Placement): number {
    let batch = this._last;
    if (!batch || batch.box !== on.box || batch.mask !== on.mask) batch = this._begin(on);
    else if (batch.textures[this._place] === texture) return this._place;
    let place = this._textures.indexOf(texture);
    if (place < 0) {
      // That of the texture that has not been wanted for longest. If this batch shows even that one, it is full.
      if (batch.textures[this._longestLeft()]) batch = this._begin(on);
      place = this._longestLeft();
    }
    this._give(batch, place, texture);
    return place;
  }
  private _longestLeft(): number {
    return this._wanted.indexOf(Math.min(...this._wanted));
  }
  private _give({ textures }: Batch, place: number, texture: Texture): void {
    this._textures[place] = textures[place] = texture;
    this._wanted[place] = ++this._now;
    this._place = place;
  }
  private _begin({ box, mask }: Placement): Batch {
    const batch: Batch = { first: this.count, textures: [], box, mask };
    this._last = batch;
    this._batches.push(batch);
    if (mask) this._give(batch, 0, mask.texture);
    return batch;
  }

  private _draw(): void {
    const { gl, state, texture, geometry } = this._renderer;
    this._handOver();
    state.set(blending);
    gl.enable(gl.SCISSOR_TEST);
    this._batches.forEach((batch, index) => {
      const before = this._batches[index - 1];
      const end = this._batches[index + 1]?.first ?? this.count;
      if (batch.mask !== before?.mask) this._useShader(batch.mask);
      if (batch.box !== before?.box) this._cut(batch.box);
      batch.textures.forEach((one, place) => texture.bind(one, place));
      geometry.draw('triangle-list', (end - batch.first) * TRIANGLES.length, batch.first * TRIANGLES.length);
    });
    gl.disable(gl.SCISSOR_TEST);
  }
  private _handOver(): void {
    const { indexBuffer, buffers } = this._geometry;
    const { floats } = this._corners;
    const length = (floats.length / QUAD) * TRIANGLES.length;
    if (indexBuffer.data.length < length)
      indexBuffer.data = Uint32Array.from(
        { length },
        (_, i) => Math.floor(i / TRIANGLES.length) * 4 + TRIANGLES[i % TRIANGLES.length]!,
      );
    buffers[0]!.setDataWithSize(floats, this.count * QUAD, true);
  }
  private _useShader(mask: Mask | null): void {
    const { shader, geometry, renderTarget } = this._renderer;
    const used = quadShader(this._mostTextures, renderTarget.projectionMatrix, mask?.box);
    shader.bind(used);
    geometry.bind(this._geometry, used.glProgram);
  }
  /** Along the edges of the screen, which costs no mask. */
  private _cut(box: Area): void {
    const { gl, renderTarget } = this._renderer;
    const { isRoot, pixelHeight } = renderTarget.renderTarget;
    const pixel = (edge: number) => Math.round(box[edge]! * screen.scale);
    const [left, top, right, bottom] = [pixel(0), pixel(1), pixel(2), pixel(3)];
    // The screen counts its lines from below, a texture from above.
    gl.scissor(left, isRoot ? pixelHeight - bottom : top, right - left, bottom - top);
  }
}
