/*
 * Shows the prizes of one pool with their rates: the favourite, or an empty slot to choose one,
 * above the list of routine prizes. The opener passes its panel and prizes, which are shown at
 * once. After that a live subscription to the same pool's panel redraws the favourite when it
 * changes.
 */
import type { Prize } from '../../../../../content/tables/goods/itemPools';
import { chanceText } from '../../../../core/cfg/numberText';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { live } from '../../../../net/live';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { UI_zk_chakan } from './gacha.page';
import { type LuckDrawActType, type Panel, POOLS } from './pools';

type Args = readonly [mode: LuckDrawActType, panel: Panel, grand: readonly Prize[], routine: readonly Prize[]];

const rateOf = (prize?: Prize) => (prize ? chanceText(prize.probability) : '');

/** What a pool of wishes can bring, and at which rates. */
@gameview('Act_ZKRewardPreviewLayer', { keepAfterClose: true })
export class Act_ZKRewardPreviewLayer extends UI_zk_chakan {
  /**
   * The view is kept after closing, so only the lasting cell renderer is set here; what differs
   * between openings belongs in initView.
   */
  constructor(_args: Args) {
    super();
    this.list_reward.onRender(this, (cell) => {
      showItem(cell, { ...cell.dataSource });
      cell.lab_rate.text = rateOf(cell.dataSource);
    });
  }

  initView([mode, panel, grand, routine]: Args): void {
    const showFavourite = (present: Panel) => {
      // A negative index means that nothing is chosen. It finds no prize, so the empty slot shows
      // instead.
      const favourite = grand[present.selectedIndex];
      this.img_bigreward.visible = favourite !== undefined;
      this.img_add.visible = !favourite;
      // With no favourite, the rate of the first grand prize stands in.
      this.lab_bigrate.text = rateOf(favourite ?? grand[0]);
      if (favourite) showItem(this.img_bigreward, { ...favourite }, () => {});
      // Rebound on each change, so that the dialog opens with the present panel and not the one
      // first passed in.
      btnAddClick(this.img_add, this, () =>
        ServiceHub.ui.showView(UIName.UI_Name_Act_ZKSetting, [mode, present, grand]),
      );
    };
    showFavourite(panel);
    this.list_reward.array = routine;
    // The choice that opens here changes it. The page below tells of a refusal.
    live(this, POOLS[mode].panel, showFavourite, undefined, { wait: false, onError() {} });
  }
}
