/*
 * Sells the world boss's goods, with the points held shown in a purse. The request on opening
 * fills the shelves, and BuyItem hands a purchase to the same goods list with this shop's own
 * request.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import { WorldBossShopBuyRequest, WorldBossShopRequest } from '../../../../../protocol/messages';
import { live } from '../../../../net/live';
import { showPurse } from '../../../../ui/parts/goods/showHeld';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { gameview } from '../../../../ui/view/gameview';
import { byId, GoodsList } from '../../../common/shop/GoodsList';
import { UI_menghuo_shangdian } from './worldBossPopups.page';

const POINTS = { type: RewardType.TYPE_平叛积分, id: -1 };

/** The world boss's shop in its lair. The shop view sells the same stock. */
@gameview('WorldBossShopLayer')
export class WorldBossShopLayer extends UI_menghuo_shangdian {
  /**
   * No bought callback is given, unlike in the raid's shops, so this view does not itself ask for
   * the stock again after a purchase.
   */
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: '#884241',
    zorder: UI_ZORDER.ZORDER_3rd_UI,
    arrange: byId,
  });

  constructor() {
    super();
    showPurse(this, this.img_curicon, this.lab_curgold, POINTS);
    live(this, WorldBossShopRequest, ({ goods }) => this.shelves.show(goods));
  }

  BuyItem(id: number, count: number): void {
    this.shelves.buy(WorldBossShopBuyRequest, id, count);
  }
}
