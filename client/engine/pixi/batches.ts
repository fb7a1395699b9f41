import { RenderContainer, State, type Texture, type WebGLRenderer } from 'pixi.js';
import { Corners, TRIANGLES } from './corners';
import type { Mask } from './mask';
import type { Placement } from './placement';
import type { Quad } from './quad';
import { quadShader } from './quadShader';
import { screen } from './screen';
import type { Area } from './sight';

/** Quads in a row that one call can draw. */
interface Batch {
  first: number;
  count: number;
  textures: Texture[];
  box: Area;
  mask: Mask | null;
}

const blending = State.for2d();

/** The quads of one drawing from back to front, in as few draw calls as their textures, boxes and masks allow. */
export class Batches {
  private readonly _renderer: WebGLRenderer;
  private readonly _mostTextures: number;
  private readonly _corners = new Corners();
  private readonly _container = new RenderContainer(() => this._render());
  private _batches: Batch[] = [];
  private _last: Batch | null = null;

  constructor(renderer: WebGLRenderer) {
    this._renderer = renderer;
    this._mostTextures = renderer.limits.maxBatchableTextures;
  }

  add(quad: Quad, on: Placement): void {
    let batch = this._last;
    if (!batch || batch.box !== on.box || batch.mask !== on.mask) batch = this._begin(on);
    let place = batch.textures.indexOf(quad.texture);
    if (place < 0) {
      if (batch.textures.length === this._mostTextures) batch = this._begin(on);
      place = batch.textures.push(quad.texture) - 1;
    }
    batch.count++;
    this._corners.add(quad, on, place);
  }

  /** Shows what was added on the screen, or on a texture, and is empty again. */
  flush(target?: Texture): void {
    this._renderer.render({ container: this._container, target, clearColor: target && [0, 0, 0, 0] });
    this._batches = [];
    this._last = null;
    this._corners.count = 0;
  }

  destroy(): void {
    this._container.destroy();
    this._corners.geometry.destroy(true);
  }

  private _begin({ box, mask }: Placement): Batch {
    this._last = { first: this._corners.count, count: 0, textures: mask ? [mask.texture] : [], box, mask };
    this._batches.push(this._last);
    return this._last;
  }

  private _render(): void {
    const { gl, state, texture, geometry } = this._renderer;
    if (!this._last) return;
    this._corners.handOver();
    state.set(blending);
    gl.enable(gl.SCISSOR_TEST);
    let before: Batch | undefined;
    for (const batch of this._batches) {
      if (batch.mask !== before?.mask) this._useShader(batch.mask);
      if (batch.box !== before?.box) this._cut(batch.box);
      for (let i = 0; i < batch.textures.length; i++) texture.bind(batch.textures[i]!, i);
      geometry.draw('triangle-list', batch.count * TRIANGLES.length, batch.first * TRIANGLES.length);
      before = batch;
    }
    gl.disable(gl.SCISSOR_TEST);
  }
  private _useShader(mask: Mask | null): void {
    const { shader, geometry, globalUniforms } = this._renderer;
    const used = quadShader(this._mostTextures, mask?.box);
    shader.bind(used);
    shader.updateUniformGroup(globalUniforms.uniformGroup);
    geometry.bind(this._corners.geometry, used.glProgram);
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
