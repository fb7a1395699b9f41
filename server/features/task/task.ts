/*
 * Sends the daily tasks and achievements with their progress, pays out their rewards and lights
 * the badges for what waits. Claiming daily tasks brings vitality, and vitality opens boxes, so
 * the order of claims matters. What is claimed of the daily tasks is kept by the day, and what is
 * left unclaimed when the day is over goes out by mail. Achievements form ladders instead, of
 * which one step at a time can be claimed.
 */
import { type TaskRow, type VitalityBoxRow, vitalityBoxes } from '../../../content/tables/tasks';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  AchievementBonusReceiveRequest,
  AchievementProgressAcquireRequest,
  DailyTaskProgressAcquireRequest,
  DailyTaskProgressBonusReceiveRequest,
  DailyTaskVitalityBonusReceiveRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { daily } from '../../game/time/periods';
import { claim } from '../../rules/goods/claim';
import { goodsOf } from '../../rules/goods/goods';
import { checkOpen } from '../../rules/player/functions';
import { mailUnclaimed } from '../../rules/social/unclaimed';
import {
  achievementRows,
  claimedAchievements,
  claimedToday,
  dailyRows,
  isEarned,
  nextAchievements,
  vitalityOf,
} from '../../rules/task/taskLists';
import { progressOf } from '../../rules/task/tasks';

/**
 * The two refusals of a claim: taken when the reward was already had, early when it is not due
 * yet.
 */
const TASK_CODES = { taken: Result.TaskRewarded, early: Result.TaskCantReward };
const BOX_CODES = { taken: Result.DailyTaskBoxRewarded, early: Result.DailyTaskBoxCantReward };

/** It names the day, so that a list left open over midnight claims nothing. */
const dailyCode = ({ turn }: Player, { id }: TaskRow) => `${turn.period(daily).number}-${id}`;
const isReached = (player: Player, { condition }: VitalityBoxRow) => vitalityOf(player) >= condition;

answer(DailyTaskProgressAcquireRequest, ({ player, turn }) => {
  const { tasks, boxes } = claimedToday(player);
  return {
    tasks: dailyRows.map((task) => ({
      code: dailyCode(player, task),
      dataId: task.id,
      ...progressOf(player, task),
      reward: tasks.includes(task.id),
    })),
    vitality: vitalityOf(player),
    freshtime: turn.period(daily).end - turn.now,
    ids: boxes,
  };
});

/** Claimed tasks bring vitality. */
function noteClaimed(player: Player, tasks: readonly TaskRow[]): void {
  // Vitality follows from the list of claimed tasks, so it is measured on both sides of the
  // change. Going from 20 to 30 notes a deed of 10, and several tasks claimed together note their
  // sum once.
  const before = vitalityOf(player);
  for (const { id } of tasks) claimedToday(player).tasks.push(id);
  did(player, Deed.gainVitality, vitalityOf(player) - before);
}

answer(DailyTaskProgressBonusReceiveRequest, ({ req: { code }, player, grant, refuse }) => {
  checkOpen(player, FuncModule.TYPE_日常);
  // The codes are built anew for today and compared whole. A code from yesterday matches no row
  // and is answered as a task that cannot be claimed.
  const task = dailyRows.find((row) => dailyCode(player, row) === code) ?? refuse(Result.TaskCantReward);
  // Asked before isEarned, so that a second claim is told that the reward was had. The id is
  // entered by noteClaimed, which has to count the vitality as well.
  if (claimedToday(player).tasks.includes(task.id)) refuse(Result.TaskRewarded);
  if (!isEarned(player, task)) refuse(Result.TaskCantReward);
  noteClaimed(player, [task]);
  return { rewards: grant(task.itemValue) };
});

answer(DailyTaskVitalityBonusReceiveRequest, ({ req: { id }, player, grant, refuse }) => {
  checkOpen(player, FuncModule.TYPE_日常);
  const box = vitalityBoxes.rows.find((row) => row.id === id) ?? refuse(Result.ParamError);
  claim(claimedToday(player).boxes, id, isReached(player, box), BOX_CODES);
  return { rewards: grant(box.itemValue) };
});

answer(AchievementProgressAcquireRequest, ({ player }) => ({
  tasks: nextAchievements(player).map((task) => ({ code: `${task.id}`, dataId: task.id, ...progressOf(player, task) })),
}));

answer(AchievementBonusReceiveRequest, ({ req: { code }, player, grant, refuse }) => {
  checkOpen(player, FuncModule.TYPE_成就);
  const task = achievementRows.find(({ id }) => `${id}` === code) ?? refuse(Result.ParamError);
  // A step further up is not due even when its target is met. A claimed step is no longer among
  // the next ones, but the claim still answers it as taken, not as early.
  const isDue = nextAchievements(player).includes(task) && isEarned(player, task);
  claim(claimedAchievements(player), task.id, isDue, TASK_CODES);
  return { rewards: grant(task.itemValue) };
});

const waitingTasks = (player: Player) =>
  dailyRows.filter((task) => !claimedToday(player).tasks.includes(task.id) && isEarned(player, task));
const waitingBoxes = (player: Player) =>
  vitalityBoxes.rows.filter((box) => !claimedToday(player).boxes.includes(box.id) && isReached(player, box));

// One badge stands for both, so it goes out when neither a task nor a box waits.
redPoint(RedPointId.征战_日常_任务切页, (player) => waitingTasks(player).length > 0 || waitingBoxes(player).length > 0);

mailUnclaimed({
  name: '日常任务',
  within: ({ turn }) => turn.period(daily),
  collect(player) {
    // The list is taken before the tasks are noted as claimed, for afterwards they would no longer
    // count as waiting.
    const tasks = waitingTasks(player);
    noteClaimed(player, tasks);
    // The boxes are looked up after the tasks are claimed, so that those which the new vitality
    // opens are mailed too.
    return goodsOf([...tasks, ...waitingBoxes(player)]);
  },
});

// A later step that is earned does not light the badge by itself, as it cannot be claimed yet.
redPoint(RedPointId.征战_日常_成就切页, (player) => nextAchievements(player).some((task) => isEarned(player, task)));
