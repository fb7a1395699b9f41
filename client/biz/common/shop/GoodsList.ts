import type { ShopGoods } from '../../../../protocol/messages';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { CompareGoods } from '../../../core/general/heroes/ordering';
import { held } from '../../../core/general/holdings';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { onTap } from '../../../core/general/widgets/taps';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import type { ViewOf } from '../../../core/hub/views';
import { UIText } from '../../../core/text/UIText';
import type { CellOf, List } from '../../../engine/controls/list';
import type { View } from '../../../engine/nodes/view';
import type { El } from '../../../engine/pages/page';
import { outdate } from '../../../net/live';
import { operation } from '../../../net/operation';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { SHELF } from './shelfSizes';
import type { goodsList } from './shelves';
import type { BuyRequest, ShopBuyReply, ShopHost } from './shopReplies';
import { showBargain, showDiscount, showLimit, showPrice, showPurchase, withBought } from './showGoods';

type Shelves = ReturnType<typeof goodsList<'list'>> extends El<{ list: infer L extends List }> ? L : never;

export interface GoodsListOptions {
  nameColor: string;
  /** A tap on the picture tells what it is; without this the whole cell buys. */
  details?: boolean;
  /** A tap buys one, without the quantity dialog: a tap on the whole card, or only on its price. */
  atOnce?: 'card' | 'price';
  zorder?: number;
  /** Which of the goods are listed, in their order; without it all, as they came. */
  arrange?(goods: ShopGoods[]): readonly ShopGoods[];
  /** For goods that this player cannot buy yet: what their cell says, and what a tap answers. */
  lock?(goods: ShopGoods): { label: string; toast: string } | undefined;
  /** A line above each card, such as the level that its goods ask for. */
  terms?(goods: ShopGoods): string;
  /** While this holds, a tap does nothing. */
  isShut?(): boolean;
  /** The word on the badge of bargains, for a shop that names no discounts. */
  bargain?: string;
  /** After a purchase, before it is shown. */
  bought?(reply: ShopBuyReply): void;
}

/** The order of most shops. */
export function byId(goods: ShopGoods[]): ShopGoods[] {
  CompareGoods(goods);
  return goods;
}

/** The goods of a shop in the part `goodsList`, and the way from a tap through the quantity dialog to the purchase. */
export class GoodsList {
  goods: readonly ShopGoods[] = [];
  private readonly host: ShopHost;
  private readonly options: GoodsListOptions;
  private list: Shelves;
  private dialog: ViewOf<'ShopShowLayer'> | null = null;

  constructor(host: View & ShopHost, list: Shelves, options: GoodsListOptions) {
    this.host = host;
    this.options = options;
    this.list = list.onRender(this, this.showCell);
    // The way to a missing currency may replace the shop while its dialog is open.
    host.on('removed', this, this.closeDialog);
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, host, () => this.renewDialog());
  }

  /** Empties the shelves, and goes on with these. */
  clear(list = this.list): void {
    this.show([]);
    this.list = list.onRender(this, this.showCell);
    list.scrollTo(0);
  }

  show(goods = this.goods): void {
    this.goods = goods;
    this.list.array = this.options.arrange?.([...goods]) ?? goods;
    this.renewDialog();
  }

  /** What the host's `BuyItem` does. A refusal leaves the dialog open. */
  buy(request: BuyRequest, id: number, num: number): void {
    operation(request)({ id, num }, this.host, (reply) => this.onBought(reply));
  }

  private onBought(reply: ShopBuyReply): void {
    this.show(withBought(this.goods, reply.goods));
    this.options.bought?.(reply);
    this.closeDialog();
    outdate();
    showRewardLayer(reply.purchase);
  }

  private choose(goods: ShopGoods): void {
    if (this.options.isShut?.()) return;
    const { lock, atOnce, zorder = UI_ZORDER.ZORDER_1st_UI } = this.options;
    const refusal = goods.sellout ? UIText.TEXT_SHOP_TIP1 : lock?.(goods)?.toast;
    const args = [goods, held(goods.cost!), this.host] as const;
    if (refusal) ServiceHub.ui.floatTips(refusal);
    else if (atOnce) this.host.BuyItem(goods.id, 1);
    else this.dialog = ViewMgr.createUIByName(UIName.UI_Name_ShopShow, UI_SHOW_TYPE.TYPE_POPUP, zorder, args);
  }
  private renewDialog(): void {
    const { dialog } = this;
    if (!dialog?.parent) return;
    const goods = this.goods.find(({ id }) => id === dialog.goods.id);
    if (goods && !goods.sellout) dialog.follow(goods, held(goods.cost!));
    else this.closeDialog();
  }
  private closeDialog(): void {
    if (this.dialog?.parent) this.dialog.close();
    this.dialog = null;
  }

  private showCell(cell: CellOf<Shelves, ShopGoods>, index: number): void {
    const goods = cell.dataSource;
    const { nameColor, details = false, atOnce, bargain } = this.options;
    const lock = this.options.lock?.(goods);
    // Each shelf reaches from wall to wall, however few things are on it.
    cell.img_shelf.visible = index % this.list.repeatX === 0;
    // It lies below the whole row, whatever order the list has its reused cells in.
    cell.zOrder = cell.img_shelf.visible ? 0 : 1;
    cell.img_shelf.x = (this.list.width - cell.img_shelf.width) / 2;
    showPurchase(cell.img_bg, goods, details && !lock, cell.lab_name, nameColor);
    if (atOnce) cell.img_bg.find('lab_num')!.visible = false;
    showPrice(cell.img_gold, cell.lab_goldnum, goods.cost!);
    if (bargain) showBargain(cell.img_cost, goods, bargain);
    else showDiscount(cell.img_cost, goods);
    showLimit(cell.lab_limit, cell.lab_limitnum, goods, SHELF.place / 2);
    cell.img_bg.y = cell.lab_limit.visible ? SHELF.item : SHELF.itemAlone;
    cell.lab_vip.visible = lock !== undefined;
    cell.lab_vip.text = lock?.label ?? '';
    cell.lab_terms.text = this.options.terms?.(goods) ?? '';
    cell.img_none.visible = goods.sellout;
    cell.img_bg.gray = cell.img_buy.gray = goods.sellout || lock !== undefined;
    btnAddClick(cell.img_buy, this, this.choose, [goods]);
    if (atOnce !== 'price') onTap(cell.img_card, this, this.choose, [goods]);
  }
}
