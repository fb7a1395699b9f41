import { RenderTexture, type WebGLRenderer } from 'pixi.js';
import { Batches } from './batches';
import { screen } from './screen';
import type { Area } from './sight';

/** What a node's mask shows, drawn aside: quads that have it are seen as far as it covers. */
export class Mask {
  readonly texture = RenderTexture.create({ width: 1, height: 1 });
  /** Its quads, counted from the corner of its box. */
  readonly batches: Batches;
  /** Where it lies on the stage. */
  box: Area = [0, 0, 0, 0];

  constructor(renderer: WebGLRenderer) {
    this.batches = new Batches(renderer);
  }

  flush(box: Area): void {
    const [left, top, right, bottom] = box;
    this.box = box;
    this.texture.resize(right - left, bottom - top, screen.scale);
    this.batches.flush(this.texture);
  }

  destroy(): void {
    this.batches.destroy();
    this.texture.destroy(true);
  }
}
