/*
 * Lets the player pick the grand prize of the round from the candidates that came with the board,
 * listed by id. A tap only moves a local mark and redraws the list; the server hears of it when OK
 * is pressed with a changed mark. Once the server accepts, the dialog closes and calls outdate(),
 * since the board it was given is no longer current.
 */
import {
  type ActFlopCardLuckDrawInfoResponse,
  ActFlopCardSelectDrawRequest,
  type GrandChoice,
} from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { outdate } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { showItemInfoLayer } from '../../../../ui/helper/showItemInfoLayer';
import { onGesture } from '../../../../ui/parts/controls/onGesture';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../ui/view/gameview';
import { UI_zhongjidajiang } from './board.page';

const HOLD_MS = 1000;

/** The choice of the round's grand prize. */
@gameview('Act_FPSettingLayer')
export class Act_FPSettingLayer extends UI_zhongjidajiang {
  private readonly board: ActFlopCardLuckDrawInfoResponse;
  /**
   * Id of the ticked choice. It starts as the board's grandid and is sent nowhere before OK, so
   * cancelling simply drops it.
   */
  private marked: number;

  constructor([board]: readonly [ActFlopCardLuckDrawInfoResponse]) {
    super();
    this.board = board;
    this.marked = board.grandid;
    // toSorted returns a new array, so the order inside the shared board answer stays as it came.
    this.list_array.onRender(this, this.showChoice).array = board.fcgs.toSorted((a, b) => a.id - b.id);
    btnAddClick(this.btn_cancel, this, () => this.close());
    btnAddClick(this.btn_ok, this, this.confirm);
  }

  private showChoice(cell: CellOf<Act_FPSettingLayer['list_array'], GrandChoice>): void {
    const { id, cur, condition } = cell.dataSource;
    // In round 1 a prize with condition 2 is locked, as 1 < 2; from round 2 on it can be chosen.
    const isEarly = this.board.turnnum < condition;
    // One grand card among those of the board settles the round, and then no choice can be marked
    // any more.
    const isObtained = this.board.fcs.some(({ grand }) => grand);
    const prize = { type: cur!.type, id: cur!.dataId, num: cur!.number };
    showItem(cell, prize);
    cell.lab_tip.text = format(UIText.TEXT_ACT_FP_SETTING_INFO2, condition);
    cell.img_select.visible = cell.img_tick.visible = id === this.marked;
    cell.box_choice.gray = isEarly;

    if (isEarly || isObtained) {
      // If both reasons apply, the player is told the round from which the prize can be chosen.
      const why = isEarly ? cell.lab_tip.text : UIText.TEXT_ACT_FP_CHOUJIANG_INFO5;
      cell.box_choice.offPointer().on('down', cell, () => ServiceHub.ui.floatTips(why));
      onGesture(cell, {});
    } else {
      onTap(cell.box_choice, this, this.mark, [id]);
      onGesture(cell, { hold: () => showItemInfoLayer(prize), holdMs: HOLD_MS });
    }
  }

  private mark(id: number): void {
    this.marked = id;
    this.list_array.refresh();
  }

  private confirm(): void {
    // An unchanged mark needs no request. That covers OK with nothing chosen too, where both ids
    // are 0.
    if (this.marked === this.board.grandid) this.close();
    else operation(ActFlopCardSelectDrawRequest)({ id: this.marked }, this, this.onChosen);
  }

  private onChosen(): void {
    this.close();
    ServiceHub.ui.floatTips(UIText.TEXT_ACT_FP_SETTING_INFO3);
    outdate();
  }
}
