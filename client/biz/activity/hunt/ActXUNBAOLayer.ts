/*
 * Runs two turntables on one page. The server's records are kept in `info`, and FlushData draws
 * the one that belongs to the chosen tab. A draw, a refresh or a box claim sends its request and
 * puts the reply into `info`; the first two then play an animation. While one plays, isBusy turns
 * away draws, refreshes and changes of tab, and a record that arrives meanwhile is stored but not
 * drawn, so that the result is not given away early.
 */
import type { HuntRow, LuckBoxRow } from '../../../../content/tables/activity/hunt';
import { RewardType } from '../../../../protocol/enums/reward';
import { ShopType } from '../../../../protocol/enums/shop';
import {
  ActTurnTableDrawBoxRequest,
  type ActTurnTableDrawBoxResponse,
  ActTurnTableHandleRequest,
  type ActTurnTableHandleResponse,
  ActTurnTableInfoRequest,
  type ActTurnTableInfoResponse,
  ActTurnTableRefreshRequest,
  type ActTurnTableRefreshResponse,
  type TurnTableRecord,
  type TurnTableWin,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { getTimeNow } from '../../../core/general/clock';
import { held, iconOf, nameOf } from '../../../core/general/holdings';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { flushGameTab, gameTabDot, SetGameTab } from '../../../core/general/widgets/tabs';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { GameData } from '../../../core/state/GameData';
import { escapeMarkup } from '../../../core/text/markup';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { timers } from '../../../engine/time/timers';
import { live } from '../../../net/live';
import { operation } from '../../../net/operation';
import { openInfo } from '../../../ui/helper/infoButtons';
import { showItem } from '../../../ui/parts/goods/showRewards';
import { partOf } from '../../../ui/parts/progress/barPlaces';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { gameview } from '../../../ui/view/gameview';
import { openShopOf } from '../../common/shop/openShopOf';
import { Spin, showDraw } from '../parts/Spin';
import { showTimeLeft } from '../parts/showTimeLeft';
import { SLOTS } from '../parts/turntable';
import { UI_xunbao } from './ActXUNBAOLayer.page';
import { boxProgress } from './luckPlaces';

/** A record counts down from its arrival, so the time of the free refresh is noted then; 0 when it has come. */
type Hunt = TurnTableRecord & { freeAt: number };

/**
 * In the order of the tabs; a table's type is its index plus 1. `luck` names the field of the game
 * data that holds the table's luck.
 */
const TABS = [
  { ticket: 1033, luck: 'ptxbNum' },
  { ticket: 1034, luck: 'gjxbNum' },
] as const;
/** Milliseconds from one uncovered slot to the next. */
const REVEAL = 100;

/**
 * A fixed time stays right however late it is drawn: 300 left at clock 1000 is noted as 1300, and
 * a redraw at 1100 shows 200. A 0 passes through `&&` unchanged and is not turned into the present
 * time.
 */
const arrived = (record: TurnTableRecord): Hunt => ({
  ...record,
  freeAt: record.lastfreerefresh && getTimeNow() + record.lastfreerefresh,
});
const ticketsOf = (tab: number) => held({ type: RewardType.TYPE_ITEM, id: TABS[tab]!.ticket });

/**
 * The line ends up in innerHTML, so a player's name must be escaped or its markup would take
 * effect.
 */
function logLine({ name, item }: TurnTableWin): string {
  return format(UIText.TEXT_ACT_XUNBAO_INFO11, escapeMarkup(name), nameOf(item!));
}

/** Two turntables on two tabs, each with its luck bar and its log. */
@gameview('ActXUNBAOLayer', { isRootView: true, isFullScreen: true })
export class ActXUNBAOLayer extends UI_xunbao {
  /**
   * Null until the first reply. Updates put a new array here instead of changing the old one.
   */
  info: Hunt[] | null = null;
  selectIndex = 0;
  /** From a refresh's reply until its last slot is uncovered. */
  beginFlush = false;
  readonly spin: Spin = new Spin(this, this.box_wheel);
  /**
   * Asks for the records again; the countdown calls it when it runs out.
   */
  private readonly ask: () => void;

  constructor() {
    super();
    openInfo(this, this.btn_info);
    btnAddClick(this.btn_num1, this, this.ButtonNum1);
    btnAddClick(this.btn_num15, this, this.ButtonNum15);
    btnAddClick(this.btn_free, this, this.ButtonFree);
    btnAddClick(this.btn_shop, this, () => openShopOf(ShopType.CREDIT_ROB));
    SetGameTab(this.img_type, 'lab_type', 'img_type', UIText.TEXT_ACT_XUNBAO_INFO1, this, this.SelectTab);
    this.ui_flush.ani1.on('complete', this, () => this.ShowFlush(0));
    this.pal_log.vScrollBar.hide = true;
    showTimeLeft(this.lab_time, 0);
    // There is no record yet, so this sets the backdrop and prices while FlushData returns early.
    // That is why the tickets are shown separately below.
    this.SelectTab(0);
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showTickets);
    this.showTickets();
    this.ask = live(this, ActTurnTableInfoRequest, this.onInfo);
  }

  /**
   * A prize that was drawn but is still spinning is shown now, as the player already has it.
   */
  override onClosed(): void {
    this.ui_flush.ani1.stop();
    this.spin.showPending();
  }

  get batch(): number {
    return this.row?.frequency2 ?? 0;
  }
  private get type(): number {
    return this.selectIndex + 1;
  }
  private get row(): HuntRow | undefined {
    return CfgUtil.getJsonDataById(Res.Json.JSON_ActTurnTableData, 'type', this.type) ?? undefined;
  }
  /**
   * Covers both animations, from the reply until the last slot is settled.
   */
  private get isBusy(): boolean {
    return this.spin.beginTurn || this.beginFlush;
  }

  SelectTab(index: number): void {
    // While busy the tabs are set back to the present one, so that the mark does not move to a
    // table that is not shown.
    flushGameTab(this.img_type, 'lab_type', 'img_type', this.isBusy ? this.selectIndex : index);
    if (this.isBusy) return;
    this.selectIndex = index;
    this.img_low.visible = index === 0;
    this.img_high.visible = index === 1;
    this.spin.ShowSelect(0);
    const { row } = this;
    if (row) {
      showDraw(this.btn_num1, row.frequency1, row.oneCostValue);
      showDraw(this.btn_num15, row.frequency2, row.tenCostValue);
      this.img_itemicon.skin = iconOf(row.tenCostValue);
    }
    this.FlushData();
  }

  ButtonNum1(): void {
    if (this.row) this.draw(1, this.row.VIPcondition1);
  }
  ButtonNum15(): void {
    if (this.row) this.draw(this.row.frequency2, this.row.VIPcondition2);
  }
  /**
   * The request is the same whether the refresh is free or paid; the server decides which it is.
   */
  ButtonFree(): void {
    if (!this.isBusy) operation(ActTurnTableRefreshRequest)({ type: this.type }, this, this.onRefreshed);
  }

  FlushData(): void {
    const hunt = this.info?.find(({ type }) => type === this.type);
    if (!hunt) return;
    for (const { sequence, cur, hadget } of hunt.randominfo) {
      // Slots are found by their sequence, which counts from 1, and not by their position in the
      // record.
      const slot = this.box_wheel.find(`img_reward${sequence}`)!;
      // A copy is handed over, so the record in `info` stays as it came.
      showItem(slot, { ...cur! });
      slot.gray = hadget;
    }
    this.showRefresh(hunt);
    this.showLuck(hunt);
    this.html_content.innerHTML = hunt.awardsinfo.map(logLine).join('<Br/>');
    // The height follows the new text before the scroll area is refreshed, so that it measures the
    // whole log.
    this.html_content.height = this.html_content.contextHeight;
    this.pal_log.refresh();
    this.showTickets();
  }

  private showTickets(): void {
    this.lab_itemnum.text = `${ticketsOf(this.selectIndex)}`;
    for (const tab of TABS.keys()) gameTabDot(this.img_type, tab).visible = ticketsOf(tab) > 0;
  }

  private draw(num: number, vip: number): void {
    if (this.isBusy) return;
    // The VIP level is checked here first, which gives the player a tip instead of a refused
    // request.
    if (GameData.gameData.player.vipLvl < vip) ServiceHub.ui.floatTips(format(UIText.TEXT_ACT_XUNBAO_TIP1, vip));
    else operation(ActTurnTableHandleRequest)({ type: this.type, num }, this, this.onDrawn);
  }
  private replace(record: TurnTableRecord): void {
    // Stays null if no records have come; otherwise just the record of this type is exchanged,
    // with its countdown noted anew.
    this.info &&= this.info.map((hunt) => (hunt.type === record.type ? arrived(record) : hunt));
  }

  private onInfo({ turntableinfo }: ActTurnTableInfoResponse): void {
    this.info = turntableinfo.map(arrived);
    // What is being drawn shows at its end.
    if (!this.isBusy) this.FlushData();
  }
  /**
   * The new record is stored without being drawn, since the slots and the luck would reveal the
   * outcome. After several draws the light still runs once, to the first slot drawn.
   */
  private onDrawn({ turntableinfo, display, rollpoint }: ActTurnTableHandleResponse): void {
    this.replace(turntableinfo!);
    this.spin.play(display, rollpoint[0]);
  }
  private onRefreshed({ tti }: ActTurnTableRefreshResponse): void {
    this.replace(tti!);
    // The new prizes are put in place before the covers go on, so uncovering a slot later needs no
    // further drawing.
    this.FlushData();
    this.beginFlush = true;
    this.spin.darken();
    for (let slot = 0; slot < SLOTS; slot++) this.cover(slot, true);
    this.ui_flush.visible = true;
    this.ui_flush.ani1.play();
  }
  private onBoxClaimed({ type, getboxid, display }: ActTurnTableDrawBoxResponse): void {
    // The reply brings just the boxes taken, so the rest of the record, its countdown included, is
    // carried over.
    this.info &&= this.info.map((hunt) => (hunt.type === type ? { ...hunt, getboxid } : hunt));
    this.FlushData();
    showRewardLayer(display);
  }

  /**
   * Counts slots from 0 while the names count from 1.
   */
  private cover(slot: number, isCovered: boolean): void {
    this.box_wheel.find(`img_reward${slot + 1}`)!.visible = !isCovered;
    this.box_wheel.find(`img_reward_none${slot + 1}`)!.visible = isCovered;
  }
  /**
   * Uncovers one slot and calls itself for the next after REVEAL. The call with slot equal to
   * SLOTS ends the refresh: the flag falls, and FlushData shows whatever arrived meanwhile.
   */
  private ShowFlush(slot: number): void {
    if (slot < SLOTS) {
      this.cover(slot, false);
      timers.once(REVEAL, this, () => this.ShowFlush(slot + 1));
    } else {
      this.beginFlush = false;
      this.FlushData();
      this.spin.resume();
    }
  }

  private showRefresh({ freerefresh, freeAt }: Hunt): void {
    const cost = this.row?.refreshCostValue;
    const icon = this.btn_free.find<Picture>('img_icon')!;
    const label = this.btn_free.find<Label>('lab_text')!;
    icon.visible = !freerefresh;
    if (cost) icon.skin = iconOf(cost);
    label.text = freerefresh ? UIText.TEXT_ACT_XUNBAO_INFO3 : `${cost?.count ?? ''} ${UIText.TEXT_MARKET_INFO3}`;
    // Half the icon's width to the right makes room for the icon; a free refresh has none, so its
    // text is centred.
    label.centerX = freerefresh ? 0 : icon.width / 2;
    this.lab_info1.visible = !freerefresh;
    showTimeLeft(this.lab_time, freeAt, { done: this.ask });
  }

  private showLuck({ type, getboxid }: Hunt): void {
    const boxRate = GameData.gameData.game[TABS[this.selectIndex]!.luck];
    const rows = (CfgUtil.getJsonRes(Res.Json.JSON_ActTurnTableReward) ?? []).filter((row) => row.type === type);
    const steps = rows.map(({ condition }) => condition);
    // The last step stands for the full bar, so the rows must rise by condition. Luck may exceed
    // it, as in 1050/1000.
    this.lab_luckynum.text = `${boxRate}/${steps.at(-1)}`;
    this.prg_box.value = partOf(boxRate, steps, boxProgress);
    for (const [index, row] of rows.entries()) {
      const box = this.box_luck.find(`img_box${index + 1}`)!;
      const isReached = boxRate >= row.condition;
      // A box is in one of three states: not reached, open with a red mark and a tap that claims
      // it, or taken and gray.
      const isOpen = isReached && !getboxid.includes(row.id);
      showItem(box, { ...row.itemValue }, isOpen ? () => this.claimBox(row) : undefined);
      box.find('img_bg')!.gray = isReached && !isOpen;
      box.find('img_red')!.visible = isOpen;
      box.find<Label>('lab_prg')!.text = `${row.condition}`;
    }
  }
  private claimBox({ type, id }: LuckBoxRow): void {
    operation(ActTurnTableDrawBoxRequest)({ type, boxid: id }, this, this.onBoxClaimed);
  }
}
