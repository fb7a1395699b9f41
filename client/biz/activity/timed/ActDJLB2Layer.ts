/*
 * Lists the level packs as tabs and sells the chosen one. The server's answer goes through
 * `showInfo` to `PackTabs`, which calls back for the look of a tab and for the button and rewards
 * of the chosen pack. An empty answer closes the window.
 */
import { CanGet } from '../../../../protocol/enums/activity';
import { ActPayLevelPackageInfoRequest, type ActPayLevelPackageInfoResponse } from '../../../../protocol/messages';
import { UIText } from '../../../core/text/UIText';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { chargeOf } from '../parts/payment';
import { realRewards, showBuy } from '../parts/showPacks';
import { type Choice, chosen, PackTabs } from './PackTabs';
import { showPackRewards } from './showPackRewards';
import { UI_dengjilibao1 } from './timedPacks.page';

/** The packs that the player's last levels have unlocked. */
@gameview('ActDJLB2Layer')
export class ActDJLB2Layer extends activityPage(UI_dengjilibao1, ActPayLevelPackageInfoRequest) {
  readonly tabs: PackTabs = new PackTabs(this, {
    tab: ({ goodsid, level }) => ({ icon: chargeOf(goodsid)?.icon, name: level + UIText.TEXT_ACT_DHLB2_INFO2 }),
    pack: ({ goodsid, canget, curs }) => {
      showBuy(this.btn_buy, goodsid, canget !== CanGet.OPEN);
      showPackRewards(this.list_reward, realRewards(curs));
    },
  });

  constructor(index?: Choice) {
    super();
    // Fields are set only when `super()` has returned, so `tabs` exists from here on. The index
    // must be in place before the first answer, which clamps it to the list.
    this.tabs.selectIndex = chosen(index);
    this.start();
  }

  protected showInfo({ plpackages }: ActPayLevelPackageInfoResponse): void {
    this.tabs.show(plpackages);
    if (plpackages.length === 0) this.close();
  }
}
