/*
 * Shows the player's missions and drives them through their states: open, running, finished. Each
 * reply with progress passes through onProgress, which stores it, fills the list and starts a
 * timer that redraws the countdowns. Accepting opens a second view for choosing heroes, whose
 * reply is taken here; collecting and hurrying show their rewards. After these actions the
 * progress is asked for again instead of being patched, while a refresh of missions merges its
 * reply into the stored progress.
 */
import type { MissionRow } from '../../../../../content/tables/campaign/missions';
import { ALL_MISSIONS } from '../../../../../protocol/enums/mission';
import {
  ActPrerogativeBuyResponse,
  BanditBonusReceiveRequest,
  type BanditBonusReceiveResponse,
  BanditProgressAcquireRequest,
  type BanditProgressAcquireResponse,
  BanditTaskDeliverResponse,
  BanditTaskSpeedUpRequest,
  BanditUpdateRequest,
  type BanditUpdateResponse,
} from '../../../../../protocol/messages';
import { formatNum } from '../../../../core/cfg/numberText';
import { BanditRefreshQuality } from '../../../../core/enums/popups';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { time2Str2 } from '../../../../core/utils/time';
import type { CellOf } from '../../../../engine/controls/list';
import { cubicIn } from '../../../../engine/time/ease';
import { timers } from '../../../../engine/time/timers';
import { tweens } from '../../../../engine/time/tweens';
import { live } from '../../../../net/live';
import { bareOperation, operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { checkBuyDiamond } from '../../../../ui/helper/shortages';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { showPromptBoard } from '../../../../ui/prompt/showPromptBoard';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { UISkin } from '../../../../ui/tables/UISkin';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { openPrivilegeShop } from '../../../common/shop/privilegeShop';
import { intelBand, intelCap } from '../progress';
import { UI_jiaofei } from './JiaoFeiLayer.page';
import { type Mission, MissionState, missionsOf, rowOf, secondsLeft, stateOf } from './missionRules';

type MissionCell = CellOf<JiaoFeiLayer['lst_items'], Mission>;

const getNewMissions = bareOperation(BanditUpdateRequest);
const getRewards = operation(BanditBonusReceiveRequest);
const getSpeedUp = operation(BanditTaskSpeedUpRequest);

/**
 * Milliseconds, both counted from the start: the stamp lands after 200 and is seen at rest for the
 * other 400.
 */
const STAMP = { falls: 200, stays: 600 };

/** The missions that heroes can be sent on, those under way, and their rewards. */
@gameview('JiaoFeiLayer', { isRootView: true })
export class JiaoFeiLayer extends UI_jiaofei {
  /**
   * Undefined until the first reply; accepting and refreshing do nothing before that.
   */
  private progress: BanditProgressAcquireResponse | undefined;
  /**
   * The same array the list shows, kept for questions about the whole set.
   */
  private missions: readonly Mission[] = [];
  /**
   * Asks for the progress anew. It also serves as a plain callback, for the privilege purchase and
   * for the removal of the choice view.
   */
  private readonly ask: () => void;

  constructor() {
    super();
    openInfo(this, this.btn_help);
    btnAddClick(this.btn_privilege, this, this.openAct);
    btnAddClick(this.btn_free, this, this.confirmRefresh);
    btnAddClick(this.btn_refresh, this, this.confirmRefresh);
    btnAddClick(this.btn_all, this, this.collectAll);
    this.lst_items.onRender(this, this.showMission);
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showIntel);
    DataEvents.on(GameEvent.Event_VIP, this, this.showIntel);
    ServiceHub.net.listenResponse(BanditTaskDeliverResponse, { thisObj: this, func: this.onDelivered });
    // Intel comes from the game data, not from the progress, so it can be shown before any reply.
    this.showIntel();
    // The last function supplies the request's fields, or null while heroes are being chosen, to
    // hold the request back.
    this.ask = live(this, BanditProgressAcquireRequest, this.onProgress, () => (this.isChoosing() ? null : {}));
    // A privilege brings free refreshes.
    ServiceHub.net.listenResponse(ActPrerogativeBuyResponse, { thisObj: this, func: this.ask });
  }

  /** Opens the choice of heroes for the mission of a cell. */
  jiequ(row: MissionRow, mission: Mission, place: number): void {
    if (!this.progress) return;
    const { heros, sending } = this.progress;
    // Heroes already out on a mission are left out by their code. The order of this tuple must
    // match what the choice view's constructor takes apart.
    const args = [heros.filter(({ code }) => !sending.includes(code)), row, mission, place] as const;
    ViewMgr.createUIByName(UIName.UI_Name_JiaofeiSel, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_2nd_UI, args);
  }
  openAct(): void {
    openPrivilegeShop();
  }

  /** A new day deals new missions, but not under the hands of one who is choosing heroes: it waits for the choice. */
  private isChoosing(): boolean {
    const choice = layerIsInStage(UIName.UI_Name_JiaofeiSel);
    // The held request is made up for once the choice view leaves the stage, whether a party was
    // sent or not.
    choice?.once('removed', this, this.ask);
    return choice !== undefined;
  }
  /**
   * Takes both the full progress and the one merged after a refresh. The price on the button
   * follows what would be spent: with tickets left it shows the ticket icon and the first cost,
   * without them the other icon and the second cost. The free button replaces it while free
   * refreshes remain.
   */
  private onProgress(progress: BanditProgressAcquireResponse): void {
    const { refreshfree, refreshtimes, tasks } = progress;
    const { costValueFirst, costValueSecond } = intelBand();
    this.progress = progress;
    this.btn_free.visible = refreshfree > 0;
    this.btn_refresh.visible = refreshfree <= 0;
    this.lab_tickets.text = `${refreshtimes}`;
    this.img_refresh.skin = refreshtimes > 0 ? 'item/dj_jiaofeishuaxinquan.png' : 'tongyong/yuanbaobig.png';
    this.lab_refresh.text = `${(refreshtimes > 0 ? costValueFirst : costValueSecond).count}`;
    this.lst_items.array = this.missions = missionsOf(tasks);
    this.box_empty.visible = tasks.length === 0;
    // Started even when no mission is running; the first tick then ends it.
    timers.loop(1000, this, this.tick);
  }
  /**
   * Redraws before it checks, so the tick on which the last running mission finishes still turns
   * its row into one that can be collected.
   */
  private tick(): void {
    this.lst_items.refresh();
    if (!this.has(MissionState.RUNNING)) timers.clear(this, this.tick);
  }
  /**
   * Works out each state at the moment of the call, so a mission whose time has run out since the
   * last reply is counted by its present state. With the default of 0 the quality does not narrow
   * the search.
   */
  private has(state: number, quality = 0): boolean {
    return this.missions.some((mission) => stateOf(mission) === state && rowOf(mission).quality >= quality);
  }

  private showIntel(): void {
    const { qbNum } = GameData.gameData.game;
    // The bar takes a fraction: 30 of a cap of 120 fills a quarter.
    this.prg_intel.value = qbNum / intelCap();
    this.lab_intel.text = `${formatNum(qbNum)}/${intelCap()}`;
  }
  /**
   * Runs for a cell again with each tick, so it sets every part that depends on the state, on and
   * off alike, and leaves nothing over from an earlier drawing.
   */
  private showMission(cell: MissionCell, place: number): void {
    const mission = cell.dataSource;
    const row = rowOf(mission);
    const state = stateOf(mission);
    const left = secondsLeft(mission);
    cell.img_flag.skin = UISkin.FLAG_SKINS[row.quality] ?? '';
    cell.lab_title.text = row.describe;
    // The rewards of a mission do not change, so comparing the arrays by identity spares filling
    // the inner list anew each second.
    if (cell.list_reward.array !== row.rewardValue) showRewards(cell.list_reward, row.rewardValue);
    cell.box_hurry.visible = state === MissionState.RUNNING;
    cell.box_accept.visible = state !== MissionState.RUNNING;
    cell.box_cost.visible = cell.btn_accept.visible = state === MissionState.OPEN;
    cell.btn_get.visible = state === MissionState.FINISHED;
    cell.lab_cost.text = `${row.costValue.count}`;
    cell.lab_price.text = `${row.costValueUp.count}`;
    // The share of time gone by: with 3600 seconds in all and 900 left, the bar stands at 0.75.
    cell.prg_time.value = (row.time - left) / row.time;
    cell.lab_time.text = time2Str2(left);
    // The arguments are fixed when the click is bound, so binding is repeated here to match the
    // mission the cell now shows.
    btnAddClick(cell.btn_accept, this, this.jiequ, [row, mission, place]);
    btnAddClick(cell.btn_get, this, this.collect, [row.id]);
    btnAddClick(cell.btn_hurry, this, this.speedUp, [row]);
  }

  /**
   * The reply to a party sent from the choice view. The stamp falls on the mission's row before
   * the progress is asked for, since new data would redraw the row under it. If the choice is
   * gone, or its row has no cell at present, there is nothing to stamp and the request goes out at
   * once.
   */
  private onDelivered(): void {
    const choice = layerIsInStage(UIName.UI_Name_JiaofeiSel);
    const stamp = choice && this.lst_items.cell(choice.index)?.img_stamp;
    choice?.close();
    if (!stamp) {
      this.ask();
      return;
    }
    // Starts large and transparent, and is set anew each time because the cell's stamp is used
    // again.
    Object.assign(stamp, { visible: true, scaleX: 2.4, scaleY: 2.4, alpha: 0 });
    tweens.to(stamp, { scaleX: 1, scaleY: 1, alpha: 1 }, STAMP.falls, { ease: cubicIn });
    timers.once(STAMP.stays, this, () => {
      stamp.visible = false;
      this.ask();
    });
  }

  /**
   * Takes the id of one mission, or ALL_MISSIONS for the finished ones together.
   */
  private collect(id: number): void {
    getRewards({ id }, this, this.onRewards);
  }
  private collectAll(): void {
    // With nothing finished a tip is shown and no request is sent.
    if (this.has(MissionState.FINISHED)) this.collect(ALL_MISSIONS);
    else ServiceHub.ui.floatTips(UIText.TEXT_JIAOFEI_TIP);
  }
  /**
   * The price is checked against the player's diamonds first; if the check fails, nothing is sent.
   */
  private speedUp({ id, costValueUp }: MissionRow): void {
    if (checkBuyDiamond(costValueUp.count)) getSpeedUp({ id }, this, this.onRewards);
  }
  /**
   * Serves collecting and hurrying alike, as it needs just the rewards of the reply. These say
   * nothing about the missions, so the list is asked for again.
   */
  private onRewards({ rewards }: Pick<BanditBonusReceiveResponse, 'rewards'>): void {
    showRewardLayer(rewards);
    this.ask();
  }

  private confirmRefresh(): void {
    const { TEXT_JIAOFEI_REFRESH_TIP_1, TEXT_JIAOFEI_REFRESH_TIP_2, TEXT_JIAOFEI_REFRESH_TIP_3 } = UIText;
    const question = TEXT_JIAOFEI_REFRESH_TIP_1 + TEXT_JIAOFEI_REFRESH_TIP_2 + TEXT_JIAOFEI_REFRESH_TIP_3;
    // The question is asked if an open mission has at least the quality BanditRefreshQuality.
    // Running and finished missions do not count, however good they are.
    if (this.has(MissionState.OPEN, BanditRefreshQuality)) showPromptBoard(question, 2, this, [this.refresh]);
    else this.refresh();
  }
  private refresh(): void {
    if (!this.progress) return;
    const { refreshfree, refreshtimes } = this.progress;
    // The order matters: free refreshes and tickets come first, and the diamond check runs when
    // both are at 0, so a player with a ticket is not stopped for lack of diamonds.
    if (refreshfree > 0 || refreshtimes > 0 || checkBuyDiamond(intelBand().costValueSecond.count))
      getNewMissions(this, this.onRefreshed);
  }
  private onRefreshed({ refreshfree, refreshtimes, tasks }: BanditUpdateResponse): void {
    // The reply lacks the heroes and those under way, so it is merged into the stored progress to
    // keep them for the next choice. The progress is sure to exist, because refresh sends nothing
    // without it.
    this.onProgress(Object.assign(this.progress!, { refreshfree, refreshtimes, tasks }));
    ServiceHub.ui.floatTips(UIText.TEXT_JIAOFEI_TIP_1);
  }
}
