/*
 * Sells the growth packs as tabs, with the old price, the price to pay and whether one is left.
 * `showInfo` hands the server's list to `PackTabs`, which comes back to `showPack` for the chosen
 * pack. A listed pack that is no longer open shows 0 left and a disabled button, and an empty list
 * closes the window.
 */
import { CanGet } from '../../../../protocol/enums/activity';
import {
  ActDevelopGiftPackageInfoRequest,
  type ActDevelopGiftPackageInfoResponse,
  type TimedPack,
} from '../../../../protocol/messages';
import { UIText } from '../../../core/text/UIText';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { chargeOf } from '../parts/payment';
import { realRewards, showBuy } from '../parts/showPacks';
import { type Choice, chosen, PackTabs } from './PackTabs';
import { showPackRewards } from './showPackRewards';
import { UI_yangchenglibao } from './timedPacks.page';

/** The packs that the stars of the player's heroes have unlocked. */
@gameview('ActYCLBLayer')
export class ActYCLBLayer extends activityPage(UI_yangchenglibao, ActDevelopGiftPackageInfoRequest) {
  readonly tabs: PackTabs = new PackTabs(this, {
    // The charge row itself serves as icon and name; without one the tab shows no name.
    tab: ({ goodsid }) => chargeOf(goodsid) ?? {},
    pack: (pack) => this.showPack(pack),
  });

  constructor(index?: Choice) {
    super();
    this.tabs.selectIndex = chosen(index);
    this.start();
  }

  protected showInfo({ dgifts }: ActDevelopGiftPackageInfoResponse): void {
    this.tabs.show(dgifts);
    if (dgifts.length === 0) this.close();
  }

  private showPack({ goodsid, canget, curs }: TimedPack): void {
    const charge = chargeOf(goodsid);
    const isLeft = canget === CanGet.OPEN;
    this.lab_base.text = charge ? charge.original + UIText.TEXT_ACT_MZTH_INFO4 : '';
    this.lab_left.text = isLeft ? '1' : '0';
    // A pack without a charge row has no price, so it cannot be bought and shows no rewards.
    showBuy(this.btn_buy, goodsid, !(isLeft && charge));
    showPackRewards(this.list_reward, charge ? realRewards(curs) : []);
  }
}
