/*
 * Lists heroes to be had for recruit points and narrows them to the camp chosen in the tabs. The
 * server's goods go to the shelves, which arrange them through ofCamp; that reads the current camp
 * and the table row of each goods. Purchases come back through BuyItem.
 */
import { CampType } from '../../../../../../protocol/enums/hero';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { HeroConvertBuyRequest, HeroConvertRequest, type ShopGoods } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { Res } from '../../../../../core/res/Res';
import { live } from '../../../../../net/live';
import { showPurse } from '../../../../../ui/parts/goods/showHeld';
import { wireCamps } from '../../../../../ui/parts/heroes/wireCamps';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { gameview } from '../../../../../ui/view/gameview';
import { GoodsList } from '../../../../common/shop/GoodsList';
import { UI_yingxiongduihuan } from './exchangeShops.page';

const RECRUIT_POINTS = { type: RewardType.TYPE_招贤积分, id: -1 };

/** The mansion's exchange of recruit points for heroes, camp by camp. */
@gameview('SjdhShopLayer')
export class SjdhShopLayer extends UI_yingxiongduihuan {
  private camp: number = CampType.TYPE_ALL;
  private readonly shelves = new GoodsList(this, this.list_shop, {
    nameColor: '#884241',
    zorder: UI_ZORDER.ZORDER_3rd_UI,
    // An arrow function, so that each arrangement reads the camp chosen at that time.
    arrange: (goods) => this.ofCamp(goods),
  });

  constructor() {
    super();
    wireCamps(this.box_camp, this, this.chooseCamp);
    showPurse(this, this.img_curicon, this.lab_curgold, RECRUIT_POINTS);
    live(this, HeroConvertRequest, ({ goods }) => this.shelves.show(goods));
  }

  BuyItem(id: number, count: number): void {
    this.shelves.buy(HeroConvertBuyRequest, id, count);
  }

  /**
   * The camp must be set before show(), because ofCamp reads it while arranging. No goods are
   * passed and no request is sent here: the switch works on what has been received. The list then
   * returns to its top, as the old position means nothing among other goods.
   */
  private chooseCamp(camp: number): void {
    if (camp === this.camp) return;
    this.camp = camp;
    this.shelves.show();
    this.list_shop.scrollTo(0);
  }
  /**
   * Goods without a table row are dropped. TYPE_ALL stands beside the row's own camp, so with all
   * camps chosen each row matches, and otherwise just those whose labeltype is the chosen one.
   * Higher sort values come first, and equal ones keep the order in which they arrived.
   */
  private ofCamp(all: readonly ShopGoods[]): ShopGoods[] {
    return all
      .flatMap((goods) => {
        const row = CfgUtil.getJsonDataById(Res.Json.JSON_sjdh, 'id', goods.id);
        return row && [CampType.TYPE_ALL, row.labeltype].some((camp) => camp === this.camp) ? { goods, ...row } : [];
      })
      .sort((a, b) => b.sort - a.sort)
      .map(({ goods }) => goods);
  }
}
