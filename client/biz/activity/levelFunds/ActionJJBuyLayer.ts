/*
 * Shows the price of a fund and what it pays, in a popup that is filled from the info handed to
 * its constructor. Both reward lists are filled once, there; the live request that follows only
 * watches for the purchase, and closeIfBought then closes the popup. Without info the constructor
 * stops early and onOpened closes the view.
 */
import {
  ActBarrierFundInfoRequest,
  type ActBarrierFundInfoResponse,
  type FundRung,
} from '../../../../protocol/messages';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { UIText } from '../../../core/text/UIText';
import { live } from '../../../net/live';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../ui/view/gameview';
import { buy, chargeOf } from '../parts/payment';
import { FUND_GOODS } from './fundGoods';
import { UI_fuli_zhanling } from './funds.page';

type Opening = readonly [type?: number, info?: ActBarrierFundInfoResponse];

/** The paid rewards of all rungs, each kind once. */
function totalsOf(rungs: readonly FundRung[]) {
  const totals: { type: number; dataId: number; number: number }[] = [];
  for (const { type, dataId, number } of rungs.flatMap(({ paycurs }) => paycurs)) {
    // Two rungs that pay 100 and 200 of one kind end as one entry of 300. The entry is a new
    // object, so adding to it leaves the rungs of the answer as they were.
    const total = totals.find((one) => one.type === type && one.dataId === dataId);
    if (total) total.number += number;
    else totals.push({ type, dataId, number });
  }
  return totals;
}

/** What the purchase of a fund brings, at once and in all. */
@gameview('ActionJJBuyLayer')
export class ActionJJBuyLayer extends UI_fuli_zhanling {
  private readonly info: ActBarrierFundInfoResponse | undefined;

  constructor([, info]: Opening = []) {
    super();
    this.info = info;
    if (!info) return;
    this.btn_buy.visible = !info.buy;
    const goodsid = FUND_GOODS[info.type];
    const charge = goodsid && chargeOf(goodsid);
    if (charge) btnAddClickWithName(this.btn_buy, this, buy, charge.dismoney + UIText.TEXT_ACT_JJBUY_INFO4, [goodsid]);
    showRewards(this.list_reward1, info.curs);
    showRewards(this.list_reward2, totalsOf(info.bftinfos));
    for (const list of [this.list_reward1, this.list_reward2]) ListUtil.centerList(list, { x: list.x });
    const { type } = info;
    // Starts after the early return above, because the request needs the type from the info.
    live(this, ActBarrierFundInfoRequest, this.closeIfBought, () => ({ type }));
  }

  override onOpened(): void {
    if (!this.info) this.close();
  }

  private closeIfBought({ buy }: ActBarrierFundInfoResponse): void {
    if (buy) this.close();
  }
}
