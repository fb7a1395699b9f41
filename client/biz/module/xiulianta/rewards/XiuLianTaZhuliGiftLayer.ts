import type { TowerPassUIResponse } from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { UIText } from '../../../../core/text/UIText';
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
    SystemEvents.on(XltZhuliGiftItemCtrl.Event.BUY, this, this.buy);
    TowerMgr.getZhuliInfo(this, this.showGifts, true);
  }

  private showGifts({ rewards, floor }: TowerPassUIResponse): void {
    const { rows } = TowerMgr.getTable('TOWER_ZHULI_GIFT');
    const gifts = rows.map((row, index): Gift => {
      const next = rows[index + 1];
      const nextReach = next !== undefined && floor >= next.condition;
      return { ...row, buyed: rewards.includes(row.id), reach: floor >= row.condition, nextReach, isLast: !next };
    });
    this.list_gift.array = gifts;
    const first = gifts.findIndex(({ reach, buyed }) => reach && !buyed);
    if (first >= 0) this.list_gift.scrollTo(first);
  }

  private buy({ data, itemCtrl }: { data: Gift; itemCtrl: XltZhuliGiftItemCtrl }): void {
    const onBought = () => {
      // The cell may show another gift by now.
      if (itemCtrl.data === data) itemCtrl.buyed = true;
      else data.buyed = true;
      SystemEvents.event(GameEvent.SHOW_REWARD_PANEL, { rewards: data.reward });
    };
    TowerMgr.buyZhuliGift({ id: data.id }, this, onBought, true);
  }
}

declare module '../../../../core/hub/views' {
  interface Views {
    XiuLianTaZhuliGiftLayer: typeof XiuLianTaZhuliGiftLayer;
  }
}
