/*
 * Runs the super summon: the player picks a card, and the button spends its price on a draw. The
 * choice lives in `CampCards`, and the pool is derived from it each time, so the two cannot drift
 * apart. A change in the number of items redraws the purse and may drop the choice.
 */
import { formatNum } from '../../../../../core/cfg/numberText';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { held, iconOf } from '../../../../../core/general/holdings';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { CampCards } from '../CampCards';
import { OfficeMgr } from '../OfficeMgr';
import { superCurrency, superPoolAt } from '../prices';
import { UI_xianbosuangua } from './XianBoSuanGuaLayer.page';

/** The super summon: a five-star hero of the chosen camp, from a VIP level on. */
@gameview('XianBoSuanGuaLayer')
export class XianBoSuanGuaLayer extends UI_xianbosuangua {
  /**
   * Initialised after `super()` has run and before the rest of the constructor, so `box_cards`
   * exists and the loop there can use the cards.
   */
  private readonly cards = new CampCards(this.box_cards, this, this.choose);

  constructor() {
    super();
    this.img_currency.skin = iconOf(superCurrency());
    for (const [position, card] of this.cards.cards.entries()) {
      const cost = superPoolAt(position)?.costValue;
      // A card without a pool keeps its place in the row but loses its price plate.
      const plate = card.find('img_price')!;
      plate.visible = cost !== undefined;
      if (!cost) continue;
      plate.find<Picture>('img_cost')!.skin = iconOf(cost);
      plate.find<Label>('lab_cost')!.text = `${cost.count}`;
    }
    btnAddClick(this.btn_summon, this, this.summon);
    this.draw();
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.draw);
  }

  /**
   * Compared with undefined, because position 0 is a valid choice.
   */
  private get pool() {
    const { chosen } = this.cards;
    return chosen === undefined ? undefined : superPoolAt(chosen);
  }

  private draw(): void {
    const owned = held(superCurrency());
    this.lab_currency.text = `${formatNum(owned)}`;
    // A choice that can no longer be paid, say 80 held against a price of 100, is dropped first,
    // so that the next line greys the button.
    if (this.pool && owned < this.pool.costValue.count) this.cards.chosen = undefined;
    this.btn_summon.gray = !this.pool;
  }

  /**
   * A card without a pool ignores the tap. The VIP level is checked before the money, and a level
   * equal to the limit passes. A refused tap leaves the former choice as it was.
   */
  private choose(position: number): void {
    const pool = superPoolAt(position);
    if (!pool) return;
    const { ui, player } = ServiceHub;
    if (player.info.vipLvl < pool.viplimit) ui.floatTips(format(UIText.TEXT_ZHUGONGFU_TIP5, pool.viplimit));
    else if (held(superCurrency()) < pool.costValue.count) ui.floatTips(UIText.TEXT_NOT_ALLENOUGH);
    else {
      this.cards.chosen = position;
      this.draw();
    }
  }

  private summon(): void {
    if (this.pool)
      OfficeMgr.getOfficeSuperConscript({ refId: this.pool.id }, this, ({ rewards }) => showRewardLayer(rewards));
  }
}
