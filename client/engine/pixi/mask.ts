import {
  type Bounds,
  Container,
  type Effect,
  ExtensionType,
  getGlobalBounds,
  type InstructionPipe,
  type InstructionSet,
  Rectangle,
  type WebGLRenderer,
} from 'pixi.js';
import { changeClip } from './clip';
import type { NodeView } from './nodeView';

/** Stands in for a mask that is not on the stage. */
const nothing = new Container({ boundsArea: new Rectangle(0, 0, 1, 1) });

/** Shows a view and its children only where the mask of its node covers them. */
export class Mask implements Effect {
  readonly pipe = 'mask';
  /** Within a clip of the same view. */
  readonly priority = 1;
  /** For the renderer's own masks, which do the work. */
  readonly renderMaskToTexture = true;
  private readonly _view: NodeView;

  constructor(view: NodeView) {
    this._view = view;
    view.setMask({ channel: 'alpha' });
  }
  get mask(): Container {
    return (this._view.node.mask?.peer as NodeView | null | undefined) ?? nothing;
  }
  /** Nothing is seen beyond the mask, however far the children reach. */
  addBounds(bounds: Bounds): void {
    const { mask } = this;
    mask.measurable = true;
    getGlobalBounds(mask, true, bounds);
    mask.measurable = false;
  }
  destroy(): void {}
}

/** What is masked is drawn aside first, where lists do not cut it; what is left of it comes back between their edges. */
export class MaskPipe implements InstructionPipe<never> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'mask' } as const;
  private readonly _renderer: WebGLRenderer;

  constructor(renderer: WebGLRenderer) {
    this._renderer = renderer;
  }
  push(mask: Effect, view: Container, instructions: InstructionSet): void {
    changeClip(this._renderer, instructions, 'aside');
    this._renderer.renderPipes.alphaMask.push(mask, view, instructions);
  }
  pop(mask: Effect, view: Container, instructions: InstructionSet): void {
    changeClip(this._renderer, instructions, 'end');
    this._renderer.renderPipes.alphaMask.pop(mask, view, instructions);
  }
  destroy(): void {}
}
