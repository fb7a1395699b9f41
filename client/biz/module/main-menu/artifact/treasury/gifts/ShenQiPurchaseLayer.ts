/*
 * Shows the one artifact on sale and sells it. Opening the page sends the request, and the reply
 * carries the offer as JSON along with the purchases left.
 */
import type { BuyGiftRow } from '../../../../../../../content/tables/artifact/artifactGifts';
import { ActNiubeeBuyGiftRequest, type ActNiubeeBuyGiftResponse } from '../../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import { live } from '../../../../../../net/live';
import { showRewards } from '../../../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../../../ui/view/gameview';
import { buy, chargeOf } from '../../../../../activity/parts/payment';
import { UI_shenqizhigou } from './ShenQiPurchaseLayer.page';

/** The treasury's tab of the one artifact that is for sale this week. */
@gameview('ShenQiPurchaseLayer', { subView: true })
export class ShenQiPurchaseLayer extends UI_shenqizhigou {
  override onOpened(): void {
    live(this, ActNiubeeBuyGiftRequest, this.onReply);
  }
  Clean(): void {
    this.destroy();
  }

  private onReply({ config, times }: ActNiubeeBuyGiftResponse): void {
    // Parsed before the frame is revealed, so a config that cannot be parsed leaves the page
    // hidden rather than half filled.
    const { name, bigIcon, chargeId, num, itemValue }: BuyGiftRow = JSON.parse(config);
    this.img_page.visible = true;
    this.img_artifact.skin = bigIcon;
    this.lab_name.text = name;
    // An unknown charge leaves the price blank after its caption.
    this.lab_price.text = UIText.TEXT_ACT_ZK_CARD_INFO6 + (chargeOf(chargeId)?.dismoney ?? '');
    // times is the number still to be had: after one purchase out of three it reads 2/3.
    this.lab_limit.text = format(UIText.TEXT_ACT_ZK_CARD_INFO4, times, num);
    this.btn_buy.visible = times > 0;
    this.img_sold.visible = times <= 0;
    btnAddClick(this.btn_buy, this, buy, [chargeId]);
    showRewards(this.list_reward, itemValue);
  }
}
