/*
 * Offers a summon paid with score. One check of VIP level and score serves both the look of the
 * button and the tap on it, so the two cannot disagree about the rule. A granted tap goes to the
 * server, and the reply's rewards open in the reward layer.
 */
import type { NiuBeeTreasureScoreDrawResponse } from '../../../../../../protocol/messages';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { held, iconOf, nameOf } from '../../../../../core/general/holdings';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { ShenqiMgr } from '../ShenqiMgr';
import { UI_shenqijifen } from './ShenQiScoreSummonLayer.page';
import { SCORE, scoreSummonNeeds } from './terms';

/** Why the player cannot summon, if anything speaks against it. */
function refusal(): string | undefined {
  // VIP is tested first, so a player who lacks both hears about the VIP level. Undefined means
  // that the summon may go ahead.
  const { score, vip } = scoreSummonNeeds();
  if (ServiceHub.player.info.vipLvl < vip) return UIText.TEXT_NOT_VIPENOUGH;
  return held(SCORE) < score ? `${nameOf(SCORE)}${UIText.TEXT_NOT_ENOUGH}` : undefined;
}

/** Turns the score of many draws into one of the best artifacts. */
@gameview('ShenQiScoreSummonLayer')
export class ShenQiScoreSummonLayer extends UI_shenqijifen {
  constructor() {
    super();
    const { score, vip } = scoreSummonNeeds();
    this.img_cost.skin = iconOf(SCORE);
    this.lab_cost.text = `${score}`;
    this.lab_vip.text = `VIP${vip}及以上可召唤`;
    btnAddClick(this.btn_summon, this, this.summon);
    // Score changes while the popup is open, through draws or the summon itself, so the button is
    // judged again on each item update.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showButton);
    this.showButton();
  }

  private showButton(): void {
    // Gray is a look here, not a lock: the tap still reaches summon(), which tells the reason.
    this.btn_summon.gray = refusal() !== undefined;
  }
  private summon(): void {
    const why = refusal();
    if (why) ServiceHub.ui.floatTips(why);
    else ShenqiMgr.sendNiuBeeTreasureScoreDraw(this, this.onSummoned);
  }
  private onSummoned({ reward }: NiuBeeTreasureScoreDrawResponse): void {
    showRewardLayer(reward);
  }
}
