/*
 * Shows the guard now under attack, the actions open to the player's side and the damage ranking,
 * and sends the actions to the server. Everything is drawn from one record shared with
 * `BwlyBeginLayer`, which merges the server's pushes into it and then calls `showSiege`. Replies
 * to the player's own actions go through `coolDown`, which stores the new rest time and updates
 * the buttons. A timer redraws the remaining times every second.
 */
import { FULL_LIFE } from '../../../../../protocol/enums/fight';
import { SiegeAction } from '../../../../../protocol/enums/siege';
import {
  type DamageEntry,
  GuardChanllengeRequest,
  GuardChanllengeResetRequest,
  GuardChanllengeResetResponse,
  GuardChanllengeResponse,
  GuardOperateRequest,
  GuardOperateResponse,
  type GuardUIResponse,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { time2Str2 } from '../../../../core/utils/time';
import type { CellOf } from '../../../../engine/controls/list';
import { timers } from '../../../../engine/time/timers';
import { openInfoEx } from '../../../../ui/helper/infoButtons';
import { fitFigure } from '../../../../ui/parts/heroes/fitFigure';
import { showHead } from '../../../../ui/parts/players/showHead';
import { showAvatar } from '../../../../ui/parts/players/showPedestal';
import { showRank } from '../../../../ui/parts/players/showRanks';
import { showPromptBoard } from '../../../../ui/prompt/showPromptBoard';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { UI_bwly_zhandou } from './BwlyBattleLayer.page';
import { isGuard, secondsUntil } from './siege';

/** From the guard's feet up to the title. */
const HEADROOM = 240;

const { INSPIRE, TREATMENT, RESCUE, RAID, ATTACK } = SiegeAction;

/** The guard of the moment, the actions of the player's side, and who has dealt how much. */
@gameview('BwlyBattleLayer')
export class BwlyBattleLayer extends UI_bwly_zhandou {
  /**
   * The same object that the city view holds. A copy would miss the pushes that are merged there.
   */
  private readonly record: GuardUIResponse;
  private readonly rules = CfgUtil.getJsonDataById(Res.Json.JSON_GuardDate, 'id', 1)!;
  /**
   * Field initialisers run once `super()` has returned, so the page's parts can be read here. Each
   * entry ties an action's number to its button and its time label.
   */
  private readonly supports = [
    { action: INSPIRE, button: this.btn_inspire, time: this.lab_inspire },
    { action: TREATMENT, button: this.btn_treatment, time: this.lab_treatment },
    { action: RESCUE, button: this.btn_rescue, time: this.lab_rescue },
    { action: RAID, button: this.btn_raid, time: this.lab_raid },
  ];

  constructor([record]: [GuardUIResponse]) {
    super();
    this.record = record;
    const { net } = ServiceHub;
    this.lab_taunt.text = UIText.TEXT_BWLY_BATTLE_INFO1;
    this.list_rank.onRender(this, this.showEntry);
    openInfoEx(this, this.btn_help);
    btnAddClick(this.btn_rewards, this, this.openRewards);
    btnAddClick(this.btn_reset, this, this.offerReset);
    btnAddClick(this.btn_attack, this, () => net.sendMsg(GuardChanllengeRequest));
    // The action's number goes out as `operation`, and the reply brings it back to pick the toast
    // and the rest time to update.
    for (const { action, button } of this.supports)
      btnAddClick(button, this, () => net.sendMsg({ req: GuardOperateRequest, operation: action }));
    net.listenResponse(GuardOperateResponse, { thisObj: this, func: this.onSupported });
    net.listenResponse(GuardChanllengeResponse, { thisObj: this, func: this.onAttacked });
    net.listenResponse(GuardChanllengeResetResponse, { thisObj: this, func: this.onReset });
    timers.loop(1000, this, this.showTimes);
    this.showSiege();
    this.showCoolDowns();
  }

  /**
   * Draws all that a push can change. It takes no arguments and reads the record, so the record
   * must be brought up to date before the call.
   */
  showSiege(): void {
    const { guards, being, hp, inspire, rank, my } = this.record.info!;
    // `being` is the index of the current guard; the entry and its `playerInfo` must be there.
    const { alive, playerInfo: guard } = guards[being]!;
    showAvatar(this.sk_guard, guard!.avatar);
    fitFigure(this.sk_guard, HEADROOM);
    showHead(this, guard);
    this.lab_guard.text = guard!.nickname;
    this.prg_life.value = hp / FULL_LIFE;
    // Life comes in hundredths of a percent, so 7350 reads as '73.50%'. The bar takes a fraction
    // of `FULL_LIFE` instead.
    this.lab_life.text = `${(hp / 100).toFixed(2)}%`;
    // In hundredths of a percent as well: 1500 reads as '15%'.
    this.lab_bonus.text = `${inspire / 100}%`;

    // Once this guard is no longer alive there is nothing to act on, so the buttons of both sides
    // go.
    this.btn_attack.visible = alive;
    for (const { button } of this.supports) button.visible = alive;
    this.box_guards.visible = isGuard(this.record);
    // Exactly one of the two boxes shows. The own result belongs to the attackers and comes and
    // goes with theirs.
    this.box_attackers.visible = this.box_own.visible = !this.box_guards.visible;
    // `||` also replaces a rank of 0 with the text, while damage below uses `??`, so that a damage
    // of 0 is shown as it is.
    this.lab_ownRank.text = `${my?.rank || UIText.TEXT_RANK_INFO9}`;
    this.lab_ownDamage.text = `${my?.damage ?? 0}`;
    this.list_rank.array = rank;
    this.box_empty.visible = rank.length === 0;
  }

  private showEntry(row: CellOf<BwlyBattleLayer['list_rank'], DamageEntry>): void {
    const { rank, playerInfo, damage } = row.dataSource;
    showRank(row, rank);
    showHead(row, playerInfo, 'Row');
    row.lab_nickname.text = playerInfo!.nickname;
    row.lab_damage.text = UIText.TEXT_BWLY_BATTLE_INFO14 + damage;
  }

  private restOf(action: number): number {
    // A time that has passed counts as 0, so the rest is never negative.
    return Math.max(secondsUntil(this.record.operCd[action]!), 0);
  }

  /** Any cool-down holds the attack back until the next second; from then on only one at the limit does. */
  private showCoolDowns(): void {
    // Comes first because it sets `btn_attack.disabled` by the looser rule, which the next line
    // then overrides. With a rest of 30 seconds and a limit of, say, 600, the button is disabled
    // now and free again at the next tick.
    this.showTimes();
    this.btn_attack.disabled = this.restOf(ATTACK) > 0;
  }

  /**
   * Works out every time anew from its end time instead of counting down, so a late tick adds no
   * error.
   */
  private showTimes(): void {
    this.lab_time.text = time2Str2(secondsUntil(this.record.endtime));
    const attackRest = this.restOf(ATTACK);
    this.lab_attack.text = time2Str2(attackRest);
    this.lab_attack.visible = this.img_clock.visible = attackRest > 0;
    // Rest from attacks may pile up to the limit, and until then the player can attack again.
    this.btn_attack.disabled = attackRest >= this.rules.assaultcdmax;
    for (const { action, button, time } of this.supports) {
      const rest = this.restOf(action);
      time.text = time2Str2(rest);
      // A support has no such allowance: any rest left disables its button and shows its time.
      time.visible = button.disabled = rest > 0;
    }
  }

  private openRewards(): void {
    ViewMgr.genViewSync(UIName.UI_Name_BwlyRankReward, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_4th_UI);
  }
  private offerReset(): void {
    // The request goes out only from the first of the two handlers given to the prompt; the second
    // does nothing. The price in the text comes from the rules table.
    const reset = () => ServiceHub.net.sendMsg(GuardChanllengeResetRequest);
    showPromptBoard(format(UIText.TEXT_BWLY_BATTLE_TIP3, this.rules.assaultreset), 2, this, [reset, null]);
  }

  private onSupported({ operation, operCd }: GuardOperateResponse): void {
    showTipLayer(UIText.TEXT_BWLY_BATTLE_TIP2[operation]!);
    this.coolDown(operation, operCd);
  }
  private onAttacked(resp: GuardChanllengeResponse): void {
    // The reply must carry a battle with its playback. The whole reply goes along to the fight
    // view.
    ServiceHub.ui.showView(UIName.UI_Name_BwlyFight, resp.battleResp!.playback!, false, { resp });
    // The rest time is stored under `ATTACK`, named here because it does not come from the reply.
    this.coolDown(ATTACK, resp.operCd);
  }
  private onReset({ operCd }: GuardChanllengeResetResponse): void {
    showTipLayer(UIText.TEXT_BWLY_BATTLE_TIP1);
    this.coolDown(ATTACK, operCd);
  }
  private coolDown(action: number, until: number): void {
    // `BwlyBeginLayer` hears the same replies and stores the same value in this record, so it does
    // not matter which of them runs first.
    this.record.operCd[action] = until;
    this.showCoolDowns();
  }
}
