import type { Node } from '../nodes/node';
import { stage } from '../nodes/stage';
import type { PointerEvent } from './pointer';

/** The node follows the finger from a press until the end of the touch. */
export function drag(node: Node, { stageX, stageY }: PointerEvent): void {
  const from = node.parent?.fromStage(stageX, stageY);
  if (!from) return;
  const { x, y } = node;
  const finger = {
    follow(event: PointerEvent) {
      const now = node.parent?.fromStage(event.stageX, event.stageY) ?? from;
      node.x = x + now.x - from.x;
      node.y = y + now.y - from.y;
    },
    leave: () => stage.offAllCaller(finger),
  };
  stage.on('move', finger, finger.follow).on('up', finger, finger.leave).on('out', finger, finger.leave);
}
