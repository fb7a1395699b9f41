import { CanGet } from '../../../../../protocol/enums/activity';
import type {
  ActPracticeAchievePanelResponse,
  ActPracticeAchieveRewardResponse,
  TaskRecord,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { getTaskInfo } from '../../../../core/general/tasks';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { time2Str2Ex } from '../../../../core/utils/time';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../ui/view/gameview';
import { showTimeLeft } from '../../parts/showTimeLeft';
import { showGetOrGo } from '../showGetOrGo';
import { UI_xiuxingdabiao } from './ActionPracticeAchieveLayer.page';
import { ActPracticeAchieveMgr } from './ActPracticeAchieveMgr';

const taskOf = ({ dataId }: TaskRecord) => CfgUtil.getJsonDataById(Res.CONFIG.TASK, 'id', dataId);

/** A task of a function that is still closed is not done. */
function stateOf({ finish, reward }: TaskRecord, module = -1): CanGet {
  if (!finish || (module !== -1 && !checkFunctionIsOpen(module))) return CanGet.NOT_YET;
  return reward ? CanGet.TAKEN : CanGet.OPEN;
}

/** The tasks of a week. */
@gameview('ActionPracticeAchieveLayer')
export class ActionPracticeAchieveLayer extends UI_xiuxingdabiao {
  private tasks: TaskRecord[] = [];

  constructor() {
    super();
    openInfo(this, this.btn_info);
    this.list_array.onRender(this, (row) => {
      const record: TaskRecord = row.dataSource;
      const task = taskOf(record)!;
      row.lab_title.text = getTaskInfo(task);
      row.lab_num.text = `(${CfgUtil.formatNum(record.progress)}/${CfgUtil.formatNum(task.finishref[0])})`;
      showRewards(row.list_reward, task.itemValue);
      showGetOrGo(row, stateOf(record, task.linkmodular), {
        get: () => ActPracticeAchieveMgr.sendActPracticeAchieveReward({ taskCode: record.code }, this, this.claimed),
        go: () => LinkGo(task),
        spaced: true,
      });
    });
  }

  initView(): void {
    ActPracticeAchieveMgr.getActPracticeAchievePanelInfo(this, this.showInfo);
  }

  Clean(): void {
    this.destroy();
  }

  private showInfo({ tasks, endTime }: ActPracticeAchievePanelResponse): void {
    this.tasks = tasks.filter(taskOf);
    this.showTasks();
    showTimeLeft(this.lab_time, endTime, { text: time2Str2Ex });
  }

  private claimed({ taskCode, rewards }: ActPracticeAchieveRewardResponse): void {
    const task = this.tasks.find(({ code }) => code === taskCode);
    if (task) task.finish = task.reward = true;
    this.showTasks();
    ServiceHub.ui.showRewardPanel(rewards);
  }

  private showTasks(): void {
    this.list_array.array = this.tasks.toSorted((a, b) => Number(a.reward) - Number(b.reward) || a.dataId - b.dataId);
  }
}

declare module '../../../../core/hub/views' {
  interface Views {
    ActionPracticeAchieveLayer: typeof ActionPracticeAchieveLayer;
  }
}
