/*
 * Offers the gifts of the tower and buys them. Each live answer is joined with the config table
 * into Gift rows, which the cells draw without further reckoning. A cell's button comes back as an
 * event on SystemEvents, and buy then sends the purchase through TowerMgr, marks the row and shows
 * the reward.
 */
import { TowerPassUIRequest, type TowerPassUIResponse } from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import { live, outdate } from '../../../../net/live';
import { gameview } from '../../../../ui/view/gameview';
import { TowerMgr } from '../TowerMgr';
import { UI_zhulilibao } from './XiuLianTaZhuliGiftLayer.page';
import { type Gift, XltZhuliGiftItemCtrl } from './XltZhuliGiftItemCtrl';

/** The gifts that may be bought, once each, for having passed a floor. */
@gameview('XiuLianTaZhuliGiftLayer')
export class XiuLianTaZhuliGiftLayer extends UI_zhulilibao {
  constructor() {
    super();
    btnAddClick(this.btn_help, this, () =>
      SystemEvents.event(GameEvent.SHOW_DESC, { content: UIText.TEXT_DES_TOWER_ZHULI_GIFT }),
    );
    this.list_gift.onRender(this, (cell) => cell.script(XltZhuliGiftItemCtrl)!.setData(cell.dataSource, cell.index));
    // Cells send their whole row along, so buy can change the very object that the list holds.
    SystemEvents.on(XltZhuliGiftItemCtrl.Event.BUY, this, this.buy);
    live(this, TowerPassUIRequest, this.showGifts);
  }

  private showGifts({ rewards, floor }: TowerPassUIResponse): void {
    const { rows } = TowerMgr.getTable('TOWER_ZHULI_GIFT');
    // With gifts at floors 10, 20 and 30 and 20 floors passed, the first two are reached. The
    // first also has nextReach, the second does not, and the third is the last.
    const gifts = rows.map((row, index): Gift => {
      const next = rows[index + 1];
      const nextReach = next !== undefined && floor >= next.condition;
      return { ...row, buyed: rewards.includes(row.id), reach: floor >= row.condition, nextReach, isLast: !next };
    });
    // Has to be read before the array is set. Only the first filling scrolls, so a later answer
    // does not move the list under the player's hand.
    const isFirst = !this.list_gift.array?.length;
    this.list_gift.array = gifts;
    // The first gift that can be bought now; with none it is -1 and the list stays at its top.
    const first = gifts.findIndex(({ reach, buyed }) => reach && !buyed);
    if (isFirst && first >= 0) this.list_gift.scrollTo(first);
  }

  /**
   * Nothing is marked before the purchase has gone through, as all of it happens in the callback.
   */
  private buy({ data }: { data: Gift }): void {
    const onBought = () => {
      // Marks the row at once, so the refresh shows the stamp without waiting for a new answer.
      data.buyed = true;
      this.list_gift.refresh();
      outdate();
      SystemEvents.event(GameEvent.SHOW_REWARD_PANEL, { rewards: data.reward });
    };
    TowerMgr.buyZhuliGift({ id: data.id }, this, onBought);
  }
}
