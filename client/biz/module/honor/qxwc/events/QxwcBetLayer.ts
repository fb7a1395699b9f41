/*
 * Runs one bet from the choice of a stake to the reward panel. The accepted reply is kept in
 * outcome while the strip spins: the label on the timeline reads the multiplier from it, and the
 * end of the spin takes it out to show the rewards. Closing early takes the same last step, so the
 * rewards are not lost.
 */
import {
  type WuchaoEvent,
  WuchaoEventGuessRequest,
  type WuchaoEventGuessResponse,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { Res } from '../../../../../core/res/Res';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { operation } from '../../../../../net/operation';
import { gameview } from '../../../../../ui/view/gameview';
import { multiplierSkin, stakeSkin } from './betPictures';
import { UI_qxwc_touzhu } from './QxwcBetLayer.page';
import { refreshMap } from './refreshMap';

const placeBet = operation(WuchaoEventGuessRequest, { onError: null });

/** A bet of the vault: a stake goes in, and the strip tells how many times it comes back. */
@gameview('QxwcBetLayer', { rootThrough: true })
export class QxwcBetLayer extends UI_qxwc_touzhu {
  /**
   * The place in this array is the number sent as the bet, so the order matters.
   */
  private readonly stakes = [this.btn_stake0, this.btn_stake1, this.btn_stake2, this.btn_stake3];
  private stake = 0;
  /** Until its rewards are shown. */
  private outcome: WuchaoEventGuessResponse | null = null;

  constructor({ code }: WuchaoEvent) {
    super();
    // The first row holds the amounts for the four stakes; a missing one leaves its label blank.
    const amounts = CfgUtil.getJsonRes(Res.Json.JSON_wuchaoguess)?.[0]?.itemValue;
    for (const [index, button] of this.stakes.entries()) {
      button.find<Label>('lab_num')!.text = `${amounts?.[index]?.count ?? ''}`;
      btnAddClick(button, this, this.choose, [index]);
    }
    this.choose(0);
    btnAddClick(this.btn_bet, this, this.bet, [code]);
    this.ani_marker.play(0, true);
    // The spin has a single label, so the handler need not ask which one was passed.
    this.ani_spin.on('label', this, this.showMultiplier);
    this.ani_spin.on('complete', this, this.showRewards);
  }

  override onClosed(): void {
    this.ani_marker.stop();
    this.ani_spin.stop();
    this.showRewards();
  }

  private choose(stake: number): void {
    this.stake = stake;
    for (const [index, button] of this.stakes.entries()) {
      button.find<Picture>('img_icon')!.skin = stakeSkin(index, index === stake);
      button.find('img_marker')!.visible = index === stake;
    }
  }

  /**
   * The button is enabled again only after a refusal, so an accepted bet is the last one of this
   * pop-up.
   */
  private bet(code: string): void {
    this.btn_bet.disabled = true;
    placeBet({ code, bet: this.stake }, this, this.WuchaoEventGuessResponse);
  }
  private WuchaoEventGuessResponse(reply: WuchaoEventGuessResponse): void {
    if (reply.result?.number) {
      this.btn_bet.disabled = false;
      return;
    }
    // Has to be set before the spin starts, since showMultiplier reads it without a check.
    this.outcome = reply;
    this.ani_spin.play();
    refreshMap();
  }

  /**
   * Runs while the middle picture is out of sight, so the swap is not seen. The reply counts from
   * 0: bet 2 shows the third multiplier picture.
   */
  private showMultiplier(): void {
    this.img_left.visible = this.img_right.visible = false;
    this.img_middle.skin = multiplierSkin(this.outcome!.bet);
  }
  /**
   * Called by the end of the spin and by closing. Emptying outcome first makes the second call do
   * nothing, as does closing without a bet.
   */
  private showRewards(): void {
    const { outcome } = this;
    this.outcome = null;
    if (outcome) SystemEvents.event(GameEvent.SHOW_REWARD_PANEL, { rewards: outcome.reward });
  }
}
