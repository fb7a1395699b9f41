/*
 * Lets the player choose a number and sends it, either to use an item or to turn shards into
 * heroes. The constructor fixes the upper bound, starts at it and picks the request by the type.
 * The number is changed in `change` alone, so what is shown and what is sent agree and stay within
 * the bounds.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import { ChipCompoundRequest, type ChipCompoundResponse, ItemUseRequest } from '../../../../protocol/messages';
import { getRewardStruct } from '../../../core/general/rewards';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { UIText } from '../../../core/text/UIText';
import type { Picture } from '../../../engine/nodes/picture';
import { operation } from '../../../net/operation';
import { displayComponents } from '../../reward/displayComponents';
import { showRewardLayer } from '../../reward/RewardLayer';
import { gameview } from '../../view/gameview';
import { UI_hechengban } from './ItemUseLayer.page';

/** What one request may ask for. */
const MOST = 999;

/** What there is of an item, or how many heroes the shards are enough for. */
interface Supply {
  type: number;
  id: number;
  num: number;
}

/** How many of an item to use at once, or how many heroes to make of their shards. */
@gameview('ItemUseLayer')
export class ItemUseLayer extends UI_hechengban {
  private readonly id: number;
  private readonly most: number;
  private chosen = 0;

  constructor([{ type, id, num }]: readonly [Supply]) {
    super();
    this.id = id;
    // 1500 items give a bound of 999, and 3 give 3.
    this.most = Math.min(MOST, num);
    displayComponents(this.img_show.find<Picture>('img_icon'), this.lab_name, null, null, { type, id });
    btnAddClick(this.btn_add, this, this.change, [1]);
    btnAddClick(this.btn_minus, this, this.change, [-1]);
    // A step this big reaches the bound from any number, because `change` cuts off what is too
    // much; the first call below starts from 0 in the same way.
    btnAddClick(this.btn_max, this, this.change, [MOST]);
    this.change(MOST);
    if (type === RewardType.TYPE_碎片)
      btnAddClickWithName(this.btn_ok, this, this.ButtonMix, UIText.TEXT_JIANGHUN_INFO1);
    else btnAddClickWithName(this.btn_ok, this, this.ButtonUse, UIText.TEXT_PUBLIC_INFO10);
  }

  private change(by: number): void {
    // Normally 1, but 0 when there is nothing, so that the lower bound never lies above the upper
    // one.
    const least = Math.min(1, this.most);
    // With 1500 at hand, 999 + 1 stays 999 and 999 - 1 gives 998; with one at hand, 1 - 1 goes
    // back to 1.
    this.chosen = Math.max(least, Math.min(this.most, this.chosen + by));
    this.lab_num.text = `${this.chosen}`;
  }

  private ButtonUse(): void {
    const { id: dataId, chosen: num } = this;
    // A number of 0 sends nothing and leaves the dialog open. Otherwise it closes in the callback
    // of the request, not at the tap.
    if (num > 0) operation(ItemUseRequest)({ dataId, num }, this, () => this.close());
  }
  private ButtonMix(): void {
    const { id: dataId, chosen: num } = this;
    if (num > 0) operation(ChipCompoundRequest)({ dataId, num }, this, this.ChipCompoundResponse);
  }
  private ChipCompoundResponse({ heros }: ChipCompoundResponse): void {
    // The heroes come from the answer, not from the number chosen, and one that comes twice is
    // shown twice.
    showRewardLayer(getRewardStruct(heros, RewardType.TYPE_HERO));
    this.close();
  }
}
