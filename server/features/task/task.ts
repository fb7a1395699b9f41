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
import { checkOpen } from '../../rules/player/functions';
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

answer(DailyTaskProgressBonusReceiveRequest, ({ req: { code }, player, grant, refuse }) => {
  checkOpen(player, FuncModule.TYPE_日常);
  const task = dailyRows.find((row) => dailyCode(player, row) === code) ?? refuse(Result.TaskCantReward);
  const before = vitalityOf(player);
  claim(claimedToday(player).tasks, task.id, isEarned(player, task), TASK_CODES);
  did(player, Deed.gainVitality, vitalityOf(player) - before);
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
  const isDue = nextAchievements(player).includes(task) && isEarned(player, task);
  claim(claimedAchievements(player), task.id, isDue, TASK_CODES);
  return { rewards: grant(task.itemValue) };
});

redPoint(RedPointId.征战_日常_任务切页, (player) => {
  const { tasks, boxes } = claimedToday(player);
  return (
    dailyRows.some((task) => !tasks.includes(task.id) && isEarned(player, task)) ||
    vitalityBoxes.rows.some((box) => !boxes.includes(box.id) && isReached(player, box))
  );
});

redPoint(RedPointId.征战_日常_成就切页, (player) => nextAchievements(player).some((task) => isEarned(player, task)));
