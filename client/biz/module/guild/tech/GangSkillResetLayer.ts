import {
  UnionTechResetRequest,
  UnionTechResetResponse,
  UnionTechResetReviewRequest,
  UnionTechResetReviewResponse,
  type UnionTechState,
} from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../ui/view/gameview';
import { UI_lianmengchongzhi } from './GangSkillResetLayer.page';

const refunded = (which: 'First' | 'Second') => globalParameter(`unionSkillUpgradeCostRecycle${which}`);

/** Tells what the reset of a line costs and gives back, and asks. */
@gameview('GangSkillResetLayer')
export class GangSkillResetLayer extends UI_lianmengchongzhi {
  constructor([{ dataId }, tab]: readonly [state: UnionTechState, tab: number]) {
    super();
    const { net } = ServiceHub;
    showRewards(this.list_back, []);
    btnAddClick(this.btn_cancel, this, () => this.close());
    btnAddClick(this.btn_reset, this, () => net.sendMsg({ req: UnionTechResetRequest, dataId }));
    net.listenResponse(UnionTechResetReviewResponse, { thisObj: this, func: (review) => this.showReview(review, tab) });
    // The technology view beneath shows the refund, and tells of a refusal.
    net.listenResponse(UnionTechResetResponse, { thisObj: this, func: () => this.close(), onError() {} });
    net.sendMsg({ req: UnionTechResetReviewRequest, dataId });
  }

  private showReview({ cost, back }: UnionTechResetReviewResponse, tab: number): void {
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

declare module '../../../../core/hub/views' {
  interface Views {
    GangSkillResetLayer: typeof GangSkillResetLayer;
  }
}
