import {
  EquipementFusionOneButtonCheckRequest,
  EquipementFusionOneButtonCheckResponse,
  EquipementFusionOneButtonResponse,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_yijianhecheng } from './EquipAutoMixLayer.page';

/** What fusing everything of a position would make. The workshop has asked for the plan, and shows the outcome. */
@gameview('EquipAutoMixLayer', { modalClose: false })
export class EquipAutoMixLayer extends UI_yijianhecheng {
  constructor(args?: readonly [position?: number] | null) {
    super();
    btnAddClick(this.btn_cancel, this, () => this.close());
    btnAddClick(this.btn_ok, this, this.ButtonOk, args?.[0] ?? 0);
    ServiceHub.net.listenResponse(EquipementFusionOneButtonResponse, { thisObj: this, func: this.showPlan });
  }

  private showPlan({ target, cost }: EquipementFusionOneButtonResponse): void {
    showRewards(
      this.list_made,
      target.map(({ type, dataId, number }) => ({ type, id: dataId, num: number })),
    );
    ListUtil.centerList(this.list_made, { x: this.list_made.x });
    this.html_question.innerHTML = format(UIText.TEXT_WORKSHOP_TIP1, CfgUtil.formatNum(cost?.number ?? 0));
  }

  private ButtonOk(type: number): void {
    const reply = { thisObj: this, func: () => this.close(), onError: () => {} };
    ServiceHub.net.sendMsg(
      { req: EquipementFusionOneButtonCheckRequest, type },
      EquipementFusionOneButtonCheckResponse,
      reply,
    );
  }
}

declare module '../../../../../core/hub/views' {
  interface Views {
    EquipAutoMixLayer: typeof EquipAutoMixLayer;
  }
}
