import { type Gestures, PressCtrl } from '../../../biz/common/component/PressCtrl';
import type { Node } from '../../../engine/nodes/node';

/**
 * Long press and drag: `onGesture(cell, { hold: () => this.showDetail(hero) })`. Another call takes the place of the
 * first; taps are wired as ever.
 */
export function onGesture(node: Node, gestures: Gestures): void {
  (node.script(PressCtrl) ?? node.addScript(PressCtrl)).gestures = gestures;
}
