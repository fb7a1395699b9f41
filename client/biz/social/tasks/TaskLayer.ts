/*
 * Shows the daily tasks with their vitality boxes on one tab and the achievements on the other,
 * and claims rewards for both. selectTab decides which question is asked, which head is visible
 * and which claim request is used. An answer lands in info, and the rows set from it are drawn by
 * showLine, which finds each task's record there. Claims end in onClaimed, which shows the rewards
 * and asks again for the chosen tab.
 */
import type { TaskRow, VitalityBoxRow } from '../../../../content/tables/tasks';
import { ActType } from '../../../../protocol/enums/activity';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import {
  AchievementBonusReceiveRequest,
  AchievementProgressAcquireRequest,
  type AchievementProgressAcquireResponse,
  DailyTaskProgressAcquireRequest,
  type DailyTaskProgressAcquireResponse,
  DailyTaskProgressBonusReceiveRequest,
  DailyTaskVitalityBonusReceiveRequest,
  type RewardRecord,
  type TaskRecord,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { progressText } from '../../../core/cfg/numberText';
import { PublicReceiveType } from '../../../core/enums/popups';
import { TaskTabType } from '../../../core/enums/tabs';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { checkFunctionIsOpen } from '../../../core/general/functions';
import { getIsRed } from '../../../core/general/redPoints';
import { getTaskInfo } from '../../../core/general/tasks';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { Res } from '../../../core/res/Res';
import { GameData } from '../../../core/state/GameData';
import { UIText } from '../../../core/text/UIText';
import { now } from '../../../core/utils/time';
import type { CellOf } from '../../../engine/controls/list';
import { live } from '../../../net/live';
import { operation } from '../../../net/operation';
import { LinkGo } from '../../../ui/helper/LinkGo';
import { showCountdown } from '../../../ui/parts/controls/showCountdown';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { showBoxBar } from '../../../ui/parts/progress/showBoxBar';
import { showPublicReceiveLayer } from '../../../ui/reward/PublicReceiveLayer';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { Kit } from '../../../ui/tables/Kit';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { showTipLayer } from '../../../ui/toast/TipLayer';
import { gameview } from '../../../ui/view/gameview';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { UI_renwu } from './TaskLayer.page';
import { achievementLines, dailyLines, vitalityFor } from './taskLines';

/** A place in the arena and a stage of the campaign are not counted up to. */
const UNCOUNTED: readonly number[] = [1016, 1018];
/**
 * The position here is the tab's index in tab_list, and that index is also compared with
 * TaskTabType, so the order cannot change on its own.
 */
const TABS = [
  { opens: FuncModule.TYPE_日常, red: RedPointId.征战_日常_任务切页 },
  { opens: FuncModule.TYPE_成就, red: RedPointId.征战_日常_成就切页 },
] as const;

const claimDaily = operation(DailyTaskProgressBonusReceiveRequest);
const claimAchievement = operation(AchievementBonusReceiveRequest);
const claimBox = operation(DailyTaskVitalityBonusReceiveRequest);

/**
 * Read afresh at each call: once to grey the button and again at the tap, as the status may have
 * changed in between.
 */
const hasWarOrder = () => GameData.ActStatus[ActType.TYPE_日常战令] === 1;

/** The day's tasks with their vitality boxes, and the achievements. */
@gameview('TaskLayer')
export class TaskLayer extends UI_renwu {
  selectTab: number = TaskTabType.TYPE_RICHANG;
  /**
   * The last answer, of either tab. After a switch it still holds the other tab's records until
   * the new answer arrives.
   */
  info: DailyTaskProgressAcquireResponse | AchievementProgressAcquireResponse | null = null;
  /** The day's vitality. */
  boxRate = 0;
  /** Ask for either tab, if it is the chosen one. */
  private readonly questions: readonly (() => void)[];

  /**
   * The tab may come bare or as the first element of a list; both forms are flattened below.
   */
  constructor(args?: TaskTabType | readonly [tab?: TaskTabType]) {
    super();
    btnAddClick(this.img_order, this, this.openWarOrder);
    this.img_order.gray = !hasWarOrder();
    // A closed tab is hidden, not removed, so the indexes of the tabs stay the same.
    for (const [index, { opens }] of TABS.entries()) this.tab_list.tab(index)!.visible = checkFunctionIsOpen(opens);
    // Draws the boxes at zero vitality, so the head is complete before the first answer.
    this.showVitality([]);
    this.list_array.onRender(this, this.showLine);

    // For 1 or [1] this gives 1, and for no argument or an empty list the daily tab. It is set
    // before the listener is attached, because onSelect goes through questions, which does not
    // exist yet.
    this.tab_list.selectedIndex = [args].flat()[0] ?? TaskTabType.TYPE_RICHANG;
    this.tab_list.on('change', this, this.onSelect);
    // Sets selectTab, which the questions below read to decide whether they apply.
    this.showTab(this.tab_list.selectedIndex);
    // Evaluated when a question is about to be asked, not now. An empty object lets it go out
    // without parameters, and null holds it back because the other tab is chosen.
    const whileDaily = (isDaily: boolean) => () => (this.isDaily === isDaily ? {} : null);
    this.questions = [
      live(this, DailyTaskProgressAcquireRequest, this.onDaily, whileDaily(true)),
      live(this, AchievementProgressAcquireRequest, this.onAchievements, whileDaily(false)),
    ];

    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedPoints);
    this.showRedPoints();
  }

  onSelect(index: number): void {
    this.showTab(index);
    // Clears the old rows at once; otherwise they could be drawn by the rules of the new tab, with
    // the wrong claim request behind their buttons.
    this.list_array.array = [];
    this.list_array.scrollTo(0);
    this.askForTab();
  }
  private showTab(index: number): void {
    this.selectTab = index;
    this.img_box.visible = this.isDaily;
    this.img_glory.visible = !this.isDaily;
  }

  /** The guide calls it too, whatever state the line is in. */
  ButtonGet(task: Pick<TaskRow, 'id'>): void {
    // Rows carry the table's id, but a claim needs the code of the player's own record.
    const code = this.recordOf(task)?.code;
    // A daily row can be listed without a record, as dailyLines starts from the table; then there
    // is nothing to claim.
    if (code === undefined) return;
    if (this.isDaily) claimDaily({ code }, this, this.onClaimed);
    else claimAchievement({ code }, this, this.onClaimed);
  }

  private get isDaily(): boolean {
    return this.selectTab === TaskTabType.TYPE_RICHANG;
  }
  private recordOf({ id }: Pick<TaskRow, 'id'>): TaskRecord | undefined {
    return this.info?.tasks.find(({ dataId }) => dataId === id);
  }

  private askForTab(): void {
    // Both are called, and the one for the tab that is not chosen holds itself back.
    for (const ask of this.questions) ask();
  }
  private onDaily(reply: DailyTaskProgressAcquireResponse): void {
    this.info = reply;
    // Has to precede showVitality, which reads the vitality from this field and not from a
    // parameter.
    this.boxRate = reply.vitality;
    // freshtime is a remaining span, so the current time is added to get the moment the countdown
    // ends.
    showCountdown(this.lab_time, now() + reply.freshtime, { text: `${UIText.TEXT_TASK_INFO1}%s` });
    this.showVitality(reply.ids);
    this.list_array.array = dailyLines(reply.tasks);
  }
  private onAchievements(reply: AchievementProgressAcquireResponse): void {
    this.info = reply;
    this.list_array.array = achievementLines(reply.tasks);
  }
  private onClaimed({ rewards }: { rewards: readonly RewardRecord[] }): void {
    showRewardLayer(rewards);
    // The claim's answer is used only for its rewards; progress, order and vitality come from
    // asking again.
    this.askForTab();
  }

  /**
   * Takes the ids of the boxes already opened. Each box's threshold is the condition in its table
   * row, measured against boxRate.
   */
  private showVitality(claimed: readonly number[]): void {
    this.lab_num.text = `${this.boxRate}`;
    const rows = CfgUtil.getJsonRes(Res.Json.JSON_SignTaskReward) ?? [];
    showBoxBar(
      this.box_vitality,
      { rows, needed: ({ condition }: VitalityBoxRow) => condition, progress: this.boxRate, claimed },
      this,
      (box) => showPublicReceiveLayer([PublicReceiveType.BOX, box, 1]),
      ({ id }) => claimBox({ id }, this, this.onClaimed),
    );
  }
  private showLine(cell: CellOf<TaskLayer['list_array'], TaskRow>): void {
    const task = cell.dataSource;
    // A task without a record counts as not begun: no progress, not finished, not claimed.
    const { progress = 0, finish = false, reward = false } = this.recordOf(task) ?? {};
    // The first number of finishref is the goal, or 1 if the list is empty, so the division below
    // has a divisor. Progress 3 of 4 fills the bar to 0.75.
    const [target = 1] = task.finishref;
    // Achievements give no vitality, so the label is hidden for them, as it is for a daily task
    // without a row in the SignTask table.
    const vitality = this.isDaily ? vitalityFor(task) : undefined;
    cell.img_row.skin = (reward ? Kit.row_done : Kit.row).skin;
    cell.lab_info.text = getTaskInfo(task, progress);
    cell.lab_huoyue.visible = vitality !== undefined;
    cell.lab_huoyue.text = `${UIText.TEXT_TASK_INFO4}${vitality ?? 0}`;
    cell.prg_num.visible = !UNCOUNTED.includes(task.finish);
    cell.prg_num.value = progress / target;
    cell.lab_progress.text = progressText(progress, target);
    showRewards(cell.list_reward, task.itemValue);

    // A finished task whose linked function is still closed keeps the go button. A linkmodular of
    // -1 skips that check.
    const isFinished = finish && (task.linkmodular === -1 || checkFunctionIsOpen(task.linkmodular));
    cell.btn_get.visible = isFinished;
    cell.btn_go.visible = !isFinished;
    btnAddClickWithName(cell.btn_get, this, this.ButtonGet, UIText.TEXT_TASK_INFO3[reward ? 1 : 0], [task]);
    // A claimed row keeps its button in view, labelled as claimed but disabled.
    cell.btn_get.disabled = reward;
    btnAddClick(cell.btn_go, this, () => LinkGo(task));
  }
  private showRedPoints(): void {
    // Relies on each tab having a child named img_red, also on a hidden tab.
    for (const [index, { red }] of TABS.entries()) this.tab_list.tab(index)!.find('img_red')!.visible = getIsRed(red);
  }

  private openWarOrder(): void {
    const { TYPE_POPUP_TRUE } = UI_SHOW_TYPE;
    // The greyed button still answers a tap, with a message that the war order is not open.
    if (!hasWarOrder()) showTipLayer(UIText.TEXT_NO_OPEN);
    else
      ViewMgr.createUIByName(
        UIName.UI_Name_Act_WarOrder,
        TYPE_POPUP_TRUE,
        UI_ZORDER.ZORDER_1st_UI,
        ActType.TYPE_日常战令,
      );
  }
}
