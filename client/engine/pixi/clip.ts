import {
  type Effect,
  ExtensionType,
  type Instruction,
  type InstructionPipe,
  type InstructionSet,
  type WebGLRenderer,
} from 'pixi.js';
import type { NodeView } from './nodeView';
import { screen } from './quadBatcher';

/** Draws nothing of a view and its children outside the node's rectangle. */
export class Clip implements Effect {
  readonly pipe = 'clip';
  readonly priority = 0;
  readonly view: NodeView;

  constructor(view: NodeView) {
    this.view = view;
  }
  destroy(): void {}
}

interface ClipInstruction extends Instruction {
  /** None ends the clip that began last. */
  view: NodeView | null;
}

type Box = readonly [left: number, top: number, right: number, bottom: number];

/** Cuts along the edges of the screen, which costs no mask; a turned list is cut at the box around it. */
export class ClipPipe implements InstructionPipe<ClipInstruction> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'clip' } as const;
  private readonly _renderer: WebGLRenderer;
  private readonly _boxes: Box[] = [];

  constructor(renderer: WebGLRenderer) {
    this._renderer = renderer;
  }

  push(effect: Effect, _container: unknown, instructions: InstructionSet): void {
    this._add((effect as Clip).view, instructions);
  }
  pop(_effect: Effect, _container: unknown, instructions: InstructionSet): void {
    this._add(null, instructions);
  }
  execute({ view }: ClipInstruction): void {
    if (view) this._boxes.push(within(boxOf(view), this._boxes[this._boxes.length - 1]));
    else this._boxes.pop();
    this._cut(this._boxes[this._boxes.length - 1]);
  }
  destroy(): void {}

  private _add(view: NodeView | null, instructions: InstructionSet): void {
    this._renderer.renderPipes.batch.break(instructions);
    instructions.add({ renderPipeId: 'clip', canBundle: false, view } as ClipInstruction);
  }
  private _cut(box: Box | undefined): void {
    const { gl } = this._renderer;
    if (!box) {
      gl.disable(gl.SCISSOR_TEST);
      return;
    }
    const [left, top, right, bottom] = box.map((edge) => Math.round(edge * screen.scale)) as unknown as Box;
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(left, this._renderer.canvas.height - bottom, Math.max(0, right - left), Math.max(0, bottom - top));
  }
}

function boxOf({ node, groupTransform: { a, b, c, d, tx, ty } }: NodeView): Box {
  const { width, height } = node;
  const xs = [tx, tx + a * width, tx + c * height, tx + a * width + c * height];
  const ys = [ty, ty + b * width, ty + d * height, ty + b * width + d * height];
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

function within(box: Box, outer: Box | undefined): Box {
  if (!outer) return box;
  return [
    Math.max(box[0], outer[0]),
    Math.max(box[1], outer[1]),
    Math.min(box[2], outer[2]),
    Math.min(box[3], outer[3]),
  ];
}
