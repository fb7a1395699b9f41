/*
 * Previews a one-key fusion for one position and starts it on OK. The plan comes from the server:
 * its targets fill the list and its cost goes into the question. Of the two requests, the one
 * without Check in its name only fetches this plan, while the one with Check carries the fusion
 * out.
 */
import {
  EquipementFusionOneButtonCheckRequest,
  EquipementFusionOneButtonRequest,
  type EquipementFusionOneButtonResponse,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_yijianhecheng } from './EquipAutoMixLayer.page';

/** What fusing everything of a position would make. The workshop shows the outcome. */
@gameview('EquipAutoMixLayer', { modalClose: false })
export class EquipAutoMixLayer extends UI_yijianhecheng {
  constructor(args?: readonly [position?: number] | null) {
    super();
    btnAddClick(this.btn_cancel, this, () => this.close());
    const type = args?.[0] ?? 0;
    btnAddClick(this.btn_ok, this, this.ButtonOk, type);
    // The function that live returns is the handler, so a change in item numbers asks for the plan
    // again.
    SystemEvents.on(
      GameEvent.ITEM_NUMBER_UPDATE,
      this,
      live(this, EquipementFusionOneButtonRequest, this.showPlan, () => ({ type })),
    );
  }

  private showPlan({ target, cost }: EquipementFusionOneButtonResponse): void {
    showRewards(
      this.list_made,
      target.map(({ type, dataId, number }) => ({ type, id: dataId, num: number })),
    );
    ListUtil.centerList(this.list_made, { x: this.list_made.x });
    // A plan without a cost reads as 0 gold.
    this.html_question.innerHTML = format(UIText.TEXT_WORKSHOP_TIP1, CfgUtil.formatNum(cost?.number ?? 0));
  }

  /**
   * The reply only closes the dialog here; FusionPanel listens for the same response and shows the
   * new stock and the pieces made.
   */
  private ButtonOk(type: number): void {
    operation(EquipementFusionOneButtonCheckRequest)({ type }, this, () => this.close());
  }
}
