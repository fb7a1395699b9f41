/*
 * Cuts drawing to rectangles with WebGL's scissor test. While instructions are gathered, push and
 * pop put a change before and after what a view draws; when they run, execute keeps a stack of
 * boxes and applies the top one. Every view or 'aside' therefore needs its own 'end', or the boxes
 * of what follows are wrong.
 */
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

/** A view begins to cut, something is drawn aside where nothing cuts, or the latest of these ends. */
type Change = NodeView | 'aside' | 'end';

interface ClipInstruction extends Instruction {
  change: Change;
}

export function changeClip(renderer: WebGLRenderer, instructions: InstructionSet, change: Change): void {
  // What was batched so far belongs to the old box, so it has to end before the change.
  renderer.renderPipes.batch.break(instructions);
  instructions.add({ renderPipeId: 'clip', canBundle: false, change } as ClipInstruction);
}

type Box = readonly [left: number, top: number, right: number, bottom: number];

/** Cuts along the edges of the screen, which costs no mask; a turned list is cut at the box around it. */
export class ClipPipe implements InstructionPipe<ClipInstruction> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'clip' } as const;
  private readonly _renderer: WebGLRenderer;
  /** None where nothing is cut. */
  private readonly _boxes: (Box | null)[] = [];

  constructor(renderer: WebGLRenderer) {
    this._renderer = renderer;
  }

  push(effect: Effect, _container: unknown, instructions: InstructionSet): void {
    changeClip(this._renderer, instructions, (effect as Clip).view);
  }
  pop(_effect: Effect, _container: unknown, instructions: InstructionSet): void {
    changeClip(this._renderer, instructions, 'end');
  }
  execute({ change }: ClipInstruction): void {
    // Undefined means that nothing is open yet, so a view's box is taken whole. Null comes from an
    // 'aside' and is handed on to all that opens inside it.
    const outer = this._boxes.at(-1);
    if (change === 'end') this._boxes.pop();
    else this._boxes.push(change === 'aside' || outer === null ? null : within(boxOf(change), outer));
    this._cut(this._boxes.at(-1));
  }
  destroy(): void {}

  private _cut(box: Box | null | undefined): void {
    const { gl } = this._renderer;
    if (!box) {
      gl.disable(gl.SCISSOR_TEST);
      return;
    }
    const [left, top, right, bottom] = box.map((edge) => Math.round(edge * screen.scale)) as unknown as Box;
    gl.enable(gl.SCISSOR_TEST);
    // The scissor counts from below: on a canvas 800 high, a box from 100 to 300 starts at 500.
    // Boxes that do not meet give a negative size, which WebGL refuses, hence the 0.
    gl.scissor(left, this._renderer.canvas.height - bottom, Math.max(0, right - left), Math.max(0, bottom - top));
  }
}

function boxOf({ node, groupTransform: { a, b, c, d, tx, ty } }: NodeView): Box {
  const { width, height } = node;
  // All four corners count, since a turn swaps the sides: 100 by 40 turned by 90 degrees at (200,
  // 0) gives [160, 0, 200, 100].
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
