import type { ItemValue } from '../../../../../content/tables/values';
import type { RewardRecord } from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { whenReconnected } from '../../../common/whenOutdated';
import { setStage, showFavourite, showPeriod, showSummon, showUntilCertain } from '../favourite/showStage';
import type { UI_qifuxunxian } from './gacha.page';
import { type LuckDrawActType, offerOf, type Panel, POOLS } from './pools';

const held = ({ type, id }: ItemValue) => ServiceHub.item.getPackageItemNum(type, id);
const priceOf = (charm: ItemValue, money: ItemValue) => (held(charm) > 0 ? charm : money);

/** Summons with a grand prize of the player's choice. */
export function gachaPage(page: typeof UI_qifuxunxian, mode: LuckDrawActType) {
  const pool = POOLS[mode];

  return class GachaPage extends page {
    panel: Panel | undefined;
    private readonly offer = offerOf(pool.kind);

    constructor() {
      super();
      const { terms } = this.offer;
      setStage(this, terms?.itemCostValue);
      this.btn_info.visible = false;
      showSummon(this.btn_summon1, 1);
      showSummon(this.btn_summon10, terms?.packCount ?? 0);
      this.showHeld();
      btnAddClick(this.btn_summon1, this, this.draw, [true]);
      btnAddClick(this.btn_summon10, this, this.draw, [false]);
      btnAddClick(this.img_select1, this, this.openChoice);
      btnAddClick(this.btn_lookreward, this, this.openPreview);
      btnAddClick(this.btn_add, this, pool.toShop);
      SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.heardBag);
      // Not once: the choice asks for the panel too.
      pool.askPanel(this, this.showPanel, false);
      whenReconnected(this, () => pool.askPanel(this));
    }

    Clean(): void {
      this.destroy();
    }

    private showHeld(): void {
      const { terms } = this.offer;
      if (terms) this.lab_value.text = String(held(terms.itemCostValue));
    }

    /** After a lost socket the bag may come later than the panel, whose prices depend on it. */
    private heardBag(): void {
      this.showHeld();
      if (this.panel) this.showPanel(this.panel);
    }

    private showPanel(panel: Panel): void {
      const { terms, grand } = this.offer;
      this.panel = panel;
      showUntilCertain(this, panel.num);
      showFavourite(this, grand[panel.selectedIndex]?.id);
      showPeriod(this, panel);
      if (!terms) return;
      showSummon(this.btn_summon1, 1, priceOf(terms.itemCostValue, terms.moneyCostValue));
      showSummon(this.btn_summon10, terms.packCount, priceOf(terms.packItemCostValue, terms.packMoneyCostValue));
    }

    private draw(one: boolean): void {
      if (!this.panel) return;
      if (this.panel.selectedIndex < 0) showTipLayer(UIText.TEXT_ACT_SMKC_JIANGLIN_INFO4);
      else pool.draw({ one }, this, this.drawn, false);
    }

    private drawn({ rewards }: { rewards: RewardRecord[] }): void {
      showRewardLayer(rewards);
      pool.askPanel(this);
    }

    private openChoice(): void {
      if (this.panel) ServiceHub.ui.showView(UIName.UI_Name_Act_ZKSetting, [mode, this.panel, this.offer.grand]);
    }

    private openPreview(): void {
      const { grand, routine } = this.offer;
      if (this.panel) ServiceHub.ui.showView(UIName.UI_Name_Act_ZKRewardPreview, [mode, this.panel, grand, routine]);
    }
  };
}
