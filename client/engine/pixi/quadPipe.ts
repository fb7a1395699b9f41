import { ExtensionType, type InstructionSet, type Renderer, type RenderPipe } from 'pixi.js';
import type { NodeView } from './nodeView';

/** Hands the quads of the views that are seen to the batcher. */
export class QuadPipe implements RenderPipe<NodeView> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'quads' } as const;
  private readonly _renderer: Renderer;

  constructor(renderer: Renderer) {
    this._renderer = renderer;
  }

  /** Everything is being put in order again. */
  addRenderable(view: NodeView, instructions: InstructionSet): void {
    view.refresh();
    view.standing = view.used === 0 ? 0 : view.quads.length;
    for (let i = 0; i < view.standing; i++) this._renderer.renderPipes.batch.addToBatch(view.quads[i]!, instructions);
  }
  /** Whether the order has to be made again: for more quads than before, or a texture from elsewhere. */
  validateRenderable(view: NodeView): boolean {
    // One that is hidden is brought up to date when it is seen again.
    if (view.globalDisplayStatus < 7) return false;
    view.refresh();
    if (view.used > view.standing) return true;
    for (let i = 0; i < view.used; i++) {
      const quad = view.quads[i]!;
      if (!quad._batcher.checkAndUpdateTexture(quad, quad.texture)) return true;
    }
    return false;
  }
  updateRenderable(view: NodeView): void {
    for (let i = 0; i < view.standing; i++) {
      const quad = view.quads[i]!;
      quad._batcher.updateElement(quad);
    }
  }
}
