/*
 * Shows the goods of one supply event and sizes the pop-up to fit them. The request carries the
 * event's code, and its reply sets heights, columns and goods. A purchase sends the same request
 * again through ask, so the shelves follow the server.
 */
import {
  type WuchaoEvent,
  WuchaoEventGoodsAddRequest,
  type WuchaoEventGoodsAddResponse,
  WuchaoShopBuyRequest,
} from '../../../../../../protocol/messages';
import { live } from '../../../../../net/live';
import { INK } from '../../../../../ui/parts/Words';
import { gameview } from '../../../../../ui/view/gameview';
import { GoodsList } from '../../../../common/shop/GoodsList';
import { SHELF } from '../../../../common/shop/shelfSizes';
import { UI_qxwc_junbei } from './raidShops.page';
import { supplyHeights } from './supplyHeights';

/**
 * The cabinet stops growing here, and the columns stay capped at SHELF.places, however many goods
 * come.
 */
const MOST_SHELVES = 2;

/** A supply shop on a floor of the vault. */
@gameview('QxwcJunBeiShopLayer')
export class QxwcJunBeiShopLayer extends UI_qxwc_junbei {
  private readonly ask: () => void;
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: INK,
    details: true,
    atOnce: 'price',
    // Needs the arrow: fields are built before the constructor body assigns ask, so it can be read
    // only at the time of the call.
    bought: () => this.ask(),
  });

  constructor({ code }: WuchaoEvent) {
    super();
    this.ask = live(this, WuchaoEventGoodsAddRequest, this.WuchaoEventGoodsAddResponse, () => ({ code }));
  }

  BuyItem(id: number, count: number): void {
    this.shelves.buy(WuchaoShopBuyRequest, id, count);
  }

  /**
   * Goods beyond one shelf's places are split over two shelves, rounded up: five on two shelves
   * make ceil(5 / 2) = 3 columns.
   */
  private WuchaoEventGoodsAddResponse({ goods }: WuchaoEventGoodsAddResponse): void {
    const shelves = goods.length > SHELF.places ? MOST_SHELVES : 1;
    const { cabinet, frame } = supplyHeights(shelves);
    this.img_panel.height = frame;
    this.img_cabinet.height = cabinet;
    // Four stand in two pairs.
    const columns = Math.min(Math.ceil(goods.length / shelves), SHELF.places);
    this.list_shop.repeatX = columns;
    this.list_shop.width = SHELF.place * columns;
    this.shelves.show(goods);
  }
}
