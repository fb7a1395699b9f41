import { RewardType } from '../../../../../protocol/enums/reward';
import { WorldBossShopBuyRequest, WorldBossShopRequest } from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { live } from '../../../../net/live';
import { UI_ZORDER } from '../../../../ui/tables/UIConst';
import { gameview } from '../../../../ui/view/gameview';
import { byId, GoodsList } from '../../../common/shop/GoodsList';
import { showCurrency } from '../../../common/shop/showGoods';
import { showCounter } from '../../../common/showCounter';
import { UI_menghuo_shangdian } from './worldBossPopups.page';

const POINTS = { type: RewardType.TYPE_平叛积分, dataId: -1 };

/** The world boss's shop in its lair. The shop view sells the same stock. */
@gameview('WorldBossShopLayer')
export class WorldBossShopLayer extends UI_menghuo_shangdian {
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: '#884241',
    zorder: UI_ZORDER.ZORDER_3rd_UI,
    arrange: byId,
  });

  constructor() {
    super();
    showCurrency(this.img_curicon, POINTS);
    showCounter(this, this.lab_curgold, GameEvent.Event_PP_NUM);
    live(this, WorldBossShopRequest, ({ goods }) => this.shelves.show(goods));
  }

  BuyItem(id: number, count: number): void {
    this.shelves.buy(WorldBossShopBuyRequest, id, count);
  }
}
