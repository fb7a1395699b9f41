import type { ActBarrierFundInfoResponse, FundRung } from '../../../../protocol/messages';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { UIText } from '../../../core/text/UIText';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../ui/view/gameview';
import { buy, chargeOf } from '../parts/payment';
import { FUND_GOODS, FUND_TYPES } from './fundGoods';
import { UI_fuli_zhanling } from './funds.page';

type Opening = readonly [type?: number, info?: ActBarrierFundInfoResponse];

/** The paid rewards of all rungs, each kind once. */
function totalsOf(rungs: readonly FundRung[]) {
  const totals: { type: number; dataId: number; number: number }[] = [];
  for (const { type, dataId, number } of rungs.flatMap(({ paycurs }) => paycurs)) {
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
    DataEvents.on(GameEvent.Event_GOODS_ORDER, this, this.heardOrder);
  }

  override onOpened(): void {
    if (!this.info) this.close();
  }

  private heardOrder(acttype: number | readonly number[]): void {
    const [type = 0] = [acttype].flat();
    if (FUND_TYPES.includes(type)) this.close();
  }
}

declare module '../../../core/hub/views' {
  interface Views {
    ActionJJBuyLayer: typeof ActionJJBuyLayer;
  }
}
