/*
 * Builds the page class for a pool of wishes, where the player names a favourite and then summons
 * once or by the pack. The mode picks an entry of POOLS, which supplies the panel request, the
 * draw and the way to the shop, while offerOf supplies prices and prizes. Panel answers fill the
 * stage through showInfo; prices follow the player's holdings instead and are redrawn when those
 * change. Summoning, choosing and previewing all wait until a first panel has arrived.
 */
import type { ItemValue } from '../../../../../content/tables/values';
import type { RewardRecord } from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { held } from '../../../../core/general/holdings';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { activityPage } from '../../activityPage';
import { setStage, showFavourite, showPeriod, showSummon, showUntilCertain } from '../favourite/showStage';
import type { UI_qifuxunxian } from './gacha.page';
import { type LuckDrawActType, offerOf, type Panel, POOLS } from './pools';

/**
 * One charm held is enough to show the price in charms; the amount needed is not compared. With
 * none, the price in money shows.
 */
const priceOf = (charm: ItemValue, money: ItemValue) => (held(charm) > 0 ? charm : money);

/** Summons with a grand prize of the player's choice. */
export function gachaPage(page: typeof UI_qifuxunxian, mode: LuckDrawActType) {
  const pool = POOLS[mode];

  return class GachaPage extends activityPage(page, pool.panel) {
    private readonly offer = offerOf(pool.kind);

    constructor() {
      super();
      // The offer may come without terms. The page still opens then, with a pack of 0 and no
      // prices.
      const { terms } = this.offer;
      setStage(this, terms?.itemCostValue);
      this.btn_info.visible = false;
      showSummon(this.btn_summon1, 1);
      showSummon(this.btn_summon10, terms?.packCount ?? 0);
      btnAddClick(this.btn_summon1, this, this.draw, [true]);
      btnAddClick(this.btn_summon10, this, this.draw, [false]);
      btnAddClick(this.img_select1, this, this.openChoice);
      btnAddClick(this.btn_lookreward, this, this.openPreview);
      btnAddClick(this.btn_add, this, pool.toShop);
      SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showPrices);
      this.showPrices();
      // Comes last, so the stage and the buttons are ready before showInfo fills them.
      this.start();
    }

    protected showInfo(panel: Panel): void {
      showUntilCertain(this, panel.num);
      // A negative index finds no prize, so the stage is given undefined as its favourite.
      showFavourite(this, this.offer.grand[panel.selectedIndex]?.id);
      showPeriod(this, panel);
    }

    private showPrices(): void {
      const { terms } = this.offer;
      if (!terms) return;
      this.lab_value.text = String(held(terms.itemCostValue));
      showSummon(this.btn_summon1, 1, priceOf(terms.itemCostValue, terms.moneyCostValue));
      showSummon(this.btn_summon10, terms.packCount, priceOf(terms.packItemCostValue, terms.packMoneyCostValue));
    }

    private draw(one: boolean): void {
      if (!this.info) return;
      // Without a favourite the player gets a tip and no request is sent. Index 0 is a valid
      // choice, hence the test for below zero.
      if (this.info.selectedIndex < 0) showTipLayer(UIText.TEXT_ACT_SMKC_JIANGLIN_INFO4);
      else pool.draw({ one }, this, this.drawn);
    }

    private drawn({ rewards }: { rewards: RewardRecord[] }): void {
      showRewardLayer(rewards);
      // The answer carries only the rewards, so the panel is asked for again to bring the count
      // towards the certain prize up to date.
      this.ask();
    }

    private openChoice(): void {
      // The mode goes along because both pools share this dialog, which needs it to send the
      // choice to the right one.
      if (this.info) ServiceHub.ui.showView(UIName.UI_Name_Act_ZKSetting, [mode, this.info, this.offer.grand]);
    }

    private openPreview(): void {
      const { grand, routine } = this.offer;
      if (this.info) ServiceHub.ui.showView(UIName.UI_Name_Act_ZKRewardPreview, [mode, this.info, grand, routine]);
    }
  };
}
