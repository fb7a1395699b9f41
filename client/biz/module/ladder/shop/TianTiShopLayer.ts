/*
 * Shows the player's ladder points and the goods sold for them. A live request passes its goods to
 * the shared GoodsList, which works on list_shop, and purchases go through the same helper with
 * this shop's own request.
 */
import { StairwayShopBuyRequest, StairwayShopRequest } from '../../../../../protocol/messages';
import { live } from '../../../../net/live';
import { showPurse } from '../../../../ui/parts/goods/showHeld';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { gameview } from '../../../../ui/view/gameview';
import { byId, GoodsList } from '../../../common/shop/GoodsList';
import { LADDER_POINTS } from './points';
import { UI_tianti_shangdian } from './TianTiShopLayer.page';

/** The shop for ladder points. */
@gameview('TianTiShopLayer')
export class TianTiShopLayer extends UI_tianti_shangdian {
  /**
   * Field initialisers run after the page's constructor and before the rest of this one, so
   * list_shop is there already and the shelves are ready for the first reply.
   */
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: '#884241',
    zorder: UI_ZORDER.ZORDER_3rd_UI,
    arrange: byId,
  });

  constructor() {
    super();
    showPurse(this, this.img_curicon, this.lab_curgold, LADDER_POINTS);
    live(this, StairwayShopRequest, ({ goods }) => this.shelves.show(goods));
  }

  BuyItem(id: number, count: number): void {
    this.shelves.buy(StairwayShopBuyRequest, id, count);
  }
}
