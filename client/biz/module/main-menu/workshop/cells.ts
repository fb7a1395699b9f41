import { RewardType } from '../../../../../protocol/enums/reward';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { displayComponents } from '../../../../ui/reward/displayComponents';
import { UISkin } from '../../../../ui/tables/UISkin';

export function showRed(node: Node | undefined, isRed: boolean): void {
  const dot = node?.find('img_red');
  if (dot) dot.visible = isRed;
}

/** Draws a piece of equipment in an `itemGrid`. With a label for its name, a tap opens its details. */
export function showPiece(cell: Node, id: number, name?: Label): void {
  const piece = { type: RewardType.TYPE_EQUIP, id };
  displayComponents(cell.find<Picture>('img_icon'), name, null, null, piece, name !== undefined);
}

/** Draws a kind of jade in an `itemGrid`, or a place that waits for one. */
export function showJade(cell: Node, id: number | undefined, name?: Label): void {
  const icon = cell.find<Picture>('img_icon')!;
  if (id !== undefined) {
    displayComponents(icon, name, null, null, { type: RewardType.TYPE_魂玉, id });
    return;
  }
  icon.skin = 'gongfang/hunyu_kong.png';
  cell.find<Picture>('img_frame')!.skin = UISkin.COLOR_FRAME[0];
  cell.find<Picture>('img_circle')!.skin = UISkin.COLOR_CIRCLE[0];
  cell.find('ani_light')!.visible = false;
  if (name) name.text = '';
}
