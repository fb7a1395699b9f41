/*
 * Shows the tower as a scrolling list of storeys and turns what the player wants of a floor into
 * requests and further views. The answers to three live requests fill the counters, the next
 * reward and the gift button. Floor cells do not call this view but send events on SystemEvents,
 * which end in openDetail, challenge or sweep. One state object, mainInfo, is shared with each row
 * of the list, so a changed counter shows once the list is refreshed. A new fight goes through the
 * formation view and a server answer before its own view opens, and a fight still running comes
 * first.
 */
import type { FloorRow } from '../../../../content/tables/trial/tower';
import { ActType } from '../../../../protocol/enums/activity';
import { FightType } from '../../../../protocol/enums/fight';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { RankType } from '../../../../protocol/enums/social';
import { FormatType } from '../../../../protocol/kinds';
import {
  TowerChanllengeBattleClearResponse,
  TowerChanllengePurchaseRequest,
  type TowerChanllengePurchaseResponse,
  TowerChanllengeRequest,
  TowerChanllengeResponse,
  type TowerLeader,
  TowerPassUIRequest,
  type TowerPassUIResponse,
  TowerSweepRequest,
  type TowerSweepResponse,
  TowerTaskRequest,
  type TowerTaskResponse,
  TowerUIRequest,
  type TowerUIResponse,
} from '../../../../protocol/messages';
import { progressText } from '../../../core/cfg/numberText';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { getIsActOpen } from '../../../core/general/activities';
import { checkFunctionIsOpen } from '../../../core/general/functions';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import { live } from '../../../net/live';
import { operation } from '../../../net/operation';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { offerTry } from '../../../ui/prompt/offerTry';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { UISkin } from '../../../ui/tables/UISkin';
import { gameview } from '../../../ui/view/gameview';
import { storeysOfTower, type TowerState, XltFloorEvent } from './components/floors';
import { XltFloorCtrl } from './components/XltFloorCtrl';
import { TowerMgr } from './TowerMgr';
import { DetailMode } from './XiuLianTaDetailLayer';
import { UI_xiulianta } from './XiuLianTaLayer.page';

/** Below the first floor: the storey with the name, and the gate. */
const BASE = 2;
/** With so many above the facing floor, the one to sweep is still in sight below it. */
const FLOORS_ABOVE = 2;
const SCROLL_MS = 100;

/**
 * Worked out anew at each call, so a click sees the activity as it stands then.
 */
const isOrderOpen = () => getIsActOpen(ActType.TYPE_爬塔战令) === 1;

/** The demon tower from its gate to its roof, with the guardian of the next floor. */
@gameview('XiuLianTaLayer', { isRootView: true, isFullScreen: true, modalClose: false })
export class XiuLianTaLayer extends UI_xiulianta {
  /**
   * Index 0 is the roof and the last index the gate. The rows are copies made by storeysOfTower,
   * so onState can write progress into them without touching the config table, and the list shows
   * this very array.
   */
  private readonly storeys = storeysOfTower();
  /**
   * What sendCmd asks again: state and task. The question about gifts is left out of it.
   */
  private readonly questions: readonly (() => void)[];
  /**
   * Undefined until the first state arrives. Until then sweep and offerSweep count with zeros and
   * onBought does nothing.
   */
  private mainInfo: TowerState | undefined;
  /**
   * The floor to fight next, or the top floor itself once that is passed. It is 1 until the server
   * has answered.
   */
  private facingLvl = 1;

  constructor() {
    super();
    const { ui } = ServiceHub;
    btnAddClick(this.btnLookRank, this, () => ui.showView(UIName.UI_Name_Rank, [RankType.TYPE_XIULIANTA]));
    btnAddClick(this.btn_gift, this, () =>
      SystemEvents.event(GameEvent.OPEN_FUNC, { name: UIName.UI_Name_XiuLianTaZhuliGift }),
    );
    btnAddClick(this.btn_task, this, this.openRewards);
    btnAddClick(this.btn_addtimes, this, this.offerSweep);
    btnAddClick(this.btn_order, this, this.openOrder);
    this.btn_order.gray = !isOrderOpen();
    this.list_top.onRender(this, this.showLeader);
    this.list_floor.scrollBar.hide = true;
    this.list_floor.onRender(this, (cell) => cell.script(XltFloorCtrl)!.setData(cell.dataSource, cell.index)).array =
      this.storeys;
    // Before any answer the list stands at floor 1, near its lower end; onState moves it from
    // there.
    this.list_floor.scrollTo(this.placeOf(this.facingLvl));
    this.addListeners();
    this.questions = [live(this, TowerUIRequest, this.onState), live(this, TowerTaskRequest, this.onTask)];
    live(this, TowerPassUIRequest, this.onGifts);
  }

