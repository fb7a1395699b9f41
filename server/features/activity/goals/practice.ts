/*
 * Shows the practice tasks of the current round and pays the finished ones. A task ladder keeps
 * progress and claims, while the answers translate its ids to and from codes that carry the
 * round's number.
 */
import { practiceTasks } from '../../../../content/tables/activity/goals/practice';
import { ActType, CanGet } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ActPracticeAchievePanelRequest, ActPracticeAchieveRewardRequest } from '../../../../protocol/messages';
import type { Period } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { taskLadder } from '../../../rules/activity/taskLadder';

const practice = activity(ActType.TYPE_修行达标);
const goals = taskLadder(practice, practiceTasks);

/** It names the round, so that a page left open past the end claims nothing of the next. */
const codeOf = (run: Period, id: number) => `${run.number}-${id}`;

practice.redPoint(RedPointId.活动_修行达标, goals.hasOpen);

// Splits the ladder's state into two flags for the page: `finish` for a goal reached and `reward`
// for one already paid.
practice.answer(ActPracticeAchievePanelRequest, ({ player, run }) => ({
  endTime: run.end,
  tasks: goals.list(player).map(({ id, progress, finish, canget }) => ({
    code: codeOf(run, id),
    dataId: id,
    progress,
    finish,
    reward: canget === CanGet.TAKEN,
  })),
}));

practice.answer(ActPracticeAchieveRewardRequest, ({ req: { taskCode }, player, run, refuse }) => {
  // Compares whole codes instead of taking them apart. In round 8 task 3 is "8-3", so a page from
  // round 7 sends "7-3", matches nothing and is refused before the ladder is asked.
  const task = practiceTasks.find(({ id }) => codeOf(run, id) === taskCode) ?? refuse(Result.ActInvalid);
  return { taskCode, rewards: goals.claim(player, task.id) };
});
