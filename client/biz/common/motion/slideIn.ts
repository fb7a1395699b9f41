import type { Node } from '../../../engine/nodes/node';
import { tweens } from '../../../engine/time/tweens';

const SLIDE_MS = 400;
const FAINT = 0.3;

/** Shows a node that comes to its place from so far above, or from below when the way is negative. */
export function slideIn(node: Node, way: number): void {
  node.visible = true;
  tweens.from(node, { y: node.y - way, alpha: FAINT }, SLIDE_MS, { replace: true });
}
