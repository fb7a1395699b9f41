/*
 * Sells goods for battle points through a shared GoodsList, which gets its rules for wording,
 * shutting and locking here. Goods arrive by a live query, while the guild's level is read from
 * the guild hall layer, so that layer must be on stage for the shop to be open.
 */
import { type ShopGoods, UnionWarShopBuyRequest, UnionWarShopRequest } from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { live } from '../../../../../net/live';
import { openInfo } from '../../../../../ui/helper/infoButtons';
import { showPurse } from '../../../../../ui/parts/goods/showHeld';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { GoodsList } from '../../../../common/shop/GoodsList';
import { BATTLE_POINTS } from './points';
import { UI_lianmengzhanshangdian } from './rewards.page';

/**
 * Undefined when the hall is not on stage or has no guild info yet; read afresh at each call.
 */
const guildLevel = () => layerIsInStage(UIName.UI_Name_GangMain)?.ganginfo.info?.level;
const terms = ({ param }: ShopGoods) => format(UIText.TEXT_GANG_BATTLE_SHOP_INFO5, param);

/** The shop for battle points, which has more goods for a higher guild. */
@gameview('GangBattleShopLayer')
export class GangBattleShopLayer extends UI_lianmengzhanshangdian {
  /**
   * Field initialisers run after super(), so list_shop already exists here.
   */
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: '#8c5e46',
    terms,
    isShut: () => guildLevel() === undefined,
    // At guild level 3, goods with param 5 are locked and param 3 is not. An unknown level
    // compares param with itself and locks nothing, as isShut covers that case.
    lock: (goods) => (goods.param > (guildLevel() ?? goods.param) ? { label: '', toast: terms(goods) } : undefined),
  });

  constructor() {
    super();
    openInfo(this, this.btn_help);
    showPurse(this, this.img_curicon, this.lab_curgold, BATTLE_POINTS);
    live(this, UnionWarShopRequest, ({ goods }) => this.shelves.show(goods));
  }

  BuyItem(id: number, num: number): void {
    this.shelves.buy(UnionWarShopBuyRequest, id, num);
  }
}
