/*
 * Shows one shop at a time, with a tab for every shop row whose activity is open. The constructor
 * picks the tab that the caller wants; chooseTab switches, empties the shelves and runs the
 * functions kept in asks again. Goods arrive in onGoods, which fills the shelves and then the
 * purse, since the currency is read from the goods. isExchange tells whether the tab in front is
 * of the kind that this class can fill and sell from.
 */
import {
  ActExchangeShopBuyRequest,
  ActExchangeShopRequest,
  type ActExchangeShopResponse,
  ActLimitExchangeInfoRequest,
  type ActLimitExchangeInfoResponse,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { ActionShopKind } from '../../../core/enums/popups';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { getActState } from '../../../core/general/activities';
import { held, iconOf } from '../../../core/general/holdings';
import { onTap } from '../../../core/general/widgets/taps';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { live } from '../../../net/live';
import { gameview } from '../../../ui/view/gameview';
import { GoodsList } from '../../common/shop/GoodsList';
import { showTimeLeft } from '../parts/showTimeLeft';
import { UI_huodong_shangcheng } from './exchange.page';

type Tab = ActionShopLayer['list_type']['cells'][number];

/**
 * A missing table counts as no shops. tabs takes the result once, so an activity that opens or
 * ends later does not change the tabs of a page already standing.
 */
const openTabs = () => (CfgUtil.getJsonRes(Res.Json.JSON_ActShop) ?? []).filter((row) => getActState(row.actctionid));

/** The shops of the activities that are open, one on each tab. */
@gameview('ActionShopLayer')
export class ActionShopLayer extends UI_huodong_shangcheng {
  private readonly tabs = openTabs();
  private selectIndex = 0;
  private readonly asks: readonly (() => void)[];
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: '#8c5e46',
    details: true,
    bargain: UIText.TEXT_ACTSHOP_INFO3,
    arrange: (goods) => goods.sort((a, b) => a.id - b.id),
  });

  constructor([activity]: readonly [activity?: number] = []) {
    super();
    this.list_type.onRender(this, this.renderTab);
    // The last match wins if an activity has several shops. No match gives -1, raised to 0 below,
    // the first tab.
    const wanted = this.tabs.findLastIndex(({ actctionid }) => actctionid === activity);
    this.showTab(Math.max(0, wanted));
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showPurse);
    this.showPurse();
    const ifShown = () => (this.isExchange ? {} : null);
    const showEnd = ({ exchangeend }: ActLimitExchangeInfoResponse) => showTimeLeft(this.lab_time, exchangeend);
    this.asks = [
      live(this, ActExchangeShopRequest, this.onGoods, ifShown),
      live(this, ActLimitExchangeInfoRequest, showEnd, ifShown),
    ];
  }

  BuyItem(id: number, num: number): void {
    if (this.isExchange) this.shelves.buy(ActExchangeShopBuyRequest, id, num);
  }

  /**
   * False too when there are no tabs, as the row is then undefined.
   */
  private get isExchange(): boolean {
    return this.tabs[this.selectIndex]?.shoptype === ActionShopKind;
  }

  private showTab(index: number): void {
    // Comes first, because renderTab marks the selected tab by it and isExchange below reads it.
    this.selectIndex = index;
    this.list_type.array = this.tabs;
    // Takes away the goods of the tab before, which would otherwise stay until an answer comes.
    this.shelves.clear();
    this.lab_info1.visible = this.lab_time.visible = this.tabs.length > 0 && !this.isExchange;
  }
  private renderTab({ btn_tab }: Tab, index: number): void {
    btn_tab.label = this.tabs[index]!.name;
    btn_tab.selected = index === this.selectIndex;
    onTap(btn_tab, this, this.chooseTab, [index]);
  }
  private chooseTab(index: number): void {
    if (index === this.selectIndex) return;
    this.showTab(index);
    for (const ask of this.asks) ask();
  }

  private onGoods({ goods }: ActExchangeShopResponse): void {
    this.shelves.show(goods);
    this.showPurse();
  }
  private showPurse(): void {
    // One currency is shown, that of the first ware; with empty shelves the purse stays as it was.
    const currency = this.shelves.goods[0]?.cost;
    if (!currency) return;
    this.img_curicon.skin = iconOf(currency);
    this.lab_curgold.text = `${CfgUtil.formatNum(held(currency))}`;
  }
}
