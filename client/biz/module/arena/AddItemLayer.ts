/*
 * Lets the player choose a number of tickets and buy them for diamonds. Plus, minus and the button
 * for the most share one step that clamps the count and redraws it with its price. Only the buy
 * button sends a request, and its reply closes the dialog. For a kind other than tickets the limit
 * stays 0 and nothing is sent.
 */
import { ArenaChanllengePurchaseRequest } from '../../../../protocol/messages';
import { globalParameter } from '../../../core/cfg/globalParameter';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { GameData } from '../../../core/state/GameData';
import { UIText } from '../../../core/text/UIText';
import type { Picture } from '../../../engine/nodes/picture';
import { operation } from '../../../net/operation';
import { displayComponents } from '../../../ui/reward/displayComponents';
import { UISkin } from '../../../ui/tables/UISkin';
import { gameview } from '../../../ui/view/gameview';
import { AddItemConst } from './AddItemConst';
import { UI_goumaicishu } from './AddItemLayer.page';
import { TICKET } from './tickets';

/**
 * Both the cap on one purchase and the step of btn_max: added to a count of 0 or more it reaches
 * the cap, so the clamp lands exactly on canBuy.
 */
const MOST = 999;
const NAME_COLOR = '#905e3c';
const PRICE_COLOR = '#7d4a27';

/** Buys challenge tickets. */
@gameview('AddItemLayer')
export class AddItemLayer extends UI_goumaicishu {
  private readonly sellsTickets: boolean;
  private readonly price = globalParameter('arenaChallengePrice');
  /**
   * Worked out once, on opening: with 120 diamonds and a price of 50 it is 2.
   */
  private readonly canBuy: number = 0;
  private count = 1;

  constructor(kind: number) {
    super();
    this.sellsTickets = kind === AddItemConst.ADD_ITEM_TYPE.TYPE_竞技场次数;
    btnAddClick(this.btn_ok, this, this.buy);
    btnAddClick(this.btn_add, this, this.change, [1]);
    btnAddClick(this.btn_minus, this, this.change, [-1]);
    btnAddClick(this.btn_max, this, this.change, [MOST]);
    if (this.sellsTickets) {
      displayComponents(this.img_show.find<Picture>('img_icon'), this.lab_name, null, { color: NAME_COLOR }, TICKET);
      this.canBuy = Math.min(MOST, Math.floor(GameData.getDiamond() / this.price));
    }
    this.showCount();
  }

  private showCount(): void {
    this.lab_num.text = `${this.count}`;
    if (!this.sellsTickets) return;
    const cost = this.count * this.price;
    this.lab_price.text = `${cost}`;
    // Compares with the diamonds held now, not with canBuy, so the colour follows the balance at
    // each redraw.
    this.lab_price.color = cost > GameData.getDiamond() ? UISkin.COLOR_COST[0] : PRICE_COLOR;
  }

  private change(by: number): void {
    // The count may fall to 0, and buy then sends nothing.
    this.count = Math.min(Math.max(this.count + by, 0), this.canBuy);
    this.showCount();
  }

  private buy(): void {
    if (this.sellsTickets && this.count > 0)
      operation(ArenaChanllengePurchaseRequest)({ itemNum: this.count }, this, this.onBought);
  }
  private onBought(): void {
    ServiceHub.ui.floatTips(UIText.TEXT_ADDITEM_TIP);
    this.close();
  }
}
