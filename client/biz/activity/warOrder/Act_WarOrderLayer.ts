/*
 * Shows the open war orders as tabs of one page, with the standing, reward summaries and level
 * track of the selected one. `initView` sets the tabs, and panel replies arrive in `heardDaily` or
 * `heardClimb`, which store them by kind and pass them to `heardPanel` for drawing. Row states are
 * worked out from the stored record together with `dailyLevel` and `climbLevel`, so
 * `showStandings` must run before any state is read. The welfare page works on the same record and
 * is handed each new one while it is on stage.
 */
import type { WarOrderKind, WarOrderRow } from '../../../../content/tables/activity/goals/warOrders';
import { WarOrderRewardType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import {
  WarOrderClimbPanelRequest,
  type WarOrderClimbPanelResponse,
  WarOrderDailyPanelRequest,
  type WarOrderDailyPanelResponse,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { progressText } from '../../../core/cfg/numberText';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { getActState } from '../../../core/general/activities';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { getIsRed } from '../../../core/general/redPoints';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { time2Str3 } from '../../../core/utils/time';
import type { CellOf } from '../../../engine/controls/list';
import { live } from '../../../net/live';
import { showItem } from '../../../ui/parts/goods/showRewards';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { bannerSkin } from '../parts/scene';
import { showTimeLeft } from '../parts/showTimeLeft';
import { type HostTab, TabbedPages } from '../parts/TabbedPages';
import {
  advancedTotals,
  CLIMB,
  DAILY,
  dailyStanding,
  hasOpenWelfare,
  type Level,
  levelState,
  levelsOf,
  type OrderPanel,
  WarOrderWelfareState,
} from './orderRules';
import { offerOrder, showPaid, showRowButton } from './showOrderRow';
import { WarOrderMgr } from './WarOrderMgr';
import { UI_rongyuzhanling } from './warOrder.page';

/**
 * `name` completes the element names `list_`, `go_`, `fuli_` and `box_`, so it must match the
 * kinds built in the page. `earnedIn` is the view that `goEarn` opens.
 */
const KINDS = {
  [DAILY]: { name: 'richang', badge: RedPointId.活动_日常战令, earnedIn: UIName.UI_Name_Task },
  [CLIMB]: { name: 'pata', badge: RedPointId.活动_爬塔战令, earnedIn: UIName.UI_Name_XiuLianTa },
} as const;

/**
 * A kind without a control entry, or without an icon in it, gets an empty string.
 */
const iconOf = (kind: WarOrderKind) => CfgUtil.getJsonDataById(Res.Json.JSON_ActControl, 'type', kind)?.icon ?? '';

/** The two war orders, each a track of levels with a free and a paid column. */
@gameview('Act_WarOrderLayer', { keepAfterClose: true, isFullScreen: true })
export class Act_WarOrderLayer extends UI_rongyuzhanling {
  /**
   * Undefined until the first reply for the kind. Each kind keeps its own record, so a change of
   * tab does not overwrite the other one.
   */
  dailyInfo: (WarOrderDailyPanelResponse & OrderPanel) | undefined;
  climbInfo: (WarOrderClimbPanelResponse & OrderPanel) | undefined;
  dailyLevel = 0;
  climbLevel = 0;
  /** The list of a kind that has just been opened has yet to show where a reward waits. */
  private seeksReward = false;
  /**
   * Set by `begin` on the first opening; calling it earlier would fail.
   */
  private ask!: () => void;
  private readonly kinds = new TabbedPages<WarOrderRow & HostTab>(this, {
    // The tabs bring no page of their own, as both kinds are drawn by this layer.
    pageOf: () => undefined,
    isRed: ({ id }) => getIsRed(KINDS[id].badge),
    tapped: (index) => this.choose(index),
  });

  constructor() {
    super();
    for (const kind of [DAILY, CLIMB]) {
      const { name } = KINDS[kind];
      // The lists start empty because `showLevel` needs a panel record, and there is none before
      // the first reply.
      this[`list_${name}`].onRender(this, this.showLevel).array = [];
      btnAddClick(this[`go_${name}`], this, this.goEarn, [kind]);
      btnAddClick(this[`fuli_${name}`], this, this.openWelfare, [kind]);
    }
    // The selection is read at the tap, so the button follows the current tab.
    btnAddClick(this.btn_buy, this, () => this.selected && offerOrder(this.selected.id));
  }

  get typeData(): readonly WarOrderRow[] {
    return this.kinds.tabs;
  }
  get selectIndex(): number {
    return this.kinds.index;
  }
  private get selected(): WarOrderRow | undefined {
    return this.typeData[this.selectIndex];
  }

  /**
   * Accepts a kind, an array holding one, or nothing: `5` and `[5]` both give 5. With no kind, or
   * with 0, the page stays on the kind selected before, which has to be read before `setTabs`
   * replaces the tabs.
   */
  initView(args?: number | readonly [kind?: number]): void {
    // A kind may have opened since the last time.
    const wanted = [args].flat()[0] || this.selected?.id;
    const open = WarOrderMgr.getTable('BUY_ORDER_REWARD').rows.filter(({ id }) => getActState(id));
    // A wanted kind that is not open gives -1, which is raised to 0 below and so selects the first
    // tab.
    const index = open.findIndex(({ id }) => id === wanted);
    this.kinds.setTabs(
      open.map((row) => ({ ...row, icon: iconOf(row.id) })),
      Math.max(index, 0),
    );
    this.seeksReward = true;
    // The way to an order may start on its own page.
    if (this.isOpend) this.ask();
    else this.begin();
  }

  /**
   * Runs in place of `ask` while the layer is not yet open, and prepares the function that later
   * openings and tab changes call.
   */
  private begin(): void {
    DataEvents.on(GameEvent.Event_RED_TIP, this, () => this.kinds.redraw());
    // The inner function is evaluated anew for each request, so it follows the current tab: `{}`
    // for the selected kind, null for the other.
    const ifChosen = (kind: WarOrderKind) => () => (this.selected?.id === kind ? {} : null);
    const asks = [
      live(this, WarOrderDailyPanelRequest, this.heardDaily, ifChosen(DAILY)),
      live(this, WarOrderClimbPanelRequest, this.heardClimb, ifChosen(CLIMB)),
    ];
    this.ask = () => {
      for (const ask of asks) ask();
    };
  }

  private choose(index: number): void {
    // Without this check, a tap on the current tab would ask again and scroll the list away from
    // where the player left it.
    if (index === this.selectIndex) return;
    // The selection has to change before `ask`, because `ifChosen` reads it.
    this.kinds.select(index);
    this.seeksReward = true;
    this.ask();
  }

  private heardDaily(reply: WarOrderDailyPanelResponse): void {
    // Writes the kind onto the reply itself, as the rules in `orderRules` find levels and welfare
    // rows by the record's `id`.
    this.dailyInfo = Object.assign(reply, { id: DAILY });
    this.heardPanel(this.dailyInfo);
  }
  private heardClimb(reply: WarOrderClimbPanelResponse): void {
    this.climbInfo = Object.assign(reply, { id: CLIMB });
    this.heardPanel(this.climbInfo);
  }
  private heardPanel(info: OrderPanel): void {
    // A reply that comes after the player has changed tabs is stored but not drawn.
    if (info.id !== this.selected?.id) return;
    // This fills the list in which `showWaiting` then searches.
    this.showOrder();
    if (this.seeksReward) this.showWaiting(info);
    layerIsInStage(UIName.UI_Name_Act_WarOrderWelfare)?.initView(info);
  }

  /**
   * Scrolls once per opening or tab change; later replies, such as after a claim, leave the list
   * in place. Only AVAILABLE rows count, not those in GET_IT_AGAIN, and if there is none the list
   * does not move.
   */
  private showWaiting(info: OrderPanel): void {
    this.seeksReward = false;
    const list = this[`list_${KINDS[info.id].name}`];
    const place = list.array!.findIndex(({ id }) => this.stateOf(info, id) === WarOrderWelfareState.AVAILABLE);
    if (place >= 0) list.scrollTo(place);
  }

  private infoOf(kind: WarOrderKind): OrderPanel | undefined {
    return kind === DAILY ? this.dailyInfo : this.climbInfo;
  }

  private showOrder(): void {
    const { selected } = this;
    const info = selected && this.infoOf(selected.id);
    if (!info) return;
    const { name } = KINDS[info.id];
    this.showStandings();
    this.showSummaries(selected, !info.cost);
    // A level leaves the track once both its free and its paid reward are claimed. One with only
    // the free reward claimed stays, even when the order is not bought. When no level is left,
    // `img_get` takes the place of the track.
    const left = levelsOf(info.id).filter(({ id }) => this.stateOf(info, id) !== WarOrderWelfareState.RECEIVED);
    this[`list_${name}`].array = left;
    this[`fuli_${name}`].find('img_red')!.visible = hasOpenWelfare(info);
    this.img_banner.skin = bannerSkin(`zhanling_${name}`);
    this.img_get.visible = left.length === 0;
    this.btn_buy.visible = !info.cost;
    this.box_richang.visible = info.id === DAILY;
    this.box_pata.visible = info.id === CLIMB;
    this.kinds.redraw();
  }

  private showStandings(): void {
    this.climbLevel = this.climbInfo?.towerLv ?? 0;
    this.lab_floor.text = `${this.climbLevel}`;
    // The climb standing is already set by now; the daily one waits for its own reply.
    if (!this.dailyInfo) return;
    const { score, endTime } = this.dailyInfo;
    // If the table had points 10, 30 and 60, a score of 40 would give level 2 and goal 60, filling
    // the bar to two thirds. A score of 75 would give level 3 with the goal still 60, hence the
    // cap at 1.
    const { level, goal } = dailyStanding(score);
    this.dailyLevel = level;
    this.lab_lv.text = `${level}`;
    this.lab_progress.text = progressText(score, goal);
    this.prg_task.value = Math.min(score / goal, 1);
    showTimeLeft(this.lab_time, endTime, { text: time2Str3 });
  }

  /**
   * Sets the two boxes side by side, each as wide as its goods need. With cells 58 wide, three
   * goods make a list of 184 and a box of 244, and two goods make 126 and 186. Together that is
   * 430, so in a panel of 548 the second box grows by 118 to fill the rest.
   */
  private showSummaries({ id, rewardValue }: WarOrderRow, isLocked: boolean): void {
    let x = 0;
    for (const [box, list, goods] of [
      [this.box_unlock, this.list_unlock, rewardValue],
      [this.box_cost, this.list_cost, advancedTotals(id)],
    ] as const) {
      showPaid(list, goods, isLocked);
      list.width = goods.length * list.cellWidth + 10;
      Object.assign(box, { x, width: list.width + 60, visible: true });
      x += box.width;
    }
    this.box_cost.width += Math.max(0, this.panel_reward.width - x);
    // Comes last, when both boxes have their final widths.
    this.panel_reward.refresh();
  }

  private reachedIn(kind: WarOrderKind): number {
    return kind === DAILY ? this.dailyLevel : this.climbLevel;
  }
  /**
   * For a reached level, claiming the free reward without the order gives GET_IT_AGAIN; buying the
   * order turns that into AVAILABLE until the paid reward is claimed too.
   */
  private stateOf(info: OrderPanel, id: number) {
    return levelState(info, id, this.reachedIn(info.id));
  }

  private showLevel(row: CellOf<Act_WarOrderLayer['list_richang'], Level>): void {
    const { kind, id, FreeRewardValue, PayRewardValue } = row.dataSource;
    // Present here, because `showOrder` fills a list only when the kind has a record.
    const info = this.infoOf(kind)!;
    const isReached = this.reachedIn(kind) >= id;
    row.lab_step.text = `${id}`;
    row.img_medal.skin = isReached ? 'zhanling/medal.png' : 'zhanling/medal_far.png';
    row.img_rail.visible = isReached;
    // Marks the free reward alone; the paid one may still be waiting.
    row.img_taken.visible = info.rewardIds.includes(id);
    row.img_heidi.visible = !info.cost;
    // Only the first free reward is shown, so a level needs at least one.
    showItem(row.img_reward, FreeRewardValue[0]!);
    showPaid(row.lst_reward, PayRewardValue, !info.cost);
    showRowButton(this, row, this.stateOf(info, id), kind, WarOrderRewardType.LEVEL, id);
  }

  private goEarn(kind: WarOrderKind): void {
    ViewMgr.createUIByName(KINDS[kind].earnedIn, UI_SHOW_TYPE.TYPE_POPUP_TRUE, UI_ZORDER.ZORDER_1st_UI);
  }

  private openWelfare(kind: WarOrderKind): void {
    const info = this.infoOf(kind);
    // Does nothing before the first reply, as the welfare page cannot draw without a record.
    if (info) ServiceHub.ui.showView(UIName.UI_Name_Act_WarOrderWelfare, [info]);
  }
}
