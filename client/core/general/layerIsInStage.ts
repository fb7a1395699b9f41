import { stage } from '../../engine/nodes/stage';
import type { Named, ViewOf } from '../hub/views';

/** The open view of this name. Views lie on the stage or one level below, so that this stays cheap. */
export function layerIsInStage<N extends string>(name: Named<N>): ViewOf<N> | undefined {
  for (const child of stage.children) {
    const view = child.name === name ? child : child.find(name);
    if (view) return view as ViewOf<N>;
  }
  return undefined;
}
