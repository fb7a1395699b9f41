import { RewardType } from '../../../../../../protocol/enums/reward';
import { SamsaraShopBuyRequest, SamsaraShopRequest } from '../../../../../../protocol/messages';
import { formatNum } from '../../../../../core/cfg/numberText';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { live } from '../../../../../net/live';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { gameview } from '../../../../../ui/view/gameview';
import { byId, GoodsList } from '../../../../common/shop/GoodsList';
import { held, showCurrency } from '../../../../common/shop/showGoods';
import { UI_lunhuishangdian } from './exchangeShops.page';

const CONVERSION_STONE = { type: RewardType.TYPE_ITEM, dataId: 1023 };

/** The mansion's shop for conversion stones. */
@gameview('LunhuiShopLayer')
export class LunhuiShopLayer extends UI_lunhuishangdian {
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: '#884241',
    zorder: UI_ZORDER.ZORDER_3rd_UI,
    arrange: byId,
  });

  constructor() {
    super();
    showCurrency(this.img_curicon, CONVERSION_STONE);
    this.showPurse();
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showPurse);
    live(this, SamsaraShopRequest, ({ goods }) => this.shelves.show(goods));
  }

  BuyItem(id: number, count: number): void {
    this.shelves.buy(SamsaraShopBuyRequest, id, count);
  }

  private showPurse(): void {
    this.lab_curgold.text = `${formatNum(held(CONVERSION_STONE))}`;
  }
}
