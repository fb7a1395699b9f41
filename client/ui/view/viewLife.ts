import { DataEvents } from '../../core/events/DataEvents';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { objInfo } from '../../core/utils/object';
import { Dialog } from '../../engine/dialogs/dialog';
import type { View } from '../../engine/nodes/view';
import { timers } from '../../engine/time/timers';

/** Wraps the hooks of one view, so that whatever it registered with itself as owner ends with it. */
export function addLife(view: View, keep: boolean): void {
  const { onOpened, onClosed, destroy } = view;
  // The view's own hook runs once for each showing, though a closed view hears of its end again when it is destroyed.
  let hasEnded = false;
  view.on('added', view, () => {
    hasEnded = false;
  });
  view.autoDestroyAtClosed = !keep;
  view.isOpend = false;
  view.onOpened = (argument) => {
    if (view.isOpend) return;
    view.isOpend = true;
    onOpened.call(view, argument);
    if (view instanceof Dialog) view.status = 'opened';
  };
  view.__clear = () => {
    timers.clearAll(view);
    SystemEvents.offAllCaller(view);
    // The first views come before the services.
    ServiceHub.net?.rmListener(view);
    DataEvents.offTarget(view);
    console.debug('[view]', `界面（${objInfo(view)}）所有事件监听已清理`);
    view.isOpend = false;
  };
  view.onClosed = (type) => {
    view.__clear();
    if (hasEnded) return;
    hasEnded = true;
    onClosed.call(view, type);
  };
  view.destroy = () => {
    if (view.destroyed) return;
    view.onClosed();
    destroy.call(view);
  };
}

/** For views that somebody adds by hand, since the dialog layer does not tell of them. */
export function announceItself(view: View): void {
  view.on('added', view, () => {
    SystemEvents.event('open', { view });
    view.onOpened();
  });
  view.on('removed', view, () => {
    SystemEvents.event('close', { view });
    view.onClosed();
  });
}
