import { lightTurn } from '../../../core/general/widgets/motion';
import type { Dialog } from '../../../engine/dialogs/dialog';
import type { Node } from '../../../engine/nodes/node';
import type { TimeLine } from '../../../engine/time/timeLine';
import { tweens } from '../../../engine/time/tweens';

const HALF_TURN_MS = 4500;

/** Runs the part `successShow` from its start, for a view that is about to be shown. A tap anywhere closes it. */
export function playSuccess(view: Dialog & { img_click: Node; img_light: Node; ani1: TimeLine }): void {
  const { img_light } = view;
  view.openEffect = null;
  view.img_click.mouseEnabled = true;
  view.offAllCaller(img_light);
  view.on('click', img_light, () => view.close()).on('removed', img_light, () => tweens.clearAll(img_light));
  tweens.clearAll(img_light);
  lightTurn(img_light, HALF_TURN_MS);
  view.ani1.play();
}
