/*
 * Puts a skip picture that can be tapped on a battle view, at a fixed x and at the height that the
 * caller picks.
 */
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import type { Node } from '../../../../../engine/nodes/node';
import { Picture } from '../../../../../engine/nodes/picture';

/** Lays the word "skip" over everything else of the view. */
export function addSkipPicture<V extends Node>(view: V, y: number, skip: (this: V) => void): void {
  // With both anchors at 0.5, x and y name the centre: a width of 130 at x 550 covers 485 to 615.
  const picture = Object.assign(new Picture(), {
    name: 'img_skip',
    skin: 'res/ui/xinshou_tiaoguo.png',
    width: 130,
    height: 56,
    anchorX: 0.5,
    anchorY: 0.5,
    x: 550,
    y,
  });
  // It lies above the children that the view has by now; one added later would cover it.
  view.addChild(picture);
  // The view is passed along as `this` for `skip`, so callers can hand over an unbound method such
  // as `this.closeFight`.
  btnAddClick(picture, view, skip);
}
