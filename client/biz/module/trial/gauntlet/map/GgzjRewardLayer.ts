import { FortDefeatBoxRequest, FortDefeatBoxResponse } from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { UI_jianglixiaoban } from '../../../../../ui/reward/PublicReceiveLayer.page';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { showBoardRewards, showBoardTexts } from '../../../../../ui/reward/rewardBoard';
import { UIName } from '../../../../../ui/tables/UIName';
import { ZOrderLevel } from '../../../../../ui/tables/ZOrderLevel';
import { gameview } from '../../../../../ui/view/gameview';
import type { ChestRow } from '../run';

/** What a chest of the gauntlet holds, to look at or to take. */
@gameview('GgzjRewardLayer', { zorderLevel: ZOrderLevel.REWARD })
export class GgzjRewardLayer extends UI_jianglixiaoban {
  constructor([chest, isClaimable]: readonly [chest: ChestRow, isClaimable: boolean]) {
    super();
    showBoardTexts(this, '', '');
    showBoardRewards(this, chest.itemValue);
    const claim = () => ServiceHub.net.sendMsg({ req: FortDefeatBoxRequest, box: chest.id });
    if (isClaimable) btnAddClickWithName(this.btn_receive, this, claim, UIText.TEXT_GGZJ_REWARD_GET);
    else btnAddClickWithName(this.btn_receive, this, () => this.close(), UIText.TEXT_BUTTON_OK);
    ServiceHub.net.listenResponse(FortDefeatBoxResponse, { thisObj: this, func: this.onClaimed });
  }

  private onClaimed({ rewards }: FortDefeatBoxResponse): void {
    showRewardLayer(rewards);
    this.close();
    layerIsInStage(UIName.UI_Name_Ggzj)?.sendCmd();
  }
}

declare module '../../../../../core/hub/views' {
  interface Views {
    GgzjRewardLayer: typeof GgzjRewardLayer;
  }
}