  sendCmd(): void {
    for (const ask of this.questions) ask();
  }

  /** As the button of that floor does; false when the tower has none. */
  challengeLevel(level: number): boolean {
    // A level outside the list gives undefined, while 0, -1 and the one above the top land on
    // storeys with a floorType. Each of these is refused.
    const row = this.storeys[this.placeOf(level)];
    if (!row || row.floorType) return false;
    this.challenge({ fdata: row });
    return true;
  }

  /**
   * The list runs downwards, so a higher level has a lower index. With 100 floors there are 103
   * storeys: floor 100 is at 1, floor 1 at 100, and level 0 gives 101, the storey just below the
   * first floor. This needs table rows in rising order with levels from 1 and no gap.
   */
  private placeOf(level: number): number {
    return this.storeys.length - BASE - level;
  }

  private addListeners(): void {
    const { net } = ServiceHub;
    net.listenResponse(TowerChanllengeResponse, { thisObj: this, func: this.onChallenged });
    // Who settles a battle tells of a refusal, or tries again.
    net.listenResponse(TowerChanllengeBattleClearResponse, {
      thisObj: this,
      // A settled battle can change both progress and task, so both are asked for again; onState
      // then moves the list if a floor was passed.
      func: () => this.sendCmd(),
      onError: () => {},
    });
    DataEvents.on(GameEvent.SHOW_LEVEL_UP, this, this.showRankButton);
    SystemEvents.on(XltFloorEvent.CHECK_FLOOR_DETAIL, this, this.openDetail);
    SystemEvents.on(XltFloorEvent.CHALLENGE, this, this.challenge);
    SystemEvents.on(XltFloorEvent.SWEEP, this, this.sweep);
  }

  /**
   * Takes over a whole new state. The rows must have it before the list is refreshed, as the cells
   * draw from their rows alone.
   */
  private onState(state: TowerUIResponse): void {
    const passLvl = state.floor;
    // Must be read before mainInfo is replaced. The first answer counts as a climb too, having
    // nothing to be compared with, and so brings the list to the player's place. Later answers
    // with the same floor leave the scroll position alone.
    const hasClimbed = passLvl !== this.mainInfo?.floor;
    // Past the last floor there is nothing to face. With 100 floors, 42 passed gives a facing
    // floor of 43, but 100 passed keeps it at 100.
    const isCleared = passLvl >= TowerMgr.getTable('TOWER').rows.length;
    this.mainInfo = state;
    this.facingLvl = isCleared ? passLvl : passLvl + 1;
    // Written into the existing rows, since the list holds the same objects. All of them point to
    // one state, which onBought relies on.
    for (const row of this.storeys) Object.assign(row, { mainInfo: state, passLvl, facingLvl: this.facingLvl });
    this.list_floor.refresh();
    // A newcomer sees the gate.
    const above = passLvl > 0 ? FLOORS_ABOVE : 0;
    // With 100 floors and 42 passed, floor 43 is at index 58 and the list goes to 56, which is
    // floor 45.
    if (hasClimbed) this.list_floor.scrollTo(this.placeOf(this.facingLvl) - above, SCROLL_MS);
    this.list_top.array = state.top;
    this.showRankButton();
    this.showCounters(state);
    layerIsInStage(UIName.UI_Name_XiuLianTaDetail)?.showState(state);
    // Opening the tower is thus enough to return to a running fight. The check keeps an answer
    // that arrives during the fight from opening its view again.
    if (!layerIsInStage(UIName.UI_Name_XiuLianTaFight)) this.resumeFight();
  }
  private onTask({ currentLv, nextReceivedLv, allReceived }: TowerTaskResponse): void {
    // The next reward is looked up by its floor in the condition column. Once all are received
    // there is none, so the list is emptied and the button goes with it.
    const next = allReceived ? undefined : TowerMgr.getCfg(nextReceivedLv, 'TOWER_LVREWARD', 'condition');
    this.lab_task.text = progressText(currentLv, nextReceivedLv);
    showRewards(this.list_task, next?.itemValue ?? []);
    this.img_task.visible = this.btn_task.visible = !allReceived;
  }
  private onGifts({ rewards }: TowerPassUIResponse): void {
    // The button stays as long as one gift of the table is missing from those bought, even if its
    // floor is not reached yet.
    this.btn_gift.visible = TowerMgr.getTable('TOWER_ZHULI_GIFT').rows.some(({ id }) => !rewards.includes(id));
  }

