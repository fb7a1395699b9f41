/*
 * Drives the seven-day goals from one shared record, info, and from the config rows that the
 * standings helpers pick by day and tab. A reply with the info goes to showInfo, which redraws
 * everything; choosing a day or a tab only redraws from what is already held. Claiming a goal,
 * buying a pack and opening a box each send their own request, and patch merges the reply into
 * info and runs showInfo again.
 */
import type { SevenDayRow } from '../../../../../content/tables/activity/goals/sevenDayGoals';
import { CanGet, SevenDayRowType } from '../../../../../protocol/enums/activity';
import {
  ActSevenGoalBuyGiftRequest,
  type ActSevenGoalBuyGiftResponse,
  ActSevenGoalDrawBoxRewardRequest,
  type ActSevenGoalDrawBoxRewardResponse,
  ActSevenGoalDrawRewardRequest,
  type ActSevenGoalDrawRewardResponse,
  ActSevenGoalInfoRequest,
  type ActSevenGoalInfoResponse as Info,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { PublicReceiveType } from '../../../../core/enums/popups';
import { taskById } from '../../../../core/general/lookUps';
import { getTaskProgress } from '../../../../core/general/tasks';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Label } from '../../../../engine/text/label';
import { operation } from '../../../../net/operation';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { openRecharge } from '../../../../ui/helper/shortages';
import { showItem, showRewards } from '../../../../ui/parts/goods/showRewards';
import { showBoxBar } from '../../../../ui/parts/progress/showBoxBar';
import { showPublicReceiveLayer } from '../../../../ui/reward/PublicReceiveLayer';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage, type Claimed } from '../../activityPage';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { showGetOrGo } from '../showGetOrGo';
import { UI_7mubiao } from './ActQRMBLayer.page';
import { firstRows, inOrder, isFreeToTake, rowsOf, stateOf, versionOf } from './standings';

/**
 * The cell types come from the page layout, so renaming an element there turns its uses here into
 * type errors.
 */
type Page = InstanceType<typeof UI_7mubiao>;
type DayCell = Page['list_day']['cells'][number];
type GoalCell = Page['list_array']['cells'][number];

const DAYS = 7;
const TABS = [0, 1, 2, 3];
/**
 * Compared with a row's finishclass, which counts from 1, so this means the tab at index 0 and not
 * the one at index 1 of TABS.
 */
const RECHARGE_TAB = 1;
/**
 * Link types that lead nowhere; a goal with one of them gets no go action.
 */
const NO_JUMP = ['', '0', '-1'];

/** The goals and packs of a player's first seven days. The reply to a claim tells what changed. */
@gameview('ActQRMBLayer')
export class ActQRMBLayer extends activityPage(UI_7mubiao, ActSevenGoalInfoRequest) {
  /**
   * Counts from 0, whereas a row's group and info.days count from 1.
   */
  selectDay = 0;
  /**
   * Turns true with the first info, after which showInfo leaves the chosen day alone.
   */
  private firstOpen = false;

  constructor() {
    super();
    // The days are drawn from config before a reply is there; showDay then covers all of them and
    // marks none as chosen.
    this.list_day.onRender(this, (cell, day) => this.showDay(cell, cell.dataSource, day)).array = firstRows();
    this.list_array.onRender(this, (cell) => this.showRow(cell, cell.dataSource));
    this.tab_type.on('change', this, () => {
      this.showTabs();
      this.list_array.scrollTo(0);
    });
    // Draws the bar before the first reply, with progress 0 and no box claimed.
    this.showBoxes();
    this.start();
  }

  protected showInfo(info: Info): void {
    // Starts on the latest open day: 3 days give index 2, and 9 days are capped to 7 and give
    // index 6.
    if (!this.firstOpen) this.selectDay = Math.min(info.days, DAYS) - 1;
    this.firstOpen = true;
    this.lab_tasknum.text = `${UIText.TEXT_ACT_QRMB_INFO1}${info.finishnum}`;
    this.lab_num.text = `${info.finishnum}`;
    showTimeLeft(this.lab_time, info.endtime);
    this.showBoxes();
    this.list_day.refresh();
    // Refills the goal list too, but without scrolling to the top as a change of day or tab does,
    // because claims also come through here.
    this.showTabs();
  }

  private showBoxes(): void {
    // The page lays out the bar for five boxes, so further rows are cut off.
    const rows = (CfgUtil.getJsonRes(Res.Json.JSON_ActSevendayReward) ?? []).slice(0, 5);
    const { finishnum = 0, getboxid = [] } = this.info ?? {};
    showBoxBar(
      this.box_boxes,
      { rows, needed: ({ condition }) => condition, progress: finishnum, claimed: getboxid },
      this,
      (box) => showPublicReceiveLayer([PublicReceiveType.ITEM_LIST, box, 1]),
      ({ id }) => operation(ActSevenGoalDrawBoxRewardRequest)({ id }, this, this.boxOpened),
    );
  }

  private showDay(cell: DayCell, { daynum, displayValue }: SevenDayRow, day: number): void {
    const { info } = this;
    showItem(cell.img_reward, displayValue, () => this.chooseDay(day));
    cell.lab_day.text = daynum;
    // With 3 days open, indexes 0 to 2 are clear and 3 onwards are covered. Without info the count
    // is 0 and all are covered.
    cell.img_black.visible = day >= (info?.days ?? 0);
    cell.img_select.visible = info !== undefined && day === this.selectDay;
    // Without a tab, rowsOf gives the day's rows of all tabs, so the badge lights for a claim on
    // any of them.
    cell.box_badge.visible = info !== undefined && rowsOf(day).some((row) => isFreeToTake(info, row));
  }

