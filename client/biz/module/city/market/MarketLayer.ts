/*
 * Runs the stall. Goods come from the live request, from a refresh and from the end of the
 * countdown, and all of these replies pass through `onGoods`, which redraws the sign and the list.
 * A purchase takes another path: the tapped offer is remembered, a question is shown, and only a
 * yes sends the request, whose reply replaces just the goods. `goods` is the shared copy of what
 * the list shows.
 */
import { ShopType } from '../../../../../protocol/enums/shop';
import {
  type MerchantBuyResponse,
  MerchantRequest,
  type MerchantResponse,
  type ShopGoods,
} from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { getTimeNow } from '../../../../core/general/clock';
import { held, nameOf } from '../../../../core/general/holdings';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { showCountdown } from '../../../../ui/parts/controls/showCountdown';
import { showPromptBoard } from '../../../../ui/prompt/showPromptBoard';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { showDiscount, showPrice, showPurchase, withBought } from '../../../common/shop/showGoods';
import { UI_shiji } from './MarketLayer.page';
import { MarketMgr } from './MarketMgr';

/** Between the two lines of the sign. */
const LINE = 28;

const TALK = {
  greeting: '客官留步！三界奇货，过时不候。',
  thanks: '好眼力！再瞧瞧别的？',
  fresh: '压箱底的好货，都给您摆上了。',
};

/** The travelling merchant at his stall. Each of his offers is bought once, after a question. */
@gameview('MarketLayer', { isRootView: true, isFullScreen: true })
export class MarketLayer extends UI_shiji {
  private readonly ask: () => void;
  private goods: readonly ShopGoods[] = [];
  /** Between the question and its answer. */
  private picked: { id: number; index: number } | undefined;

  /**
   * The list gets its renderer before the request is made, so the first reply finds it ready.
   */
  constructor() {
    super();
    btnAddClick(this.btn_flush, this, () => MarketMgr.getMerchantUpdateRequest(this, this.onRefreshed));
    btnAddClick(this.btn_vipshop, this, openShop);
    this.list_shop.onRender(this, this.showOffer);
    this.sk_merchant.play('ani_stand', true);
    this.lab_talk.text = TALK.greeting;
    showCountdown(this.lab_time, 0);
    this.ask = live(this, MerchantRequest, this.onGoods);
  }

  /**
   * The offer is remembered before the question opens, because the answer comes back without it.
   * `index` is the place in the list counted from 0.
   */
  ButtonShop(goods: ShopGoods, index: number): void {
    if (goods.sellout) {
      ServiceHub.ui.floatTips(UIText.TEXT_SHOP_TIP1);
      return;
    }
    const purchase = goods.purchase!;
    this.picked = { id: goods.id, index };
    showPromptBoard(format(UIText.TEXT_MARKET_INFO4, nameOf(purchase), held(purchase)), 2, this, [
      this.BuyShop,
      this.forget,
    ]);
  }
  /**
   * Does nothing after a no. Forgetting straight after the request keeps a second call from buying
   * again; it only drops the reference, so the request keeps its object.
   */
  BuyShop(): void {
    if (this.picked) MarketMgr.getMerchantBuy(this.picked, this, this.onBought);
    this.forget();
  }

  private forget(): void {
    this.picked = undefined;
  }
  private onRefreshed(reply: MerchantResponse): void {
    this.lab_talk.text = TALK.fresh;
    this.onGoods(reply);
  }
  private onGoods({ goods, resetCost, resetFree, resetFreeTime, resetTimes }: MerchantResponse): void {
    this.FlushGoods(goods);
    // The reply gives a remaining time and the countdown wants an end: 5000 becomes now + 5000,
    // while 0 stays 0. At the end `ask` fetches the goods anew.
    showCountdown(this.lab_time, resetFreeTime && getTimeNow() + resetFreeTime, { done: this.ask });
    // Without a countdown the count of refreshes has the sign to itself.
    this.lab_caption.visible = resetFreeTime > 0;
    // With the caption at 930, the count stands at 958 below a countdown and at 944 without one.
    for (const label of [this.lan_info2, this.lab_flushnum])
      label.y = this.lab_caption.y + (resetFreeTime > 0 ? LINE : LINE / 2);
    const row = MarketMgr.getCfg(ShopType.MARKET, 'SHOP', 'shoptype');
    // The goods and the countdown are already updated here; without a row or a cost, only the
    // button and the count keep their former state.
    if (!row || !resetCost) return;
    showPrice(this.img_costicon, this.lab_cost, { ...resetCost, dataId: row.itemValue?.id ?? -1 });
    // Appended to the text that `showPrice` has just set, so it does not pile up from one reply to
    // the next.
    this.lab_cost.text += ` ${UIText.TEXT_SHOP_INFO4}`;
    this.lab_free.text = `${UIText.TEXT_MARKET_INFO3}（${resetFree}/${row.refreenum}）`;
    this.lab_free.visible = resetFree > 0;
    this.img_costicon.visible = this.lab_cost.visible = resetFree <= 0;
    this.lab_flushnum.text = `${resetTimes}/${row.renum}`;
  }
  /**
   * Starts from the goods now shown and stores the result, so that a further purchase builds on
   * it.
   */
  private onBought({ purchase, goods }: MerchantBuyResponse): void {
    this.lab_talk.text = TALK.thanks;
    showRewardLayer(purchase);
    this.FlushGoods(withBought(this.goods, goods));
  }

  /**
   * Keeps the field and the list on the same array.
   */
  private FlushGoods(goods: readonly ShopGoods[]): void {
    this.list_shop.array = this.goods = goods;
  }
  private showOffer(cell: CellOf<MarketLayer['list_shop'], ShopGoods>, index: number): void {
    const goods = cell.dataSource;
    showPurchase(cell.img_bg, goods, true);
    showPrice(cell.img_costicon, cell.lab_costnum, goods.cost!);
    showDiscount(cell.img_discount, goods);
    // Set from `sellout` both ways, so a cell drawn again for another offer loses the old look.
    cell.img_bg.gray = cell.btn_buy.gray = cell.img_none.visible = goods.sellout;
    btnAddClick(cell.btn_buy, this, this.ButtonShop, [goods, index]);
  }
}

function openShop(): void {
  SystemEvents.event(GameEvent.OPEN_FUNC, { name: UIName.UI_Name_Shop, zorder: UI_ZORDER.ZORDER_1st_UI });
}
