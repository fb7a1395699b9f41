/*
 * Shows a task of the board with its rewards and progress, and offers the way to it. The words,
 * target and link come from the task's table row, the progress from the server's task.
 */
import type { ActTask } from '../../../../../../protocol/messages';
import { progressText } from '../../../../../core/cfg/numberText';
import { taskById } from '../../../../../core/general/lookUps';
import { getTaskInfo } from '../../../../../core/general/tasks';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { UIText } from '../../../../../core/text/UIText';
import { LinkGo } from '../../../../../ui/helper/LinkGo';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { ListUtil } from '../../../../../ui/parts/layout/ListUtil';
import { gameview } from '../../../../../ui/view/gameview';
import { realRewards } from '../../../parts/showPacks';
import { UI_shenmokachi_renwuxiangqing } from './tasks.page';

/** A task of the board that is not done yet, and the way to where it can be done. */
@gameview('Act_SMKCLookTaskLayer')
export class Act_SMKCLookTaskLayer extends UI_shenmokachi_renwuxiangqing {
  constructor([task]: readonly [ActTask]) {
    super();
    const row = taskById(task.taskid);
    // Wired before the early return, so the popup can be closed even when the task has no row.
    btnAddClick(this.btn_cancel, this, () => this.close());
    this.lab_title.text = UIText.TEXT_ACT_SMKC_LOOKTASK_INFO0 + UIText.TEXT_NUM[task.position];
    showRewards(this.list_reward, realRewards(row?.itemValue ?? []));
    ListUtil.centerList(this.list_reward, { x: this.list_reward.x });
    // Without a row the title and an empty reward list remain, and the confirm button gets no
    // handler.
    if (!row) return;
    // A row without a target counts as 1, which keeps the division defined. Progress 3 with a
    // target of 5 gives a bar of 0.6.
    const [target = 1] = row.finishref;
    this.lab_content.text = getTaskInfo(row);
    this.prg_num.value = task.progress / target;
    this.lab_prg.text = progressText(task.progress, target);
    btnAddClick(this.btn_ok, this, () => LinkGo(row));
  }
}
