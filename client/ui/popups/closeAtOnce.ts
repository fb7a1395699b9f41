import type { View } from '../../engine/nodes/view';
import { timers } from '../../engine/time/timers';

/** For a view that finds nothing to show while it is being made: it never comes into sight. */
export function closeAtOnce(view: View): void {
  view.visible = false;
  timers.callLater(view, view.close);
}
