import type { Node } from '../../engine/node';
import { stage } from '../../engine/stage';

/** Puts a node in the middle of the stage. */
export function setUICenter(node: Node): void {
  node.x = Math.round((stage.width - node.width) / 2 + node.pivotX);
  node.y = Math.round((stage.height - node.height) / 2 + node.pivotY);
}
