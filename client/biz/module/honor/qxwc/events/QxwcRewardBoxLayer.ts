/*
 * Shows what a chest costs and may hold, and opens it on request. Price and preview come from a
 * table, while the rewards shown after opening are those in the server's reply.
 */
import {
  type WuchaoEvent,
  WuchaoEventChestRequest,
  type WuchaoEventChestResponse,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { Res } from '../../../../../core/res/Res';
import { operation } from '../../../../../net/operation';
import { showCost } from '../../../../../ui/parts/goods/showCost';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_qxwc_baoxiang } from './QxwcRewardBoxLayer.page';
import { refreshMap } from './refreshMap';

/** A locked chest on a floor of the vault. */
@gameview('QxwcRewardBoxLayer')
export class QxwcRewardBoxLayer extends UI_qxwc_baoxiang {
  constructor({ code }: WuchaoEvent) {
    super();
    // The first row serves whichever chest is opened; the event adds only its code. The table must
    // have that row, as nothing stands in for it.
    const { costValue, itemValue } = CfgUtil.getJsonRes(Res.Json.JSON_wuchaorandom)![0]!;
    showCost(this.img_cost, this.lab_cost, costValue);
    showRewards(this.list_reward, itemValue);
    btnAddClick(this.btn_open, this, this.unlock, [code]);
  }

  private unlock(code: string): void {
    operation(WuchaoEventChestRequest)({ code }, this, this.WuchaoEventChestResponse);
  }
  /**
   * The pop-up stays open until the reply is here, then hands over to the reward layer and has the
   * map refreshed.
   */
  private WuchaoEventChestResponse({ reward }: WuchaoEventChestResponse): void {
    showRewardLayer(reward);
    refreshMap();
    this.close();
  }
}
