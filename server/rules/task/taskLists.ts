/** The daily tasks and the achievements of a player. */
import { ACHIEVEMENT, DAILY_TASK, dailyTasks, type TaskRow, tasks } from '../../../content/tables/tasks';
import { FuncModule } from '../../../protocol/enums/funcModule';
import type { Player } from '../../game/player';
import { daily } from '../../game/time/periods';
import { isOpen } from '../player/functions';
import { progressOf } from './tasks';

export const dailyRows = dailyTasks.rows.map(({ taskid }) => tasks.find(taskid)!);
export const achievementRows = tasks.rows.filter(({ type }) => type === ACHIEVEMENT);

/** The ids of the tasks and the vitality boxes that were claimed today. */
export const claimedToday = (player: Player) =>
  player.doc('dailyTasks', (): { tasks: number[]; boxes: number[] } => ({ tasks: [], boxes: [] }), daily);

export const claimedAchievements = (player: Player) => player.doc('achievements', (): number[] => []);

export function vitalityOf(player: Player): number {
  const claimed = claimedToday(player).tasks;
  return dailyTasks.rows.reduce((sum, { taskid, exp }) => (claimed.includes(taskid) ? sum + exp : sum), 0);
}

/** Of each ladder the lowest step that is not claimed. */
export function nextAchievements(player: Player): TaskRow[] {
  const claimed = claimedAchievements(player);
  const left = achievementRows.filter(({ id }) => !claimed.includes(id));
  return left.filter((task, index) => left[index - 1]?.finish !== task.finish);
}

/** Finished, in a list that is open, and not of a function that is still closed. */
export const isEarned = (player: Player, task: TaskRow): boolean =>
  progressOf(player, task).finish &&
  isOpen(player, task.type === DAILY_TASK ? FuncModule.TYPE_日常 : FuncModule.TYPE_成就) &&
  (task.linkmodular === -1 || isOpen(player, task.linkmodular as FuncModule));