  private chooseDay(day: number): void {
    // Before the first reply the open days count as 0, so no day can be chosen.
    if (day === this.selectDay || day >= (this.info?.days ?? 0)) return;
    this.selectDay = day;
    this.list_day.refresh();
    this.tab_type.selectedIndex = 0;
    // Called directly so that the list changes to the new day even when the first tab was already
    // selected.
    this.showTabs();
    this.list_array.scrollTo(0);
  }

  private showTabs(): void {
    const { info, selectDay, tab_type } = this;
    // A tab can change before the first reply, and the row helpers below need info.
    if (!info) return;
    for (const index of TABS) {
      const rows = rowsOf(selectDay, index);
      const tab = tab_type.tab(index)!;
      // A tab takes its name from its first row, in the version that holds for the player; a tab
      // without rows gets an empty name.
      tab.label = rows[0] ? versionOf(info, rows[0]).name : '';
      tab.find('img_red')!.visible = rows.some((row) => isFreeToTake(info, row));
    }
    // Sorted anew on each redraw, so a goal that was just claimed moves to the end.
    this.list_array.array = inOrder(info, rowsOf(selectDay, tab_type.selectedIndex));
  }

  private showRow(cell: GoalCell, row: SevenDayRow): void {
    // The list gets its rows only in showTabs, after the check there, so info is set by the time a
    // row is drawn.
    const info = this.info!;
    cell.lab_title.text = versionOf(info, row).description;
    cell.lab_num.text = '';
    // All are hidden first because a cell may be drawn again for another row, and showGoal can
    // return without showing a button.
    cell.btn_get.visible = cell.btn_go.visible = cell.btn_buy.visible = false;
    showRewards(cell.list_reward, row.itemValue);
    if (row.type === SevenDayRowType.PACK) this.showPack(cell, row, info);
    else this.showGoal(cell, row, info);
  }

  /**
   * The pack's finishref holds the price first and the needed VIP level second. A pack can be
   * bought once, so the count left is 1 or 0, and a price of 0 lights the red dot until it is
   * taken.
   */
  private showPack({ btn_buy, lab_num }: GoalCell, pack: SevenDayRow, info: Info): void {
    const isBought = info.buyid.includes(pack.id);
    lab_num.text = `${UIText.TEXT_ACT_MZTH_INFO3}${isBought ? 0 : 1}`;
    btn_buy.visible = true;
    btn_buy.disabled = isBought;
    btn_buy.find<Label>('lab_cur')!.text = `${pack.finishref[0]}`;
    btn_buy.find('img_red')!.visible = isFreeToTake(info, pack);
    btnAddClick(btn_buy, this, this.buy, [pack]);
  }

  private showGoal(cell: GoalCell, goal: SevenDayRow, info: Info): void {
    const state = stateOf(info, goal);
    const task = taskById(versionOf(info, goal).taskid);
    // A goal without a state in info or without a task in config keeps its title and rewards but
    // gets no progress and no button.
    if (!state || !task) return;
    // The link type is turned into text first, so that the number 0 and the string '0' match
    // alike.
    const hasJump = !NO_JUMP.includes(`${task.linktype}`);
    const go = goal.finishclass === RECHARGE_TAB ? () => openRecharge() : () => LinkGo(task);
    cell.lab_num.text = getTaskProgress(task, state.progress);
    showGetOrGo(cell, state.canget, {
      get: () => operation(ActSevenGoalDrawRewardRequest)({ type: goal.type, id: goal.id }, this, this.goalClaimed),
      go: hasJump ? go : undefined,
    });
    // Matters for an unfinished goal without a jump, where btn_get is the button in use. With a
    // jump, showGetOrGo has already hidden btn_get.
    if (state.canget === CanGet.NOT_YET) cell.btn_get.find<Label>('lab_text')!.text = UIText.TEXT_ACT_QRMB_INFO6;
  }

  /**
   * The pattern skips the price and takes the VIP level. A player below that level gets a tip, and
   * no request is sent.
   */
  private buy({ id, finishref: [, vip] }: SevenDayRow): void {
    if (GameData.gameData.player.vipLvl < vip) showTipLayer(format(UIText.TEXT_ACT_QRMB_TIP1, vip));
    else operation(ActSevenGoalBuyGiftRequest)({ id }, this, this.packBought);
  }

  private goalClaimed(reply: ActSevenGoalDrawRewardResponse): void {
    const { sevengoaltask: changed, finishnum } = reply;
    // The reply carries one changed state, which replaces the one with the same code; the others
    // keep their place.
    const sevengoaltask = this.info!.sevengoaltask.map((state) => (state.code === changed?.code ? changed : state));
    this.patch(reply, { sevengoaltask, finishnum });
  }

  private packBought(reply: ActSevenGoalBuyGiftResponse): void {
    this.patch(reply, { buyid: reply.buyid, finishnum: reply.finishnum });
  }

  private boxOpened(reply: ActSevenGoalDrawBoxRewardResponse): void {
    this.patch(reply, { getboxid: reply.getboxid });
  }

  /**
   * Changes the held info in place and redraws from it, so changes must hold just the fields that
   * the reply renewed. The chosen day survives because firstOpen is already true.
   */
  private patch({ display }: Claimed, changes: Partial<Info>): void {
    showRewardLayer(display);
    this.showInfo(Object.assign(this.info!, changes));
  }
}
