/*
 * Shows the contents of one chest on the shared reward board, with one button that either claims
 * or closes. A claim goes out with the chest's id, and its reply leads to the reward view before
 * this one closes. The map passes in the config row and the flag.
 */
import { FortDefeatBoxRequest, type FortDefeatBoxResponse } from '../../../../../../protocol/messages';
import { btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../core/text/UIText';
import { outdate } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { UI_jianglixiaoban } from '../../../../../ui/reward/PublicReceiveLayer.page';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { showBoardRewards, showBoardTexts } from '../../../../../ui/reward/rewardBoard';
import { ZOrderLevel } from '../../../../../ui/tables/ZOrderLevel';
import { gameview } from '../../../../../ui/view/gameview';
import type { ChestRow } from '../run';

/** What a chest of the gauntlet holds, to look at or to take. */
@gameview('GgzjRewardLayer', { zorderLevel: ZOrderLevel.REWARD })
export class GgzjRewardLayer extends UI_jianglixiaoban {
  /**
   * Only the flag decides what the button does and says; the rewards are drawn the same way in
   * both cases.
   */
  constructor([chest, isClaimable]: readonly [chest: ChestRow, isClaimable: boolean]) {
    super();
    showBoardTexts(this, '', '');
    showBoardRewards(this, chest.itemValue);
    const claim = () => operation(FortDefeatBoxRequest)({ box: chest.id }, this, this.onClaimed);
    if (isClaimable) btnAddClickWithName(this.btn_receive, this, claim, UIText.TEXT_GGZJ_REWARD_GET);
    else btnAddClickWithName(this.btn_receive, this, () => this.close(), UIText.TEXT_BUTTON_OK);
  }

  /**
   * Runs only on the reply to the claim, so the rewards shown are those the server sent, not those
   * of the config row. Then outdate is called, from the same module as the map's live request.
   */
  private onClaimed({ rewards }: FortDefeatBoxResponse): void {
    showRewardLayer(rewards);
    this.close();
    outdate();
  }
}
