/*
 * Shows one shop at a time, found by three indexes: page, group and shop within the group. A tap
 * on a tab changes an index and runs FlushData, which picks the table row, prepares the matching
 * cabinet and asks for the goods. The row's shop type leads to the requests for listing, buying
 * and refreshing. Replies come later, so each is compared with the shop shown at that moment
 * before its goods reach the shelves.
 */
import type { ShopRow } from '../../../../../content/tables/city/shops';
import { ShopType } from '../../../../../protocol/enums/shop';
import type { ShopGoods } from '../../../../../protocol/messages';
import { formatNum } from '../../../../core/cfg/numberText';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { held, iconOf } from '../../../../core/general/holdings';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { markTabLabel } from '../../../../core/general/widgets/tabs';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { timers } from '../../../../engine/time/timers';
import { liveAny } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { UISkin } from '../../../../ui/tables/UISkin';
import { gameview } from '../../../../ui/view/gameview';
import { byId, GoodsList } from '../../../common/shop/GoodsList';
import { shopPicture } from '../../../common/shop/shelfSizes';
import type { ShopReply } from '../../../common/shop/shopReplies';
import { layOutRefresh, showRefresh } from './refreshLine';
import { UI_shangpu } from './ShopLayer.page';
import { ShopMgr } from './ShopMgr';
import { SHOP_REQUESTS, type ShopRequests } from './shopRequests';

type TabCell = CellOf<ShopLayer['list_type'], ShopRow>;

/**
 * Indexes of the two pages, counted from 0, while the table counts its page types from 1.
 */
const [BASE, BATTLE] = [0, 1];
/**
 * Has to match the page, where tabs of 108 stand in a list of 540.
 */
const TABS_IN_SIGHT = 5;

