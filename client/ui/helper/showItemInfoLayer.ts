/*
 * Picks the pop-up that explains a reward by its type: equipment, heroes and shards have their
 * own, items are split once more by id, and the remaining types share the public one. Some open
 * through a common opener with a fixed z-order, others through the view service.
 */
import { RewardType } from '../../../protocol/enums/reward';
import { EquipInfoType, RoleShowInfoType, ZXLBInfoType } from '../../core/enums/popups';
import { isItemZXLB } from '../../core/general/lookUps';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { RewardLike } from '../../core/hub/services';
import { UIConst } from '../tables/UIConst';
import { opener } from '../view/opener';

const { UI_ZORDER } = UIConst;

const popup = opener(UI_ZORDER.ZORDER_5th_UI);

/** Tells what a reward of any kind is. */
export function showPublicInfoLayer(args: readonly [type: number, id: number, of?: RewardLike] | null): void {
  // Null is accepted and opens nothing.
  if (args) popup(UIConst.UI_Name_PublicInfo, args);
}

/** Opens the details of a reward, in the pop-up for its kind. */
export function showItemInfoLayer(reward: RewardLike): void {
  // Rewards come with either of two names for id and level. With only dataId 7 and lv 3 this gives
  // id 7 and level 3; with neither, id 0 and level 1.
  const { type, id = reward.dataId ?? 0, level = reward.lv ?? 1 } = reward;
  // The copy carries the id found above, so the pop-up gets one even if the reward had only a
  // dataId.
  if (type === RewardType.TYPE_EQUIP) popup(UIConst.UI_Name_EquipInfo, [EquipInfoType.SHOW, { ...reward, id }]);
  else if (type === RewardType.TYPE_HERO)
    ServiceHub.ui.showView(UIConst.UI_Name_RoleShowInfo, [{ dataId: id, level }, RoleShowInfoType.TYPE_BASE]);
  else if (type === RewardType.TYPE_碎片) ServiceHub.ui.showView(UIConst.UI_Name_JiangHunMix, [reward]);
  else if (type !== RewardType.TYPE_ITEM) showPublicInfoLayer([type, id, reward]);
  else if (isItemZXLB(id)) popup(UIConst.UI_Name_ZXLBInfo, [ZXLBInfoType.SHOW, { ...reward, id }]);
  else showPublicInfoLayer([type, id]);
}
