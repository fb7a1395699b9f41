/*
 * Shows what a sweep can drop and carries one from the tap to its rewards. The state comes from
 * the server, either through the live query or with a sweep's reply, and passes through
 * `showState`, which keeps it for the price and for the next tap. A tap runs `goSweep`, then a
 * question to the server, then `confirm`, then the sweep itself. Its reply reaches `onSwept`
 * through listeners set up in the constructor, not through the call that sent it.
 */
import type { ProduceRow } from '../../../../../../content/tables/campaign/campaign';
import { priceAt } from '../../../../../../protocol/enums/prices';
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  ActLimitExchangeConquestSweepOnceAskRequest,
  ActLimitExchangeConquestSweepOnceRequest,
  ConquestSweepOnceAskRequest,
  ConquestSweepOnceRequest,
  ConquestSweepRequest,
  type ConquestSweepResponse,
} from '../../../../../../protocol/messages';
import { globalParameter } from '../../../../../core/cfg/globalParameter';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { btnAddClick, btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { timers } from '../../../../../engine/time/timers';
import { live } from '../../../../../net/live';
import { UIHelper } from '../../../../../ui/helper/UIHelper';
import { showDrops } from '../../../../../ui/parts/goods/showRewards';
import { showPromptBoard } from '../../../../../ui/prompt/showPromptBoard';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { openPrivilegeShop, sellsPrivileges } from '../../../../common/shop/privilegeShop';
import { dropsExchangePoints } from '../exchange';
import { GuajiRewardType, type IdleResult } from '../idle/IdleResult';
import { UI_saodang } from './SweepLayer.page';

/**
 * The fields that the query's reply and a sweep's reply have in common, so `showState` can take
 * either.
 */
type SweepState = Pick<ConquestSweepResponse, 'privilege' | 'releaseTimes' | 'times'>;

/**
 * `ask` finds out whether the rewards would overflow, `sweep` collects them. The two requests of a
 * pair belong together and are picked together in `goSweep`.
 */
const PLAIN = { ask: ConquestSweepOnceAskRequest, sweep: ConquestSweepOnceRequest };
const WITH_POINTS = {
  ask: ActLimitExchangeConquestSweepOnceAskRequest,
  sweep: ActLimitExchangeConquestSweepOnceRequest,
};
/**
 * An extra cell placed after the band's own items when sweeps also drop exchange points.
 */
const POINTS = { type: RewardType.TYPE_限时兑换积分, id: -1 };
/** The privilege is offered so long after the day's last sweep. */
const OFFER_MS = 1000;
/** How far the main button makes room for the one that leads to the privilege. */
const BESIDE_OFFER = -72;

/**
 * The price follows from `times` in the given state, so it is worked out anew for each state. Zero
 * means that the next sweep is free.
 */
function priceOf({ times }: SweepState): number {
  return priceAt(globalParameter('fastFightCostMoney'), times);
}

/** Two hours of idle rewards at once. */
@gameview('SweepLayer')
export class SweepLayer extends UI_saodang {
  /**
   * Undefined until the first reply; `goSweep` ignores taps until then, as it could tell neither
   * the price nor the sweeps left.
   */
  private state: SweepState | undefined;

  /**
   * Without a band the list of drops is left unfilled. The dialog starts as if there were no
   * privilege, and `showState` corrects that when the server answers.
   */
  constructor(band?: Readonly<ProduceRow>) {
    super();
    if (band) showDrops(this.list_drop, [...band.itemValue, ...(dropsExchangePoints() ? [POINTS] : [])]);
    this.img_desc.visible = !!GameConfig.isCanPay;
    this.showPrivilege(false);
    UIHelper.openInfo(this, this.btn_help);
    btnAddClick(this.lab_go, this, this.goCharge);
    btnAddClick(this.btn_sweep, this, this.goSweep);

    // A free sweep without a warning is the answer to the question already.
    for (const { sweep } of [PLAIN, WITH_POINTS])
      ServiceHub.net.listenResponse(sweep.reply, { thisObj: this, func: this.onSwept });
    live(this, ConquestSweepRequest, this.showState);
  }

  /**
   * Sets the description and the button that leads to the shop. That button needs both payment
   * enabled and no privilege.
   */
  private showPrivilege(isActive: boolean): void {
    this.html_desc.innerHTML =
      UIText.TEXT_SWEEP_HTML + (isActive ? UIText.TEXT_SWEEP_HTML_2 : UIText.TEXT_SWEEP_HTML_1);
    this.lab_go.visible = !!GameConfig.isCanPay && !isActive;
    // The count moves along with the main button so that it stays centred below it.
    this.btn_sweep.centerX = this.lab_times.centerX = this.lab_go.visible ? BESIDE_OFFER : 0;
  }
  /**
   * Tells three cases apart. With 2 sweeps left at price 0 the button carries the free label and
   * no gem; with 2 left at price 50 it reads "50" beside the gem; with none left it carries a
   * used-up label, whatever the price.
   */
  private showState(state: SweepState): void {
    this.state = state;
    const { privilege, releaseTimes } = state;
    const price = priceOf(state);
    const isLeft = releaseTimes > 0;
    const isFree = isLeft && price === 0;
    // The first label is for players who could still buy the privilege, the second for those who
    // have it or cannot pay.
    const usedUp = GameConfig.isCanPay && !privilege ? UIText.TEXT_SWEEP_BTN_TEXT2 : UIText.TEXT_SWEEP_BTN_TEXT3;
    const label = isFree ? UIText.TEXT_SWEEP_BTN_TEXT : isLeft ? `${price}` : usedUp;
    this.showPrivilege(privilege);
    this.img_diamond.visible = isLeft && !isFree;
    this.lab_times.text = isFree ? UIText.TEXT_SWEEP_FREE : format(UIText.TEXT_SWEEP_TIMES, releaseTimes);
    btnAddClickWithName(this.btn_sweep, this, this.goSweep, label);
  }

  goCharge(): void {
    openPrivilegeShop();
  }
  /**
   * Nothing is sent when no sweep is left or the gem check fails. The shop opens only for a player
   * whom the privilege could still help.
   */
  goSweep(): void {
    const { state } = this;
    if (!state) return;
    if (state.releaseTimes <= 0) {
      ServiceHub.ui.floatTips(UIText.TEXT_SWEEP_ERROR_1);
      if (!state.privilege && GameConfig.isCanPay) openPrivilegeShop();
    } else if (UIHelper.checkBuyDiamond(priceOf(state))) {
      // Chosen at the tap, not when the dialog opens, so the request fits whether points drop at
      // that moment.
      const { ask, sweep } = dropsExchangePoints() ? WITH_POINTS : PLAIN;
      // A refusal is told when the sweep itself is refused.
      const confirm = (reply: { overflows?: boolean }) => this.confirm(sweep, reply.overflows);
      // `confirm` also serves as the error handler, so a failed question still leads to the
      // prompt. A reply without `overflows` counts as no overflow.
      ServiceHub.net.sendMsg(ask, ask.reply, { thisObj: this, func: confirm, onError: confirm });
    }
  }
  private confirm(sweep: (typeof PLAIN)['sweep'], overflows = false): void {
    const price = this.state ? priceOf(this.state) : 0;
    // The overflow warning is added only to the text with a price. At price 0 the other text is
    // shown by itself.
    const bought = format(UIText.TEXT_SWEEP_BUY, price) + (overflows ? UIText.TEXT_SWEEP_OVERFLOW : '');
    const question = price > 0 ? bought : UIText.TEXT_GUAJI_LAB_TIP;
    // The first callback sends the sweep and the second answer does nothing. No reply handler is
    // passed, since `onSwept` is already listening.
    showPromptBoard(question, 2, this, [() => ServiceHub.net.sendMsg(sweep), null]);
  }
  /**
   * The reply serves twice: as the rewards for the reward view and as the new state for this
   * dialog.
   */
  private onSwept(reply: IdleResult & SweepState): void {
    const args = [reply, GuajiRewardType.TYPE_扫荡] as const;
    ServiceHub.ui.showView({ name: UIName.UI_Name_Gj_Reward, args, zorder: UI_ZORDER.ZORDER_3rd_UI });
    this.showState(reply);
    // The offer follows only the sweep that used up the count, and only if the shop sells
    // privileges to a player without one. The delay lets the reward view appear first.
    if (!reply.privilege && reply.releaseTimes === 0 && sellsPrivileges())
      timers.once(OFFER_MS, this, () => ServiceHub.ui.showView(UIName.UI_Name_Sweep2));
  }
}
