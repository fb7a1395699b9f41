/*
 * Shows two panes, each fed by its own live request: the summoning tasks through the page's
 * `info`, the board through `askBoard`. Switching panes changes what is visible and then asks, and
 * the visibility decides which request has fields to send. A tap on the board either claims or
 * opens a popup, depending on `canget`. A claim shows its rewards and asks for the board again, so
 * the cells change with the next reply.
 */
import type { RequestClass } from '../../../../../../protocol/codec';
import { CanGet } from '../../../../../../protocol/enums/activity';
import { RedPointId } from '../../../../../../protocol/enums/redPointId';
import {
  ActGhostActiveTaskDrawRewardRequest,
  ActGhostActiveTaskGroupBoxDrawRewardRequest,
  ActGhostActiveTaskInfoRequest,
  type ActGhostActiveTaskInfoResponse,
  ActGhostActiveTaskNumDrawRewardRequest,
  ActGhostGachaHeroTaskDrawRewardRequest,
  ActGhostGachaTaskInfoRequest,
  type ActGhostGachaTaskInfoResponse,
  type ActTask,
  type GhostLineBox,
} from '../../../../../../protocol/messages';
import { DataEvents } from '../../../../../core/events/DataEvents';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { getIsRed } from '../../../../../core/general/redPoints';
import { flushGameTab, gameTabDot, SetGameTab } from '../../../../../core/general/widgets/tabs';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { openInfo } from '../../../../../ui/helper/infoButtons';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { activityPage, type Claimed } from '../../../activityPage';
import { showTimeLeft } from '../../../parts/showTimeLeft';
import { showEventTasks } from '../../tasks/showEventTasks';
import { showCell, showCount, showLineBox } from './showBoard';
import { UI_shenmokachi_huoyuehuodong } from './tasks.page';

/**
 * The values are the tab indexes that `selectPane` receives.
 */
const Pane = { SUMMONS: 0, BOARD: 1 } as const;
const POPUPS = [UIName.UI_Name_Act_SMKCLookTask, UIName.UI_Name_Act_SMKCLookBox];
/**
 * In the order of the tabs, because `showRedPoints` uses the index as the tab number.
 */
const RED_POINTS = [RedPointId.活动_神魔卡_抽将任务, RedPointId.活动_神魔卡_活跃任务];

/** The tasks of the gods and demons: a list of those for summoning, which is its `info`, and the daily board. */
@gameview('Act_SMKCTaskLayer', { subView: true })
export class Act_SMKCTaskLayer extends activityPage(UI_shenmokachi_huoyuehuodong, ActGhostGachaTaskInfoRequest) {
  /**
   * The board last shown, undefined until the first reply. `showBoard` compares its end with that
   * of the next one.
   */
  qmdjInfo: ActGhostActiveTaskInfoResponse | undefined;
  /**
   * Still undefined when the constructor first calls `selectPane`, hence the optional calls.
   */
  private readonly askBoard: (() => void) | undefined;

  constructor() {
    super();
    this.list_array.array = [];
    openInfo(this, this.btn_qmdj_info);
    showTimeLeft(this.lab_qmdj_time, 0);
    // Gives the count an empty state to show until the board's first reply.
    showCount(this, { tnbs: [], finishactivetasknum: 0 }, () => {});
    SetGameTab(this.img_type, 'lab_type', 'img_type', UIText.TEXT_ACT_SMKC_TASK_INFO1, this, this.selectPane);
    flushGameTab(this.img_type, 'lab_type', 'img_type', Pane.SUMMONS);
    // Sets the visibility before the requests are started, since their conditions read it.
    this.selectPane(Pane.SUMMONS);
    // Gives empty request fields while the pane is visible and null while it is hidden, which ties
    // the asking to the open pane. The board's condition below works the same way.
    this.start(() => (this.img_task.visible ? {} : null));
    const ifShown = () => (this.img_qmdj.visible ? {} : null);
    this.askBoard = live(this, ActGhostActiveTaskInfoRequest, this.showBoard, ifShown);
    this.showRedPoints();
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedPoints);
  }

  protected showInfo({ gachatask }: ActGhostGachaTaskInfoResponse): void {
    showEventTasks(this.list_array, gachatask, (id) => this.claim(ActGhostGachaHeroTaskDrawRewardRequest, { id }));
  }

  private selectPane(pane: number): void {
    this.img_task.visible = pane === Pane.SUMMONS;
    this.img_qmdj.visible = pane === Pane.BOARD;
    this.list_array.scrollTo(0);
    // Both are called whichever pane was opened; the conditions given in the constructor tell them
    // apart.
    this.ask();
    this.askBoard?.();
  }

  private showRedPoints(): void {
    for (const [index, id] of RED_POINTS.entries()) gameTabDot(this.img_type, index).visible = getIsRed(id);
  }

  private showBoard(board: ActGhostActiveTaskInfoResponse): void {
    // They tell of the day's board.
    if (this.qmdjInfo && board.end !== this.qmdjInfo.end) for (const name of POPUPS) layerIsInStage(name)?.close();
    // Replaced only after the comparison above, which needs the old board. On the first reply
    // there is none, and no popup is closed.
    this.qmdjInfo = board;
    board.tnbs.sort((a, b) => a.id - b.id);
    // The handlers hold the tasks of this reply, so they are set anew each time and `tapTask`
    // judges the latest state.
    for (const task of board.activetask) showCell(this, task, () => this.tapTask(task));
    for (const box of board.zbs) {
      // Ascending, as in the names that `boardPane` gives its boxes: [3, 1, 2] becomes [1, 2, 3],
      // as in `img_box123`. The popup names the tasks in the same order.
      box.positions.sort((a, b) => a - b);
      showLineBox(this, box, () => this.tapLineBox(box, board));
    }
    showCount(this, board, (id) => this.claimOnBoard(ActGhostActiveTaskNumDrawRewardRequest, id));
    showTimeLeft(this.lab_qmdj_time, board.end);
  }

  private tapTask(task: ActTask): void {
    // A claimable task is claimed, a taken one does nothing, and any other opens its details.
    if (task.canget === CanGet.OPEN) this.claimOnBoard(ActGhostActiveTaskDrawRewardRequest, task.id);
    else if (task.canget !== CanGet.TAKEN) ServiceHub.ui.showView(UIName.UI_Name_Act_SMKCLookTask, [task]);
  }

  private tapLineBox(box: GhostLineBox, board: ActGhostActiveTaskInfoResponse): void {
    // Unlike a task, a box that was already taken still shows its details.
    if (box.canget === CanGet.OPEN) this.claimOnBoard(ActGhostActiveTaskGroupBoxDrawRewardRequest, box.id);
    else ServiceHub.ui.showView(UIName.UI_Name_Act_SMKCLookBox, [box, board]);
  }

  /**
   * Tasks, line boxes and count boxes are all claimed by an id alone, so one path serves the three
   * requests.
   */
  private claimOnBoard(request: RequestClass<ActGhostActiveTaskDrawRewardRequest, Claimed>, id: number): void {
    operation(request)({ id }, this, this.claimedOnBoard);
  }

  private claimedOnBoard({ display }: Claimed): void {
    showRewardLayer(display);
    // The answer carries the rewards but not the new state of the board, which has to be asked
    // for.
    this.askBoard?.();
  }
}
