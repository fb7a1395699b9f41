/*
 * Shows the goods that the server lists for conversion stones, along with the player's stock of
 * the stones. The reply to the list request goes to the shelves, and a count confirmed in the
 * purchase dialog comes back through BuyItem, which hands it to the same shelves.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import { SamsaraShopBuyRequest, SamsaraShopRequest } from '../../../../../../protocol/messages';
import { live } from '../../../../../net/live';
import { showPurse } from '../../../../../ui/parts/goods/showHeld';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { gameview } from '../../../../../ui/view/gameview';
import { byId, GoodsList } from '../../../../common/shop/GoodsList';
import { UI_lunhuishangdian } from './exchangeShops.page';

const CONVERSION_STONE = { type: RewardType.TYPE_ITEM, id: 1023 };

/** The mansion's shop for conversion stones. */
@gameview('LunhuiShopLayer')
export class LunhuiShopLayer extends UI_lunhuishangdian {
  /**
   * Field initialisers run right after super(), so list_shop exists by now and the shelves exist
   * before the constructor body asks for goods.
   */
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: '#884241',
    zorder: UI_ZORDER.ZORDER_3rd_UI,
    arrange: byId,
  });

  constructor() {
    super();
    showPurse(this, this.img_curicon, this.lab_curgold, CONVERSION_STONE);
    live(this, SamsaraShopRequest, ({ goods }) => this.shelves.show(goods));
  }

  /**
   * The purchase dialog calls this on its host, with a count it has already held between one and
   * its maximum.
   */
  BuyItem(id: number, count: number): void {
    this.shelves.buy(SamsaraShopBuyRequest, id, count);
  }
}