  private showLeader({ img_rank, lab_leader, dataSource }: CellOf<XiuLianTaLayer['list_top'], TowerLeader>): void {
    img_rank.skin = UISkin.GANG_RANK_SKIN[dataSource.rank] ?? '';
    lab_leader.text = `${dataSource.name} ${dataSource.floor}${UIText.TEXT_XIULIANTA_LAB_2}`;
  }
  private showRankButton(): void {
    this.btnLookRank.visible = checkFunctionIsOpen(FuncModule.TYPE_镇妖塔排行榜);
  }
  private showCounters({ times, buytimes }: TowerState): void {
    this.lab_times.text = `${times}`;
    this.lab_buytimes.text = `${buytimes}`;
  }

  /**
   * Tells whether a fight was running, so that challenge can stop there. The view gets true as its
   * third argument here and false for a fight that has just begun.
   */
  private resumeFight(): boolean {
    const running = ServiceHub.fight.getFightInfo(FightType.TYPE_修炼塔);
    if (running) ServiceHub.ui.showView(UIName.UI_Name_XiuLianTaFight, running, true, this.mainInfo);
    return running !== undefined;
  }
  /**
   * Comes from a floor's button or from challengeLevel. A running fight is shown instead of a new
   * formation, whichever floor was asked for.
   */
  private challenge({ fdata }: { fdata?: FloorRow }): void {
    if (this.resumeFight() || !fdata) return;
    ServiceHub.ui.showView(UIName.UI_Name_BuZhen, {
      type: FormatType.TAIL_TOWER,
      saveBtnLabel: UIText.TEXT_BUZHEN_INFO8,
      // Nothing is sent until the formation is saved; the answer then reaches onChallenged through
      // the listener on the net.
      onSaved: () => ServiceHub.net.sendMsg({ req: TowerChanllengeRequest, floor: fdata.id }),
    });
  }
  private onChallenged({ battle }: TowerChanllengeResponse): void {
    ServiceHub.ui.showView(UIName.UI_Name_XiuLianTaFight, battle!, false, this.mainInfo);
  }

  /**
   * One free sweep or one purchase left is enough to send the request; with neither there is only
   * a tip. The view that sent the event is closed if it came along, while the floor cells send
   * none.
   */
  private sweep({ fdata, layer }: { fdata: FloorRow; layer?: { close(): void } }): void {
    const { times = 0, buytimes = 0 } = this.mainInfo ?? {};
    if (times > 0 || buytimes > 0) {
      operation(TowerSweepRequest)({ floor: fdata.id }, this, this.onSwept);
      layer?.close();
    } else ServiceHub.ui.floatTips(UIText.TEXT_XIULIANTA_DETAIL_TIP3);
  }
  private onSwept({ rewards }: TowerSweepResponse): void {
    showRewardLayer(rewards);
    this.sendCmd();
  }
  private offerSweep(): void {
    const { buytimes = 0, buycost = 0 } = this.mainInfo ?? {};
    // Buys one sweep at a time, at the price held in mainInfo.
    const buy = () => operation(TowerChanllengePurchaseRequest)({ times: 1 }, this, this.onBought);
    offerTry(this, { buytimes, price: buycost }, buy);
  }
  private onBought({ times, buytimes, buycost }: TowerChanllengePurchaseResponse): void {
    if (!this.mainInfo) return;
    // Changes the shared state in place instead of replacing it: the rows still point to that
    // object, so the refresh below finds the new numbers in them.
    this.showCounters(Object.assign(this.mainInfo, { times, buytimes, buycost }));
    // Or the floor would go on asking a price for a sweep that is paid.
    this.list_floor.refresh();
  }

  /**
   * The index is that of the cell in the list, which is also the index in storeys. Only the
   * highest passed floor arrives with canSweep; other floors open as a challenge.
   */
  private openDetail({ idx, canSweep }: { idx: number; canSweep: boolean }): void {
    const row = this.storeys[idx];
    if (!row || row.floorType) return;
    const mode = canSweep ? DetailMode.SWEEP : DetailMode.CHALLENGE;
    ServiceHub.ui.showView(UIName.UI_Name_XiuLianTaDetail, [row, this.mainInfo, mode]);
  }
  /**
   * Hands over the facing floor, from which the reward view takes one to get the floors passed
   * until its own answer arrives.
   */
  private openRewards(): void {
    ServiceHub.ui.showView({
      name: UIName.UI_Name_XiuLianTaReward,
      args: [this.facingLvl],
      showType: UI_SHOW_TYPE.TYPE_SHOW,
      zorder: UI_ZORDER.ZORDER_2nd_UI,
    });
  }
  private openOrder(): void {
    if (isOrderOpen()) ServiceHub.ui.showView(UIName.UI_Name_Act_WarOrder, [ActType.TYPE_爬塔战令]);
    else ServiceHub.ui.floatTips(UIText.TEXT_NO_OPEN);
  }
}
