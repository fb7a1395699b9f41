import { timers } from '../../engine/timers';
import type { View } from '../../engine/view';

/** For a view that finds nothing to show while it is being made: it never comes into sight. */
export function closeAtOnce(view: View): void {
  view.visible = false;
  timers.callLater(view, view.close);
}
