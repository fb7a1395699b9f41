import { RewardType } from '../../../../../../protocol/enums/reward';
import { formatNum } from '../../../../../core/cfg/numberText';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { showTipGoLayerEx } from '../../../../../ui/helper/whereToGet';

export const DRAGON_CHARM = 1035;
export const JADE_SOUL = 1036;

const ownedOf = (id: number): number => ServiceHub.item.getItemNumByTypeAndId(RewardType.TYPE_ITEM, id);

/** Pictures the item that a page costs, in its purse and on its button, and tells where to get more. */
export function showCostItem(page: { img_icon: Picture; btn_add: Node }, inPurse: Picture, id: number): void {
  const type = RewardType.TYPE_ITEM;
  inPurse.skin = page.img_icon.skin = ServiceHub.item.getItemCfgByType(id, type)?.icon ?? '';
  btnAddClick(page.btn_add, page, () => showTipGoLayerEx({ type, id }));
}

/** The purse follows the bag for as long as the page lives. */
export function followOwned(page: object, purse: Label, id: number): void {
  const show = () => {
    purse.text = `${formatNum(ownedOf(id))}`;
  };
  show();
  SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, page, show);
}
