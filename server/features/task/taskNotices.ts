import { Goal } from '../../../content/tables/tasks';
import { TipsDdialogNotifyType } from '../../../protocol/kinds';
import { TipsDialogNotification } from '../../../protocol/messages';
import { onChange } from '../../game/changes';
import { watch } from '../../game/watches';
import { achievementRows, dailyRows, isEarned } from '../../rules/task/taskLists';

/** Whether they are finished, by the ids of the tasks. */
type Finished = Record<string, boolean>;

// A watch for each goal, so that a deed has only its own tasks looked at.
for (const goal of Object.values(Goal)) {
  const rows = [...dailyRows, ...achievementRows].filter(({ finish }) => finish === goal);
  if (rows.length === 0) continue;
  watch((player) => {
    const finished = player.doc(`tasks/${goal}`, (): Finished => ({}));
    for (const task of rows) finished[task.id] = isEarned(player, task);
  });
  onChange<Finished>(`tasks/${goal}`, (player, after, before) => {
    // The first time there is nothing before, and nothing is new.
    const ids = Object.keys(before).filter((id) => after[id] && !before[id]);
    if (ids.length > 0)
      player.tell(TipsDialogNotification, { type: TipsDdialogNotifyType.dailyTask, intListPram: ids.map(Number) });
  });
}
