import type { Animation } from '../../engine/animation/animation';
import type { Node } from '../../engine/nodes/node';
import { timers } from '../../engine/time/timers';
import { tweens } from '../../engine/time/tweens';

/** Takes back all that a user of a pooled node did to it. */
export function forgetUser(node: Node): void {
  timers.clearAll(node);
  tweens.clearAll(node);
  node.offAll();
  node.removeSelf();
  node.alpha = 1;
  node.rotation = 0;
  node.scaleX = 1;
  node.scaleY = 1;
  node.visible = true;
}

/** The same for an animation; it ends without a word to anybody. */
export function forgetPlay(animation: Animation): void {
  forgetUser(animation);
  animation.clear();
  animation.destroyChildren();
  animation.rate = 1;
}

/** Gives back whatever came from a pool and hangs on the node. */
export function sendHome(node: Node): void {
  for (const child of node.children.toReversed()) (child as { recover?(): void }).recover?.();
}
