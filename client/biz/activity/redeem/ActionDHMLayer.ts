/*
 * Sends the typed code to the server and shows the rewards that come back. A tap reads the field
 * at that moment and passes its text on as it is, with no trimming or change of case, and the
 * reply's display goes straight to the reward layer.
 */
import { ActRedeemCodeDrawRewardRequest, type ActRedeemCodeDrawRewardResponse } from '../../../../protocol/messages';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { operation } from '../../../net/operation';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { gameview } from '../../../ui/view/gameview';
import { UI_fuli_duihuanma } from './ActionDHMLayer.page';

const redeem = operation(ActRedeemCodeDrawRewardRequest);

/** A code for a gift. The field keeps its text, so that a slip can be mended. */
@gameview('ActionDHMLayer', { subView: true })
export class ActionDHMLayer extends UI_fuli_duihuanma {
  constructor() {
    super();
    btnAddClick(this.btn_receive, this, () => redeem({ redeemcode: this.edit_num.text }, this, this.redeemed));
  }

  Clean(): void {
    this.destroy();
  }

  private redeemed({ display }: ActRedeemCodeDrawRewardResponse): void {
    showRewardLayer(display);
  }
}
