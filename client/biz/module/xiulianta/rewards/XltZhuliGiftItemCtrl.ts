/*
 * Draws one row of the gift list and reports its button. The row comes ready from the gift layer,
 * with flags for bought, reached and the next gift; setData only turns them into skins, bars and
 * button states. A click sends the row as an event, and the layer does the buying.
 */
import type { TowerGiftRow } from '../../../../../content/tables/trial/tower';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
import { classes } from '../../../../engine/base/classes';
import type { CellOf } from '../../../../engine/controls/list';
import { Script } from '../../../../engine/nodes/script';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { itemRender } from '../../../common/component/itemRender';
import type { XiuLianTaZhuliGiftLayer } from './XiuLianTaZhuliGiftLayer';

/**
 * A table row with the player's standing added. The layer builds new ones for each answer and
 * changes buyed itself after a purchase.
 */
export interface Gift extends TowerGiftRow {
  buyed: boolean;
  reach: boolean;
  /**
   * Equals reach of the following gift, and is false for the last one.
   */
  nextReach: boolean;
  isLast: boolean;
}

/** A gift on the way up the tower. */
@itemRender
export class XltZhuliGiftItemCtrl extends Script {
  static readonly Event = { BUY: 'buy' } as const;
  /** Not yet reached, and reached. */
  static readonly IMG_ACT_SKIN = ['tongyong/img_shilianzhuli2.png', 'tongyong/img_shilianzhuli3.png'] as const;

  /**
   * Not captured when the button is set up but read at the click, so the event carries the row of
   * that moment.
   */
  declare data: Gift | undefined;
  declare idx: number;

  setData(gift: Gift, index: number): void {
    const cell = this.owner as CellOf<XiuLianTaZhuliGiftLayer['list_gift'], Gift>;
    const { buyed, reach } = gift;
    cell.lab_condition.text = `${gift.condition}${UIText.TEXT_XIULIANTA_LAB_2}`;
    cell.lab_original.text = `${gift.originalprice}`;
    cell.lab_price.text = `${gift.currentprice}`;
    // The first gift has no way leading to it from above, and the last none leading on below.
    cell.prg_up.visible = index > 0;
    // A bar is either empty or full. The lower bar of a row and the upper bar of the next depend
    // on the same condition, so the way between two gifts fills as one.
    cell.prg_up.value = Number(reach);
    cell.prg_down.visible = !gift.isLast;
    cell.prg_down.value = Number(gift.nextReach);
    cell.img_act.skin = XltZhuliGiftItemCtrl.IMG_ACT_SKIN[reach ? 1 : 0];
    // The ticks follow buyed, which is the same for all rewards of a gift.
    cell.list_reward.onRender(this, (reward) => {
      showItem(reward, reward.dataSource);
      reward.img_tick.visible = buyed;
    }).array = gift.reward;
    cell.img_purchased.visible = buyed;
    cell.btn_buy.visible = !buyed;
    // The label gives the reason when the floor is not reached yet, and the button is disabled
    // below to match.
    btnAddClickWithName(cell.btn_buy, this, this.buy, reach ? UIText.STR_BUY_WITH_SPACE : UIText.STR_NO_CONDI);
    cell.btn_buy.disabled = !reach;
  }

  private buy(): void {
    SystemEvents.event(XltZhuliGiftItemCtrl.Event.BUY, { data: this.data });
  }
}

// Pages name it by its path.
classes.add('biz/module/xiulianta/rewards/XltZhuliGiftItemCtrl', XltZhuliGiftItemCtrl);
