import { ActHubType, ActType } from '../../../protocol/enums/activity';
import { RewardType } from '../../../protocol/enums/reward';
import { GameConfig } from '../../core/config/GameConfig';
import { getActState } from '../../core/general/activities';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { UIText } from '../../core/text/UIText';
import { showPromptBoard } from '../prompt/showPromptBoard';
import { UIName } from '../tables/UIName';
import { showTipLayer } from '../toast/TipLayer';

/** Whether the player has as many diamonds; if not, offers to buy some. */
export function checkBuyDiamond(amount: number): boolean {
  const enough = GameData.getDiamond() >= amount;
  if (!enough) showBuyDiamond();
  return enough;
}

export function showBuyDiamond(text: string = UIText.TEXT_NO_DIAMOND_TIP): void {
  if (GameConfig.isCanPay) showPromptBoard(text, 2, null, [() => openRecharge(), null]);
  else showTipLayer(UIText.TEXT_NO_DIAMOND);
}

/** The same for gold, which can be had in several places. */
export function checkBuyGold(amount: number): boolean {
  const enough = GameData.getGold() >= amount;
  if (!enough) showBuyGold();
  return enough;
}

export function showBuyGold(): void {
  if (GameConfig.isCanPay) ServiceHub.ui.showTipGo({ type: RewardType.TYPE_GOLD, id: -1, num: GameData.getGold() });
  else showTipLayer(UIText.TEXT_NO_GOLD);
}

/** Running sales go before the recharge window, unless it is asked for directly. */
export function openRecharge(direct = false): void {
  if (!GameConfig.isCanPay) return;
  const sale = direct ? undefined : [ActType.TYPE_限时抢购, ActType.TYPE_每日礼包].find(getActState);
  if (sale !== undefined) {
    ServiceHub.ui.openAsGuest(UIName.UI_Name_ActionBg, [ActHubType.TYPE_礼包, sale]);
    return;
  }
  layerIsInStage(UIName.UI_Name_ChongZhi)?.close();
  ServiceHub.ui.openAsGuest(UIName.UI_Name_ChongZhi);
}
