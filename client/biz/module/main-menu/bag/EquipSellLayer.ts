/*
 * Lets the player choose how many pieces to sell, and sends the sale. The buttons and the field
 * all pass their wish to choose, which brings it into range and writes the count, the field and
 * the price together. ButtonSell sends that count, and the reply shows the gold and closes the
 * view.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import { EquipSellRequest, type EquipSellResponse } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { btnAddClick, btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { operation } from '../../../../net/operation';
import { displayComponents } from '../../../../ui/reward/displayComponents';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../ui/view/gameview';
import { UI_zhuangbeichushou } from './EquipSellLayer.page';

/** Sells some pieces of one kind for gold. */
@gameview('EquipSellLayer')
export class EquipSellLayer extends UI_zhuangbeichushou {
  private readonly id: number;
  /**
   * Read once at the opening; the upper end of the count.
   */
  private readonly owned: number;
  /** 0 while the field holds no number. */
  private count = 0;

  constructor([{ id }]: readonly [piece: { readonly id: number }]) {
    super();
    const type = RewardType.TYPE_EQUIP;
    this.id = id;
    this.owned = ServiceHub.item.getPackageItemNum(type, id);
    const [icon, count] = [this.img_bg.find<Picture>('img_icon'), this.img_bg.find<Label>('lab_num')];
    displayComponents(icon, this.lab_name, count, null, { type, id, num: this.owned });
    btnAddClick(this.btn_add, this, () => this.choose(this.count + 1));
    btnAddClick(this.btn_minus, this, () => this.choose(this.count - 1));
    // Typed text counts only when the field is left. Text that does not start with a number gives
    // NaN.
    this.input_num.on('blur', this, () => this.choose(Number.parseInt(this.input_num.text, 10)));
    btnAddClickWithName(this.btn_sell, this, this.ButtonSell, UIText.TEXT_EQUIP_SELL_INFO1);
    this.choose(1);
  }

  /**
   * With 5 owned, 99 becomes 5 and 0 becomes 1. NaN becomes 0 and empties the field, from where
   * plus leads to 1 again. If nothing is owned the count is 0 as well.
   */
  private choose(count: number): void {
    this.count = Number.isNaN(count) ? 0 : Math.min(this.owned, Math.max(1, count));
    this.input_num.text = this.count > 0 ? `${this.count}` : '';
    const price = CfgUtil.getJsonDataById(Res.Json.JSON_EquipData, 'id', this.id)?.sellgold ?? 0;
    this.lab_price.text = `${price * this.count}`;
  }

  private ButtonSell(): void {
    const { id: dataId, count: num } = this;
    // An empty field sells nothing, and the view stays open.
    if (num > 0) operation(EquipSellRequest)({ dataId, num }, this, this.onSold);
  }
  private onSold({ sale }: EquipSellResponse): void {
    if (sale) showRewardLayer([{ type: sale.type, id: -1, num: sale.number }]);
    this.close();
  }
}
