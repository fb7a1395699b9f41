import type { Node } from '../../../engine/nodes/node';
import { stage } from '../../../engine/nodes/stage';
import { tweens } from '../../../engine/time/tweens';

/** Turns the node by half a turn in this time, on and on until its tweens are cleared. */
export function lightTurn(node: Node, ms: number): void {
  tweens.to(node, { rotation: node.rotation + 180 }, ms, { done: () => lightTurn(node, ms) });
}

/** Lets the node shrink and grow until its tweens are cleared. */
export function scaleImg(node: Node, large = 1.1, small = 0.9, ms = 250): void {
  tweens.clearAll(node);
  node.scaleX = large;
  node.scaleY = large;
  pulse(node, small, large, ms);
}

function pulse(node: Node, to: number, next: number, ms: number): void {
  tweens.to(node, { scaleX: to, scaleY: to }, ms, { done: () => pulse(node, next, to, ms) });
}

/** Puts the node in the middle of the stage, on whole points. */
export function setUICenter(node: Node): void {
  node.x = Math.round(((stage.width - node.width) >> 1) + node.pivotX);
  node.y = Math.round(((stage.height - node.height) >> 1) + node.pivotY);
}