/** The shops of the city: two pages, on each a tab for every group, and within a group one for each of its shops. */
@gameview('ShopLayer')
export class ShopLayer extends UI_shangpu {
  private pageIndex: number;
  private groupIndex: number;
  /**
   * May point past the shops of a group, as the default of 1 does where there is only one;
   * FlushData then takes the first.
   */
  private subIndex: number;
  /** Of the shop that is shown. */
  row: ShopRow | undefined;
  /** The shop whose goods were asked for last. */
  private asked: ShopRequests | undefined;
  /**
   * Still undefined while the constructor runs FlushData for the first time, which is why it is
   * called with a question mark.
   */
  private readonly ask: (() => void) | undefined;
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: '#7d4040',
    details: true,
    arrange: byId,
    lock: (goods) => this.vipLock(goods),
  });

  constructor([page = BASE, group = 0, sub = 1]: readonly [page?: number, group?: number, sub?: number] = []) {
    super();
    this.pageIndex = page;
    this.groupIndex = group;
    this.subIndex = sub;
    onTap(this.btn_base, this, this.choosePage, [BASE]);
    onTap(this.btn_battle, this, this.choosePage, [BATTLE]);
    btnAddClick(this.btn_flush, this, this.ButtonFlush);
    openInfo(this, this.btn_info, 0);
    this.list_type.onRender(this, this.showGroupTab);
    this.list_typeex.onRender(this, this.showSubTab);
    timers.loop(100, this, this.showArrows);
    this.FlushShopType();
    this.FlushData();
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showPurse);
    // The question is passed as a function, so that each asking reads the shop chosen at that time
    // and not the one the view opened with.
    this.ask = liveAny(this, () => this.question, this.onGoods);
  }

  /**
   * The goods are bought with the request of the shop on show; where its type has no requests,
   * nothing happens.
   */
  BuyItem(id: number, count: number): void {
    if (this.requests) this.shelves.buy(this.requests.buy, id, count);
  }

  private get requests(): ShopRequests | undefined {
    return this.row && SHOP_REQUESTS[this.row.shoptype];
  }
  /**
   * Reading this also notes which shop was asked, and onGoods depends on that note. It gives null
   * for a shop without requests.
   */
  private get question() {
    this.asked = this.requests;
    return this.asked ? { req: this.asked.list, ...this.asked.fields } : null;
  }
  /** The rows of the page, group by group. */
  private get groups(): ShopRow[][] {
    const rows = ShopMgr.getTable('SHOP').getCfgs('pagetype', this.pageIndex + 1);
    // A Set keeps the order of first appearance, so rows of groups 3, 3, 5, 3 give two tabs, 3 and
    // then 5, with three shops and one.
    return [...new Set(rows.map(({ group }) => group))].map((group) => rows.filter((row) => row.group === group));
  }

  private choosePage(page: number): void {
    this.pageIndex = page;
    if (page === BASE) this.groupIndex = 0;
    else this.subIndex = 0;
    // The group tabs of the new page have to be in the list before FlushData refreshes it and
    // marks the chosen one.
    this.FlushShopType();
    this.FlushData();
  }
  private chooseGroup(index: number): void {
    // A tap on the tab already chosen would otherwise clear the shelves and ask for the same goods
    // again.
    if (index === this.groupIndex) return;
    this.groupIndex = index;
    this.subIndex = 0;
    this.FlushData();
  }
  private chooseSub(index: number): void {
    if (index === this.subIndex) return;
    this.subIndex = index;
    this.FlushData();
  }

  private FlushShopType(): void {
    const tabs = [
      [this.btn_base, this.lab_info1],
      [this.btn_battle, this.lab_info2],
    ] as const;
    for (const [page, [button, label]] of tabs.entries()) {
      // The comparison becomes 1 for the chosen page and 0 for the other, which picks the skin.
      button.skin = UISkin.TAB_SKIN[Number(page === this.pageIndex)]!;
      markTabLabel(label, page === this.pageIndex);
    }
    // The first row of each group stands for the whole group and lends the tab its name.
    this.list_type.array = this.groups.map(([first]) => first);
  }
  private showGroupTab(cell: TabCell, index: number): void {
    showTab(cell, cell.dataSource.name, index === this.groupIndex);
    onTap(cell.btn_tab, this, this.chooseGroup, [index]);
  }
  private showSubTab(cell: TabCell, index: number): void {
    showTab(cell, cell.dataSource.pagename, index === this.subIndex);
    onTap(cell.btn_tab, this, this.chooseSub, [index]);
  }
  private showArrows(): void {
    const { startIndex, array } = this.list_type;
    this.btn_left.visible = startIndex > 0;
    // With seven groups the right arrow shows at a start index of 0 or 1, and from 2 on the last
    // tab is in sight. With five or fewer it stays hidden.
    this.btn_right.visible = startIndex < (array?.length ?? 0) - TABS_IN_SIGHT;
  }

  /**
   * Brings the whole view in line with the three indexes; whoever changes one has to call this
   * afterwards.
   */
  private FlushData(): void {
    const { groups } = this;
    // The new page may have fewer groups than the one before.
    if (this.groupIndex >= groups.length) this.groupIndex = 0;
    const rows = groups[this.groupIndex] ?? [];
    const hasSubPages = rows.length > 1;
    // Stays undefined on a page without rows, and the lines below then hide the purse, the note
    // and the info button.
    this.row = rows[this.subIndex] ?? rows[0];
    this.list_type.refresh();
    this.list_typeex.array = hasSubPages ? rows : [];
    this.list_typeex.scrollTo(this.subIndex);
    this.img_listex.visible = hasSubPages;
    this.img_list.visible = !hasSubPages;
    // The goods list has to move to the cabinet that is now visible before the reply comes, since
    // showGoods fills whichever list was given here.
    this.shelves.clear(hasSubPages ? this.list_shopex : this.list_shop);
    this.img_goldframe.visible = this.row !== undefined;
    this.lab_info5.visible = this.row?.shoptype === ShopType.CREDIT_UNION;
    this.btn_info.visible = this.row?.shoptype === ShopType.HERO;
    layOutRefresh(this, this.row);
    this.ask?.();
  }

  private ButtonFlush(): void {
    const { requests } = this;
    if (!requests?.refresh) return;
    operation(requests.refresh)({}, this, (reply) => {
      // The player may have changed tabs while the refresh was under way; its goods and the
      // message then no longer belong here.
      if (requests !== this.requests) return;
      this.showGoods(reply);
      ServiceHub.ui.floatTips(UIText.TEXT_SHOP_MSG1);
    });
  }
  /** The goods of a shop that was left meanwhile would be bought in another. */
  private onGoods(reply: ShopReply): void {
    if (this.asked === this.requests) this.showGoods(reply);
  }
  private showGoods(reply: ShopReply): void {
    this.shelves.show(reply.goods);
    this.showPurse();
    showRefresh(this, this.row!, reply, () => this.ask?.());
  }
  private showPurse(): void {
    // The purse shows what the first of the goods costs, taken as the currency of the shop. With
    // empty shelves it keeps its last picture and amount.
    const price = this.shelves.goods[0]?.cost;
    if (!price) return;
    this.img_curicon.skin = iconOf(price);
    this.lab_curgold.text = `${formatNum(held(price))}`;
  }

  private vipLock({ id }: ShopGoods) {
    // The VIP level stands in the item shop's table, so goods of other shops are not looked up
    // there by their id. They get -1, as do items without a row, and that locks nothing.
    const vip = this.requests?.buy === SHOP_REQUESTS[ShopType.ITEM]?.buy ? (ShopMgr.getCfg(id)?.vip ?? -1) : -1;
    // Reaching the level is enough: an item for VIP 5 is locked at 4 and free at 5.
    if (vip <= ServiceHub.player.info.vipLvl) return undefined;
    return { label: format(UIText.TEXT_SHOP_INFO9, vip), toast: format(UIText.TEXT_SHOP_MSG2, vip) };
  }
}

function showTab({ btn_tab, lab_tab }: TabCell, text: string, isChosen: boolean): void {
  btn_tab.skin = shopPicture(isChosen ? 'img_sign_on' : 'img_sign');
  lab_tab.text = text;
}
