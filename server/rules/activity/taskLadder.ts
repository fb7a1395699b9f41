/*
 * Builds on `ladder`: task progress decides which rungs are reached, and a list that shows this
 * progress replaces the ladder's own. Claims and progress share one span, the day or the round, so
 * both begin anew together.
 */
import { type ActivityTask, tasks } from '../../../content/tables/tasks';
import type { Player } from '../../game/player';
import { daily } from '../../game/time/periods';
import { progressOf } from '../task/tasks';
import type { Activity } from './activity';
import { ladder, type Rungs } from './ladder';

type Terms = { isDaily?: boolean } & Pick<Rungs<ActivityTask>, 'claimed' | 'unclaimed'>;

/** A ladder of tasks. They count from the start of the run, or anew each day. */
export function taskLadder(activity: Activity, rows: readonly ActivityTask[], { isDaily, ...terms }: Terms = {}) {
  const progress = (player: Player, { id }: ActivityTask) =>
    progressOf(player, tasks.find(id)!, isDaily ? 'today' : { since: activity.run(player).start });
  // The name differs with `isDaily`, so that a daily and a run-long ladder of one activity keep
  // separate claims.
  const claims = ladder(activity, {
    name: isDaily ? 'dailyTasks' : 'tasks',
    rows,
    reached: (player, row) => progress(player, row).finish,
    goods: ({ rewards }) => rewards,
    ...(isDaily && { per: daily }),
    ...terms,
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
