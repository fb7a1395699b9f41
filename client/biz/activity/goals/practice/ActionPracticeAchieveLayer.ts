/*
 * Lists the week's tasks, each with its progress, rewards and a button to claim it or go where it
 * is done. A reply brings bare records; `taskOf` finds the table row that gives each its title,
 * target and goods. A claim shows its rewards and asks for the whole panel again, and that reply
 * sorts the task to its new place.
 */
import { CanGet } from '../../../../../protocol/enums/activity';
import {
  ActPracticeAchievePanelRequest,
  type ActPracticeAchievePanelResponse,
  ActPracticeAchieveRewardRequest,
  type ActPracticeAchieveRewardResponse,
  type TaskRecord,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { progressText } from '../../../../core/cfg/numberText';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { getTaskInfo } from '../../../../core/general/tasks';
import { Res } from '../../../../core/res/Res';
import { time2Str2Ex } from '../../../../core/utils/time';
import { operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../ui/view/gameview';
import { activityPage } from '../../activityPage';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { showGetOrGo } from '../showGetOrGo';
import { UI_xiuxingdabiao } from './ActionPracticeAchieveLayer.page';

/**
 * Gives undefined for an id that the table lacks, which is why `showInfo` can use it as a filter.
 */
const taskOf = ({ dataId }: TaskRecord) => CfgUtil.getJsonDataById(Res.CONFIG.TASK, 'id', dataId);

/** A task of a function that is still closed is not done. */
function stateOf({ finish, reward }: TaskRecord, module = -1): CanGet {
  // A module of -1 stands for a task tied to no function. A finished task whose function is closed
  // counts as not yet done, even if its reward was taken.
  if (!finish || (module !== -1 && !checkFunctionIsOpen(module))) return CanGet.NOT_YET;
  return reward ? CanGet.TAKEN : CanGet.OPEN;
}

/** The tasks of a week. */
@gameview('ActionPracticeAchieveLayer')
export class ActionPracticeAchieveLayer extends activityPage(UI_xiuxingdabiao, ActPracticeAchievePanelRequest) {
  constructor() {
    super();
    openInfo(this, this.btn_info);
    this.list_array.onRender(this, (row) => {
      const record: TaskRecord = row.dataSource;
      // Cannot be missing here, as `showInfo` lets only records with a task into the list.
      const task = taskOf(record)!;
      row.lab_title.text = getTaskInfo(task);
      row.lab_num.text = `(${progressText(record.progress, task.finishref[0]!)})`;
      showRewards(row.list_reward, task.itemValue);
      showGetOrGo(row, stateOf(record, task.linkmodular), {
        // The claim names the record's `code`, not the `dataId` by which its table row is found.
        get: () => operation(ActPracticeAchieveRewardRequest)({ taskCode: record.code }, this, this.taskClaimed),
        go: () => LinkGo(task),
        spaced: true,
      });
    });
    this.start();
  }

  protected showInfo({ tasks, endTime }: ActPracticeAchievePanelResponse): void {
    // False counts as 0 and true as 1, so an unclaimed task 5 comes before a claimed task 3; among
    // equals the lower id leads.
    this.list_array.array = tasks
      .filter(taskOf)
      .sort((a, b) => Number(a.reward) - Number(b.reward) || a.dataId - b.dataId);
    showTimeLeft(this.lab_time, endTime, { text: time2Str2Ex });
  }

  private taskClaimed({ rewards }: ActPracticeAchieveRewardResponse): void {
    showRewardLayer(rewards);
    // Only the rewards are used from this reply, so the list needs a new question to show the task
    // as taken.
    this.ask();
  }
}
