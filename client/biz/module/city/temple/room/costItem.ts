import { RewardType } from '../../../../../../protocol/enums/reward';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { showTipGoLayerEx } from '../../../../../ui/helper/whereToGet';
import { showPurse } from '../../../../../ui/parts/goods/showHeld';

export const DRAGON_CHARM = 1035;
export const JADE_SOUL = 1036;

/** Shows the item that a page costs, in its purse and on its button, and tells where to get more. */
export function showCostItem(
  page: { img_icon: Picture; btn_add: Node },
  icon: Picture,
  amount: Label,
  id: number,
): void {
  const item = { type: RewardType.TYPE_ITEM, id };
  showPurse(page, icon, amount, item);
  page.img_icon.skin = icon.skin;
  btnAddClick(page.btn_add, page, () => showTipGoLayerEx(item));
}
