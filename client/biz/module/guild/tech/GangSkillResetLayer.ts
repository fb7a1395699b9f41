/*
 * Asks the server what a reset would cost and give back, shows the answer, and sends the reset
 * itself only when the red button is tapped. The line's `dataId` goes into both requests, while
 * the tab only picks the name for the text. The reply to the reset closes the dialog and is handed
 * on to the skill view.
 */
import {
  UnionTechResetRequest,
  UnionTechResetReviewRequest,
  type UnionTechResetReviewResponse,
  type UnionTechState,
} from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { UI_lianmengchongzhi } from './GangSkillResetLayer.page';

/**
 * The suffix completes the parameter's key, so 'First' reads `unionSkillUpgradeCostRecycleFirst`.
 * Both values go into the text only; the goods listed come from the server's review.
 */
const refunded = (which: 'First' | 'Second') => globalParameter(`unionSkillUpgradeCostRecycle${which}`);

/** Tells what the reset of a line costs and gives back, and asks. */
@gameview('GangSkillResetLayer')
export class GangSkillResetLayer extends UI_lianmengchongzhi {
  constructor([{ dataId }, tab]: readonly [state: UnionTechState, tab: number]) {
    super();
    // Empties the list at the start, as the goods are known only once the review has come.
    showRewards(this.list_back, []);
    btnAddClick(this.btn_cancel, this, () => this.close());
    btnAddClick(this.btn_reset, this, () => this.reset(dataId));
    const fields = () => ({ dataId });
    live(this, UnionTechResetReviewRequest, (review) => this.showReview(review, tab), fields);
  }

  private reset(dataId: number): void {
    operation(UnionTechResetRequest)({ dataId }, this, (reply) => {
      this.close();
      // The skill view may have left the stage before the reply; then there is nothing to update.
      layerIsInStage(UIName.UI_Name_GangSkill)?.wasReset(reply);
    });
  }

  private showReview({ cost, back }: UnionTechResetReviewResponse, tab: number): void {
    // `tab` is an index into the names, so these must stand in the same order as the tabs.
    const name = UIText.TEXT_GANG_SKILL_INFO1[tab];
    this.html_info.innerHTML = format(
      UIText.TEXT_GANG_SKILL_RESET_INFO1,
      cost!.number,
      name,
      refunded('First'),
      refunded('Second'),
    );
    showRewards(this.list_back, back);
  }
}
