/*
 * Fills a list with the tasks of a card event, those ready to claim at the top. Each row joins the
 * task's state from the server with its table row, which supplies the text, the goal and the
 * rewards. A row then offers either the way to the task or the claim button.
 */
import { CanGet } from '../../../../../protocol/enums/activity';
import type { ActTask } from '../../../../../protocol/messages';
import { taskById } from '../../../../core/general/lookUps';
import { getTaskInfo, getTaskProgress } from '../../../../core/general/tasks';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import type { List } from '../../../../engine/controls/list';
import type { El } from '../../../../engine/pages/page';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { showClaim } from '../../parts/showClaim';
import { realRewards } from '../../parts/showPacks';
import type { eventTaskRow } from './eventTaskRow';

type Row = ReturnType<typeof eventTaskRow> extends El<object, infer Nodes> ? Nodes : never;

/**
 * A lower number sorts higher up; any state other than open or not yet falls into the last group.
 */
const groupOf = ({ canget }: ActTask) => (canget === CanGet.OPEN ? 0 : canget === CanGet.NOT_YET ? 1 : 2);
/** Those to claim, those to do, and the rest. */
export const byTaskState = (a: ActTask, b: ActTask) => groupOf(a) - groupOf(b);

/** Lists tasks. */
export function showEventTasks(list: List<Row>, tasks: readonly ActTask[], claim: (id: number) => void): void {
  list.onRender(list, (row) => {
    const { id, taskid, progress, canget }: ActTask = row.dataSource;
    const task = taskById(taskid);
    if (!task) return;
    row.lab_info.text = getTaskInfo(task, progress);
    // The first entry of `finishref` is the goal, so 3 of 12 gives 0.25.
    row.prg_num.value = progress / task.finishref[0]!;
    row.lab_progress.text = getTaskProgress(task, progress);
    showRewards(row.list_reward, realRewards(task.itemValue));
    showClaim(row.btn_get, canget, { get: () => claim(id), spaced: true });
    row.btn_go.visible = canget === CanGet.NOT_YET;
    // Both buttons lie on the same spot, so this shows exactly one. A taken task keeps `btn_get`,
    // in the look that `showClaim` gives it.
    row.btn_get.visible = !row.btn_go.visible;
    btnAddClick(row.btn_go, row, () => LinkGo(task));
  });
  // `toSorted` leaves the caller's array alone. Ids settle ties: open 7, not yet 3 and open 5 come
  // out as 5, 7, 3.
  list.array = tasks.toSorted((a, b) => byTaskState(a, b) || a.id - b.id);
}
