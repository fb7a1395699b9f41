import type { Node } from '../../../engine/nodes/node';

/**
 * Puts what is visible of these nodes one below the other, each with its own room above it, and returns where the last
 * one ends: `frame.height = flowDown(60, [lab_text, 0], [list_reward, 16]) + 110`.
 */
export function flowDown(top: number, ...blocks: readonly (readonly [node: Node, above: number])[]): number {
  let end = top;
  for (const [node, above] of blocks) {
    if (!node.visible) continue;
    node.y = end + above;
    end = node.y + node.height;
  }
  return end;
}
