import type { Node } from '../../engine/nodes/node';
import { stage } from '../../engine/nodes/stage';

/** The open view of this name. Views lie on the stage or one level below, so that this stays cheap. */
export function layerIsInStage<T extends Node = Node>(name: string): T | undefined {
  for (const child of stage.children) {
    const view = child.name === name ? child : child.find(name);
    if (view) return view as T;
  }
  return undefined;
}
