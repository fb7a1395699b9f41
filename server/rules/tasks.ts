import { Goal, type TaskRow, tasks } from '../../content/tables/tasks';
import type { Player } from '../game/player';
import { campaignOf } from './campaign';
import { today } from './daily';

/** How far a player is with goals that can be read off the present state. The others are counted day by day. */
const standing: Partial<Record<Goal, (player: Player, now: number) => number>> = {
  [Goal.reachStage]: (player, now) => campaignOf(player, now).mapId,
  [Goal.playerLevel]: (player) => player.profile.level,
  [Goal.ownHeroes]: (player) => new Set(player.roster.heroes.map(({ dataId }) => Math.floor(dataId / 100))).size,
};

/** Counts something that daily tasks ask for. */
export function countGoal(player: Player, goal: Goal, now: number, times = 1): void {
  const counts = today(player, now);
  counts[goal] = (counts[goal] ?? 0) + times;
}

/** The progress towards a task, which ends at its target. */
export function progressOf(player: Player, { finish, finishref }: TaskRow, now: number) {
  const [target = 0] = finishref;
  const reached = standing[finish]?.(player, now) ?? today(player, now)[finish] ?? 0;
  return { progress: Math.min(reached, target), finish: reached >= target };
}

/** Notes which tasks are finished; the player hears of those that were not before. */
export function noteFinished(player: Player, now: number): void {
  const finished = player.doc('tasks', (): Record<string, boolean> => ({}));
  for (const task of tasks.rows) finished[task.id] = progressOf(player, task, now).finish;
}
