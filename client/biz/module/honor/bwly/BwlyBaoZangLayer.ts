/*
 * Shows what the treasure of the player's side holds and lets the player collect it. The goods on
 * display come from the package table; the server's record only decides which side's package is
 * read and whether the button works. The reply to the request shows what was really given, marks
 * the reward as taken in the waiting city's record and closes the dialog.
 */
import { SiegeTreasure } from '../../../../../protocol/enums/siege';
import { GuardRewardRequest, GuardRewardResponse, type GuardUIResponse } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { UI_bwly_baozang } from './rewards.page';
import { isGuard } from './siege';

/**
 * The width of one reward in the list.
 */
const CELL = 104;
/** From so many rewards on the list scrolls. */
const CROWDED = 5;

/** The treasure of the player's side, which opens when that side has won. */
@gameview('BwlyBaoZangLayer')
export class BwlyBaoZangLayer extends UI_bwly_baozang {
  constructor([record]: [GuardUIResponse]) {
    super();
    const treasure = isGuard(record) ? SiegeTreasure.GUARDS : SiegeTreasure.ATTACKERS;
    // The table must have a row for both treasures, as taking `itemValue` from a missing row would
    // throw.
    const { itemValue } = CfgUtil.getJsonDataById(Res.Json.JSON_PackAgeData, 'id', treasure)!;
    // A short list is made just as wide as its items and cannot be dragged: three rewards give 3 ×
    // 104 = 312. From five on, the width from the page and the scrolling stay as they are.
    if (itemValue.length < CROWDED) {
      this.list_reward.width = itemValue.length * CELL;
      this.list_reward.scrollBar.touchScrollEnable = false;
    }
    showRewards(this.list_reward, itemValue);
    btnAddClick(this.btn_get, this, () => ServiceHub.net.sendMsg(GuardRewardRequest));
    // Without a reward to collect the dialog still opens, but only for looking.
    this.btn_get.disabled = !record.reward;
    ServiceHub.net.listenResponse(GuardRewardResponse, { thisObj: this, func: this.onOpenedTreasure });
  }

  private onOpenedTreasure({ rewards }: GuardRewardResponse): void {
    showRewardLayer(rewards);
    // The city may no longer be on stage, and then there is no record to correct.
    const city = layerIsInStage(UIName.UI_Name_BwlyWait);
    if (city) {
      // Cleared before the redraw, which would otherwise still work from a reward that has been
      // taken.
      city.record.reward = false;
      city.redraw();
    }
    this.close();
  }
}
