/*
 * Lists the welfare rewards of one war order, each opening when the purchase count `costTimes`
 * reaches the row's `buyNumber`. The layer requests no panel itself: the main page passes its
 * record on opening and calls `initView` again with later replies, which refills the list.
 */
import type { WelfareRow } from '../../../../content/tables/activity/goals/warOrders';
import { WarOrderRewardType } from '../../../../protocol/enums/activity';
import { progressText } from '../../../core/cfg/numberText';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { CellOf } from '../../../engine/controls/list';
import { showItem } from '../../../ui/parts/goods/showRewards';
import { gameview } from '../../../ui/view/gameview';
import { type OrderPanel, WarOrderWelfareState, welfareOf, welfareState } from './orderRules';
import { showPaid, showRowButton } from './showOrderRow';
import { UI_qunminfuli } from './warOrder.page';

/** Rewards for everybody, which open as the whole server buys a war order. */
@gameview('Act_WarOrderWelfareLayer', { keepAfterClose: true })
export class Act_WarOrderWelfareLayer extends UI_qunminfuli {
  /** The main page's record. */
  info: OrderPanel | undefined;

  constructor() {
    super();
    this.lst_item.onRender(this, this.showRow);
  }

  /**
   * The main page passes the bare record on a refresh, and an array when it opens the layer.
   */
  initView(args: OrderPanel | readonly [OrderPanel]): void {
    const info = 'id' in args ? args : args[0];
    // Must be set before the list gets its rows, since `showRow` relies on it.
    this.info = info;
    this.lab_number.text = `${info.costTimes}`;
    this.lst_item.array = welfareOf(info.id);
  }

  private showRow(row: CellOf<Act_WarOrderWelfareLayer['lst_item'], WelfareRow>): void {
    const info = this.info!;
    const { id, buyNumber, FreeRewardValue, PayRewardValue } = row.dataSource;
    // With a `buyNumber` of 50, a count of 49 leaves the row unavailable and 50 opens it.
    const state = welfareState(info, row.dataSource);
    row.lab_con.text = format(UIText.TEXT_ACT_WARORDER_INFO2, buyNumber);
    row.lab_rate.text = progressText(info.costTimes, buyNumber);
    row.img_get.visible = state === WarOrderWelfareState.RECEIVED;
    showItem(row.img_bg, FreeRewardValue[0]!);
    // The lock follows `cost`, not the count: a row can be open while its paid goods are still
    // locked.
    showPaid(row.lst_reward, PayRewardValue, !info.cost);
    showRowButton(this, row, state, info.id, WarOrderRewardType.WELFARE, id);
  }
}
