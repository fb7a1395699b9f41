import { type ActivityTask, tasks } from '../../../content/tables/tasks';
import type { Player } from '../../game/player';
import { daily } from '../../game/time/periods';
import { progressOf } from '../task/tasks';
import type { Activity } from './activity';
import { ladder } from './ladder';

/** A ladder of tasks. They count from the start of the run, or anew each day. */
export function taskLadder(activity: Activity, rows: readonly ActivityTask[], per: 'run' | 'day' = 'run') {
  const progress = (player: Player, { id }: ActivityTask) =>
    progressOf(player, tasks.find(id)!, per === 'day' ? 'today' : { since: activity.run(player).start });
  const claims = ladder(activity, {
    name: per === 'day' ? 'dailyTasks' : 'tasks',
    rows,
    reached: (player, row) => progress(player, row).finish,
    goods: ({ rewards }) => rewards,
    ...(per === 'day' && { per: daily }),
  });
  return {
    ...claims,
    list: (player: Player) =>
      rows.map((row) => ({
        id: row.id,
        taskid: row.id,
        canget: claims.stateOf(player, row),
        ...progress(player, row),
      })),
  };
}
