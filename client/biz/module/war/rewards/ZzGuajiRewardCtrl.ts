/*
 * Shows the idle chest as it fills, with its yields and drops, and the countdown to the next
 * online reward. The server's reply in onInfo sets both times, and two local timers carry them on
 * until the next reply. A claim goes from the tap through a question to the server and a prompt to
 * ConquestMgr; its response comes back through the listeners, which ask for fresh times and open
 * the reward view.
 */
import type { ProduceRow } from '../../../../../content/tables/campaign/campaign';
import type { OnlineRewardRow } from '../../../../../content/tables/campaign/idle';
import type { ItemValue } from '../../../../../content/tables/values';
import { ActType } from '../../../../../protocol/enums/activity';
import {
  ActLimitExchangeConquestIdleBonusResponse,
  ConquestDataUpdateRequest,
  type ConquestDataUpdateResponse,
  ConquestIdleBonusResponse,
  ConquestOnlineRecvResponse,
} from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { btnAddClick, btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { time2Str2 } from '../../../../core/utils/time';
import type { Skeleton } from '../../../../engine/animation/skeleton';
import type { List } from '../../../../engine/controls/list';
import type { ProgressBar } from '../../../../engine/controls/progressBar';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import { Script } from '../../../../engine/nodes/script';
import type { Label } from '../../../../engine/text/label';
import { timers } from '../../../../engine/time/timers';
import { live } from '../../../../net/live';
import { showDrops, showItem } from '../../../../ui/parts/goods/showRewards';
import { showPromptBoard } from '../../../../ui/prompt/showPromptBoard';
import { UIName } from '../../../../ui/tables/UIName';
import { ConquestMgr, type OnlineInfo } from '../ConquestMgr';
import { YIELD_ICONS } from '../progress';
import { dropsExchangePoints } from './exchange';
import { GuajiRewardType, type IdleResult } from './idle/IdleResult';
import { isReached, nextOnlineReward, ONLINE_TICK, timeLeftText } from './online/onlineStates';

const { UI_Name_DropInfo, UI_Name_Sweep, UI_Name_OnlineReward, UI_Name_Gj_Reward } = UIName;
type SideView = typeof UI_Name_DropInfo | typeof UI_Name_Sweep | typeof UI_Name_OnlineReward;

/** In seconds. */
const idleCap = () => globalParameter('hangUpTime') + 3600 * (ServiceHub.player.info.vipData?.var4 ?? 0);

/** The idle chest with its yields and drops, and the button of the online rewards. */
export class ZzGuajiRewardCtrl extends Script {
  boxDuration!: Node;
  pgbDuration!: ProgressBar;
  lblDuration!: Label;
  aniGold!: Skeleton;
  listReward!: List<{ img_icon: Picture; lab_num: Label }>;
  listMapDrop!: List<unknown>;
  btnDropDetail!: Node;
  btnSweep!: Node;
  btnOnline!: Node;
  imgOnlineReward!: Node;
  labOnlineTime!: Label;
  labOnlineGive!: Label;
  aniOnlineLight!: Node;

  curMapDrop: Readonly<ProduceRow> | undefined;
  /**
   * Whole seconds, set by the server's reply and counted on locally.
   */
  private idleSeconds = 0;
  /**
   * Undefined until a reply brings an online time above 0; till then the button stays hidden and
   * its view cannot open.
   */
  private online: OnlineInfo | undefined;
  /**
   * Does nothing until onEnable puts the real request in its place.
   */
  updateInfo = () => {};

  override onEnable(): void {
    const { listenResponse } = ServiceHub.net;
    // A claim is answered by one of two messages, depending on whether the exchange takes part,
    // and both are handled alike.
    listenResponse(ConquestIdleBonusResponse, { thisObj: this, func: this.onClaimed });
    listenResponse(ActLimitExchangeConquestIdleBonusResponse, { thisObj: this, func: this.onClaimed });
    listenResponse(ConquestOnlineRecvResponse, { thisObj: this, func: this.onOnlineClaimed });
    this.updateInfo = live(this, ConquestDataUpdateRequest, this.onInfo, undefined, { wait: false });
  }
  override onDisable(): void {
    ServiceHub.net.rmListener(this);
    SystemEvents.offAllCaller(this);
    // Stops both counters, the chest's and the online reward's. The chest's starts again with the
    // next reply.
    timers.clearAll(this);
  }
  override onStart(): void {
    this.boxDuration.on('click', this, this.getGuajiReward);
    // The claim's animation plays once, and its end brings the chest back to the loop that fits
    // its time.
    this.aniGold.on('stopped', this, this.animateChest);
    this.btnOnline.visible = false;
    this.updateTargetTaskProg();
    btnAddClickWithName(this.btnDropDetail, this, this.showView, UIText.TEXT_GUAJI_BTN_1, [UI_Name_DropInfo]);
    btnAddClickWithName(this.btnSweep, this, this.showView, UIText.TEXT_GUAJI_BTN_2, [UI_Name_Sweep]);
    btnAddClick(this.btnOnline, this, this.showView, [UI_Name_OnlineReward]);
  }

  /**
   * The box's visibility also tells refreshOnline whether the tab is idle, so it has to be set
   * first.
   */
  set uivisible(visible: boolean) {
    this.boxDuration.visible = visible;
    this.refreshOnline();
  }
  showView(name: SideView): void {
    if (name === UI_Name_Sweep) ServiceHub.ui.showView(name, this.curMapDrop);
    else if (name === UI_Name_DropInfo) ServiceHub.ui.showView(name);
    else if (this.online) ServiceHub.ui.showView(name, this.online);
  }
  setRewardListData(yields: readonly number[]): void {
    // The renderer holds on to these yields, so it is set again with each new list. Icon and
    // amount are matched by index, which is why the yields must keep the order of YIELD_ICONS.
    this.listReward.onRender(this, (cell, index) => {
      cell.img_icon.skin = YIELD_ICONS[index]!;
      cell.lab_num.text = `${yields[index]}/分`;
    }).array = [...yields];
  }
  setMapDropListData(drops: readonly ItemValue[]): void {
    showDrops(this.listMapDrop, drops);
  }
  updateTargetTaskProg(): void {
    ConquestMgr.getRookieTargetTaskProgress(this);
  }

  private onInfo({ mapId, time, onlineTime, onlineReceived }: ConquestDataUpdateResponse): void {
    GameData.setMapData(mapId);
    this.idleSeconds = Math.floor(time / 1000);
    this.showChest();
    timers.loop(1000, this, this.countIdle);
    // The received ids are copied because a claim adds to them. A reply with an online time of 0
    // leaves the earlier info in place.
    if (onlineTime > 0) this.online = { time: onlineTime, received: [...onlineReceived] };
    this.refreshOnline();
  }

  // The chest.
  private countIdle(): void {
    // The count stops at the cap. If hangUpTime were 36000 and var4 were 2, that would be 36000 +
    // 7200 = 43200 seconds, and at 21600 the bar would stand at one half.
    if (this.idleSeconds < idleCap()) this.idleSeconds++;
    this.showChest();
  }
  private showChest(): void {
    this.pgbDuration.value = this.idleSeconds / idleCap();
    this.lblDuration.text = time2Str2(this.idleSeconds);
    this.animateChest();
  }
  /**
   * Runs with every tick of the chest, so it must leave a playing claim animation alone, or that
   * would be cut off within a second.
   */
  private animateChest(): void {
    const { aniGold, idleSeconds } = this;
    const shortest = globalParameter('hangUpShortestTime');
    if (idleSeconds === shortest || (aniGold.isPlaying && aniGold.clip === 'Receive')) return;
    aniGold.play(idleSeconds < shortest ? 'ShortTime' : 'LongTime', true, false);
  }

  /**
   * Nothing is claimed here: the server is asked first, and the prompt follows its answer. If the
   * shortest time were 60, 59 seconds would bring just the tip and 60 the question. The activity
   * type goes along when the exchange gives points, otherwise 0.
   */
  getGuajiReward(): void {
    if (this.idleSeconds < globalParameter('hangUpShortestTime')) ServiceHub.ui.floatTips(UIText.TEXT_GUAJI_TIP);
    else ConquestMgr.getGuajiRewardAsk(dropsExchangePoints() ? ActType.TYPE_限时兑换 : 0, this, this.confirmClaim);
  }
  /**
   * The type comes in with the answer and is not worked out again, so the claim matches the
   * question even if the activity's state has changed meanwhile.
   */
  private confirmClaim(_reply: unknown, actType: number): void {
    showPromptBoard(UIText.TEXT_GUAJI_LAB_TIP, 2, this, [() => ConquestMgr.getGuajiReward(actType, this), null]);
  }
  private onClaimed(reply: IdleResult): void {
    // The chest's new time is left to the server and not set to 0 here.
    this.updateInfo();
    this.aniGold.play('Receive', false);
    ServiceHub.ui.showView(UI_Name_Gj_Reward, reply, GuajiRewardType.TYPE_挂机);
  }

  // The online reward.
  private onOnlineClaimed({ id }: ConquestOnlineRecvResponse): void {
    // Noted locally, so the button moves on to the next reward without another request.
    this.online?.received.push(id);
    this.refreshOnline();
  }
  private refreshOnline(): void {
    const { online } = this;
    // The old loop carries its row as an argument, so it has to go before another row is chosen;
    // when none is left, no loop remains.
    timers.clear(this, this.countOnline);
    // While the chest is hidden no countdown runs and the online time stands still here, until a
    // reply sets it anew.
    const row = online && this.boxDuration.visible ? nextOnlineReward(online) : undefined;
    this.btnOnline.visible = row !== undefined;
    if (!row) return;
    // The tap is the button's.
    showItem(this.imgOnlineReward, row.reward, () => {});
    // The call with 0 fills the labels at once, without waiting for the first tick or adding time.
    this.countOnline(online!, row, 0);
    timers.loop(ONLINE_TICK, this, this.countOnline, [online, row, ONLINE_TICK]);
  }
  private countOnline(online: OnlineInfo, row: OnlineRewardRow, passed: number): void {
    // Changes the shared info itself, so a later refreshOnline goes on from the time reached.
    online.time += passed;
    const isReady = isReached(row, online);
    this.labOnlineGive.visible = this.aniOnlineLight.visible = isReady;
    this.labOnlineTime.visible = !isReady;
    if (!isReady) this.labOnlineTime.text = timeLeftText(row, online);
  }
}
