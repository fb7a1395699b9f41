/*
 * Shows the gift packs that the server offers. Opening the page requests them, and the reply
 * reveals the frame, starts the countdown and fills the list. Each row's texts, limit and rewards
 * come from a JSON string inside the record, while the price comes from the charge it names.
 */
import type { GearGiftRow } from '../../../../../../../content/tables/artifact/artifactGifts';
import {
  ActNiubeeGearGiftRequest,
  type ActNiubeeGearGiftResponse,
  type GearGiftRecord,
} from '../../../../../../../protocol/messages';
import { btnAddClickWithName } from '../../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import type { CellOf } from '../../../../../../engine/controls/list';
import { live } from '../../../../../../net/live';
import { showCountdown } from '../../../../../../ui/parts/controls/showCountdown';
import { showRewards } from '../../../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../../../ui/view/gameview';
import { buy, chargeOf } from '../../../../../activity/parts/payment';
import { UI_shenqihaoli } from './ShenQiGift2Layer.page';

/** The treasury's tab of this week's gifts, from the cheapest up. */
@gameview('ShenQiGift2Layer', { subView: true })
export class ShenQiGift2Layer extends UI_shenqihaoli {
  override onOpened(): void {
    live(this, ActNiubeeGearGiftRequest, this.onReply);
  }
  Clean(): void {
    this.destroy();
  }

  private onReply({ gifts, endTime }: ActNiubeeGearGiftResponse): void {
    this.img_page.visible = true;
    // showGift() parses config, so records without one are dropped first. The server's order is
    // kept.
    this.list_gift.onRender(this, this.showGift).array = gifts.filter(({ config }) => config);
    showCountdown(this.lab_time, endTime, { text: `${UIText.TEXT_ACT_MRLC_INFO1}%s` });
  }
  private showGift(cell: CellOf<ShenQiGift2Layer['list_gift'], GearGiftRecord>): void {
    // times is what is left to buy, not what was bought: a pack limited to one reads 0/1 once it
    // is sold.
    const { config, times } = cell.dataSource;
    const { name, num, chargeId, itemValue }: GearGiftRow = JSON.parse(config);
    const charge = chargeOf(chargeId);
    cell.lab_name.text = name;
    cell.lab_limit.text = `${format(UIText.TEXT_ACT_XSQG_INFO1, num)}（${times}/${num}）`;
    // Without a known charge neither the button nor the sold stamp appears, as there is no price
    // to offer.
    cell.btn_buy.visible = charge !== undefined && times > 0;
    cell.img_sold.visible = charge !== undefined && times <= 0;
    btnAddClickWithName(cell.btn_buy, this, buy, charge?.dismoney, [chargeId]);
    showRewards(
      cell.list_reward,
      itemValue.filter(({ type }) => type > 0),
    );
  }
}
