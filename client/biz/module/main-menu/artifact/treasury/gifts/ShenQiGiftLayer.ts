/*
 * Offers one gift pack for money. Each opening requests the gifts of one type, and the reply is
 * joined with the configured row that holds the limit and the rewards.
 */
import { CommonGiftRequest, type CommonGiftResponse } from '../../../../../../../protocol/messages';
import { CfgTables } from '../../../../../../core/cfg/CfgTables';
import { btnAddClickWithName } from '../../../../../../core/general/widgets/buttons';
import { Res } from '../../../../../../core/res/Res';
import { live } from '../../../../../../net/live';
import { showRewards } from '../../../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../../../ui/view/gameview';
import { buy, chargeOf } from '../../../../../activity/parts/payment';
import { UI_shenqilibao } from './ShenQiGiftLayer.page';

const TREASURY_GIFT = 1;

/** The pack that the treasury sells once to each player. */
@gameview('ShenQiGiftLayer', { keepAfterClose: true, rootThrough: true })
export class ShenQiGiftLayer extends UI_shenqilibao {
  initView(): void {
    live(this, CommonGiftRequest, this.onReply, () => ({ giftType: TREASURY_GIFT }));
  }

  /**
   * Takes the first gift alone. If there is none, or its row is missing, the view stays as it was,
   * which on a first opening means neither button nor stamp.
   */
  private onReply({ gifts: [gift] }: CommonGiftResponse): void {
    const row = gift && CfgTables.getTable(Res.CONFIG.COMMON_GIFT).getCfg(gift.goodsid);
    if (!row) return;
    // buyTimes counts purchases made, unlike the times of the treasury's other gift pages, which
    // count those left. With a limit of 1, one purchase brings the stamp.
    this.img_got.visible = gift.buyTimes >= row.limitNum;
    this.btn_buy.visible = !this.img_got.visible;
    // goodsid is both the key of the gift's row and the id of its charge.
    btnAddClickWithName(this.btn_buy, this, buy, chargeOf(gift.goodsid)?.dismoney, [gift.goodsid]);
    showRewards(this.list_reward, row.itemValue);
  }
}
