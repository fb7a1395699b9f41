/*
 * Lists battle achievements by tab and lets the player claim their rewards. Replies fill
 * `entries`, and showTab sorts and filters them for the open tab. A claim goes to the server, and
 * its answer marks the local entry before showTab runs again, so the list is up to date without a
 * new request.
 */
import { type TaskRecord, UnionWarAchReceiveRequest, UnionWarAchRequest } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { progressText } from '../../../../../core/cfg/numberText';
import { taskById } from '../../../../../core/general/lookUps';
import { getTaskInfo } from '../../../../../core/general/tasks';
import { btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { flushGameTab, SetGameTab } from '../../../../../core/general/widgets/tabs';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import type { CellOf } from '../../../../../engine/controls/list';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_lianmengzhanchengjiu } from './rewards.page';

/**
 * Gives undefined for a task the table lacks; such an entry matches no tab and is not shown.
 */
const groupOf = ({ dataId }: TaskRecord) =>
  CfgUtil.getJsonDataById(Res.Json.JSON_UnionFightAchievement, 'taskid', dataId)?.group;

/** What the player and the guild have done in all their battles. */
@gameview('GangBattleAchieveLayer')
export class GangBattleAchieveLayer extends UI_lianmengzhanchengjiu {
  private entries: TaskRecord[] = [];
  /**
   * Counts from 0, while the groups in the table count from 1, hence the + 1 in showTab.
   */
  private tab = 0;

  constructor() {
    super();
    SetGameTab(this.box_tabs, 'lab_tab', 'btn_tab', UIText.TEXT_GANG_BATTLE_ACHIEVE_INFO2, this, this.choose);
    flushGameTab(this.box_tabs, 'lab_tab', 'btn_tab', this.tab);
    this.list_tasks.onRender(this, this.showEntry).array = [];
    live(this, UnionWarAchRequest, ({ tasks }) => {
      this.entries = tasks;
      this.showTab();
    });
  }

  private choose(tab: number): void {
    this.tab = tab;
    this.showTab();
    this.list_tasks.scrollTo(0);
  }

  private showTab(): void {
    // Claimed entries sink to the end, and within each half the lower dataId comes first: 5
    // claimed, 7 and 3 open gives 3, 7, 5. The sort works in place on the stored array.
    this.entries.sort((a, b) => +a.reward - +b.reward || a.dataId - b.dataId);
    this.list_tasks.array = this.entries.filter((entry) => groupOf(entry) === this.tab + 1);
  }

  private showEntry(row: CellOf<GangBattleAchieveLayer['list_tasks'], TaskRecord>): void {
    const { code, dataId, progress, finish, reward } = row.dataSource;
    const task = taskById(dataId)!;
    row.lab_title.text = getTaskInfo(task);
    row.lab_progress.text = `(${progressText(progress, task.finishref[0]!)})`;
    showRewards(row.list_reward, task.itemValue);
    row.btn_go.visible = row.img_got.visible = false;
    // Only a finished and claimed entry gets the text at 1. An unfinished one keeps the text at 0
    // but is disabled below, so the button can be pressed just when the task is finished and its
    // reward still due.
    btnAddClickWithName(
      row.btn_get,
      this,
      () => this.claim(code),
      UIText.TEXT_GANG_BATTLE_ACHIEVE_INFO3[finish && reward ? 1 : 0],
    );
    row.btn_get.disabled = !finish || reward;
  }

  private claim(asked: string): void {
    operation(UnionWarAchReceiveRequest)({ code: asked }, this, ({ code, rewards }) => {
      // Looks the entry up by the code in the answer, since a newer reply may have replaced
      // `entries` meanwhile. If it is gone, the rewards are still shown.
      const claimed = this.entries.find((entry) => entry.code === code);
      if (claimed) claimed.reward = true;
      this.showTab();
      showRewardLayer(rewards);
    });
  }
}
