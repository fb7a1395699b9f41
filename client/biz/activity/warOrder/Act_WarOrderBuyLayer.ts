/*
 * Fills the purchase dialog from a war order's table row: the goods given at once, the paid
 * rewards summed over all levels, and the price. A tap on the button starts the payment for the
 * row's `buyOrder` and closes the dialog.
 */
import type { WarOrderRow } from '../../../../content/tables/activity/goals/warOrders';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../ui/view/gameview';
import { buy, chargeOf } from '../parts/payment';
import { advancedTotals } from './orderRules';
import { UI_goumaizhanling } from './warOrder.page';

/** What a war order brings, at once and over all its levels. */
@gameview('Act_WarOrderBuyLayer', { rootThrough: true, keepAfterClose: true })
export class Act_WarOrderBuyLayer extends UI_goumaizhanling {
  info: WarOrderRow | undefined;
  /** Centring moves the lists. */
  private readonly places = [this.lst_reward1, this.lst_reward2].map((list) => ({ list, x: list.x }));

  constructor() {
    super();
    btnAddClick(this.btn_buy, this, this.pay);
  }

  /**
   * Takes the row bare or in an array; an array has no `id`, which tells the two apart.
   */
  initView(args: WarOrderRow | readonly [WarOrderRow]): void {
    const info = 'id' in args ? args : args[0];
    this.info = info;
    showRewards(this.lst_reward1, info.rewardValue);
    showRewards(this.lst_reward2, advancedTotals(info.id));
    for (const { list, x } of this.places) {
      // The layer is kept after closing, so each opening must start from the original x, not from
      // the last centred one.
      list.x = x;
      ListUtil.centerList(list, { x });
    }
    // Without a charge entry the price stays blank.
    this.lab_buy.text = chargeOf(info.buyOrder)?.dismoney ?? '';
  }

  private pay(): void {
    if (this.info) buy(this.info.buyOrder);
    this.close();
  }
}
