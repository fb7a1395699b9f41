import { MOST_UNITS } from '../../../../../protocol/enums/shop';
import type { ShopGoods } from '../../../../../protocol/messages';
import { btnAddClick, btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { gameview } from '../../../../ui/view/gameview';
import type { ShopHost } from '../../../common/shop/shopReplies';
import { showPrice, showPurchase } from '../../../common/shop/showGoods';
import { UI_shangpu_goumaiban } from './ShopShowLayer.page';

/** Asks how many units to buy. Its host buys them, and closes it when that has succeeded. */
@gameview('ShopShowLayer')
export class ShopShowLayer extends UI_shangpu_goumaiban {
  goods: ShopGoods;
  private owned: number;
  private count = 1;

  constructor([goods, owned, host]: readonly [goods: ShopGoods, owned: number, host: ShopHost]) {
    super();
    this.goods = goods;
    this.owned = owned;
    // Counting up is done by quick taps, of which none may be lost.
    onTap(this.btn_add, this, this.more, []);
    onTap(this.btn_reduce, this, () => this.setCount(Math.max(1, this.count - 1)), []);
    btnAddClick(this.btn_max, this, () => this.setCount(this.GetMaxNum()));
    btnAddClickWithName(this.btn_ok, this, () => host.BuyItem(goods.id, this.count), UIText.TEXT_SHOP_SHOW_INFO1);
    btnAddClickWithName(this.btn_no, this, () => this.close(), UIText.TEXT_SHOP_SHOW_INFO2);
    this.follow(goods, owned);
  }

  /** The shelf behind has news of the goods, or the purse has. */
  follow(goods: ShopGoods, owned: number): void {
    this.goods = goods;
    this.owned = owned;
    this.lab_limit.text = goods.limit > 0 ? format(UIText.TEXT_SHOP_SHOW_INFO3, goods.limit) : '';
    showPurchase(this.img_bg, goods, true, this.lab_name, '#8c5e46');
    showPrice(this.img_price, this.lab_price, goods.cost!);
    this.setCount(Math.min(this.count, this.GetMaxNum()));
  }

  /** Never below one: who has too little is told by the refusal where to get more. */
  GetMaxNum(): number {
    const { cost, limit, sell } = this.goods;
    const affordable = Math.min(MOST_UNITS, Math.max(1, Math.floor(this.owned / cost!.number)));
    return limit > sell ? Math.min(limit - sell, affordable) : affordable;
  }

  private more(): void {
    if (this.count < this.GetMaxNum()) this.setCount(this.count + 1);
  }
  private setCount(count: number): void {
    this.count = count;
    this.lab_count.text = `${count}`;
    this.lab_total.text = `${UIText.TEXT_SHOP_SHOW_INFO4}${this.goods.cost!.number * count}`;
  }
}
