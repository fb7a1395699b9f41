/*
 * Draws a hero into an item cell by way of the general reward display, and ties a tap to it. The
 * display gets a reward built from id and star, while the tap handler receives the hero as it was
 * passed in.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import { RoleShowInfoType } from '../../../../core/enums/popups';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { displayComponents } from '../../../../ui/reward/displayComponents';
import { UIName } from '../../../../ui/tables/UIName';

interface Shown {
  dataId: number;
  star?: number;
  level?: number;
}

const openCard = (hero: Shown) =>
  ServiceHub.ui.showView(UIName.UI_Name_RoleShowInfo, [hero, RoleShowInfoType.TYPE_BASE]);

/** Fills an `itemGrid` with a hero. A tap opens its card, unless something else is asked for. */
export function showHeroCell(cell: Node, hero: Shown, tap: (hero: Shown) => unknown = openCard): void {
  const { dataId, star } = hero;
  // A star that is absent or 0 is left out of the reward altogether.
  const reward = { type: RewardType.TYPE_HERO, id: dataId, num: 1, ...(star && { star }) };
  displayComponents(cell.find<Picture>('img_icon'), cell.find<Label>('lab_name'), null, null, reward);
  // Passes the whole hero, so the card also learns its level, which the reward doesn't carry.
  onTap(cell, null, tap, [hero]);
}
