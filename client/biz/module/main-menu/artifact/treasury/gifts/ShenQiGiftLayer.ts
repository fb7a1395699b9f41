import type { CommonGiftResponse } from '../../../../../../../protocol/messages';
import { CfgTables } from '../../../../../../core/cfg/CfgTables';
import { DataEvents } from '../../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../../core/events/GameEvent';
import { btnAddClickWithName } from '../../../../../../core/general/widgets/buttons';
import { Res } from '../../../../../../core/res/Res';
import { showRewards } from '../../../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../../../ui/view/gameview';
import { ActionMgr } from '../../../../../activity/ActionMgr';
import { buy, chargeOf } from '../../../../../activity/parts/payment';
import { UI_shenqilibao } from './ShenQiGiftLayer.page';

const TREASURY_GIFT = 1;

/** The pack that the treasury sells once to each player. */
@gameview('ShenQiGiftLayer', { keepAfterClose: true, rootThrough: true })
export class ShenQiGiftLayer extends UI_shenqilibao {
  initView(): void {
    DataEvents.on(GameEvent.Event_GOODS_ORDER, this, this.ask);
    this.ask();
  }

  private ask(): void {
    ActionMgr.getCommonGift({ giftType: TREASURY_GIFT }, this, this.onReply);
  }
  private onReply({ gifts: [gift] }: CommonGiftResponse): void {
    const row = gift && CfgTables.getTable(Res.CONFIG.COMMON_GIFT).getCfg(gift.goodsid);
    if (!row) return;
    this.img_got.visible = gift.buyTimes >= row.limitNum;
    this.btn_buy.visible = !this.img_got.visible;
    btnAddClickWithName(this.btn_buy, this, buy, chargeOf(gift.goodsid)?.dismoney, [gift.goodsid]);
    showRewards(this.list_reward, row.itemValue);
  }
}

declare module '../../../../../../core/hub/views' {
  interface Views {
    ShenQiGiftLayer: typeof ShenQiGiftLayer;
  }
}
