import { stage } from '../../engine/nodes/stage';

/** Views lay themselves out for screens up to this height; beyond it there are bands above and below. */
const MAX_HEIGHT = 1280;

/** The part of the stage that views lay themselves out in, and the margins around it. */
export function gameArea() {
  const width = stage.designWidth;
  const height = Math.min(stage.height, MAX_HEIGHT);
  return { width, height, offsetX: (stage.width - width) / 2, offsetY: (stage.height - height) / 2 };
}
