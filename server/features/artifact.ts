/*
 * Answers for the chain of artifacts, in which finishing the tasks of one step unlocks an artifact
 * and leads to the next step. The player's state holds the step and the codes of the tasks paid in
 * it. Claiming the last open task empties that list and moves the step on, so the rest of the
 * reply already describes the new step. Accounts prepared for trying out the game get their
 * artifacts and step at the end.
 */
import { artifacts, CHAIN } from '../../content/tables/artifacts';
import { RedPointId } from '../../protocol/enums/redPointId';
import { Result } from '../../protocol/enums/result';
import { FormatType } from '../../protocol/kinds';
import { NiuBeeRequest, NiuBeeTaskBonusRequest } from '../../protocol/messages';
import { prepare } from '../accounts/prepared';
import { answer } from '../game/answer';
import { redPoint } from '../game/redPoints';
import { addArtifact, artifactsOf, chainRecords, chainTasks } from '../rules/artifacts';
import { claim } from '../rules/claim';
import { progressOf } from '../rules/tasks';

answer(NiuBeeRequest, ({ player }) => {
  const { act, owned } = artifactsOf(player);
  const format = player.formats[FormatType.NORMAL];
  // The formation holds codes of artifacts while the reply wants their data ids. Empty slots, or a
  // missing formation, match nothing and drop out of the list.
  const worn = [format?.NB1, format?.NB2, format?.NB3];
  return {
    act,
    tasks: chainRecords(player),
    niubees: owned,
    format: worn.flatMap((code) => owned.find((artifact) => artifact.code === code)?.dataId ?? []),
  };
});

answer(NiuBeeTaskBonusRequest, ({ req: { code }, player, grant, refuse }) => {
  const state = artifactsOf(player);
  const tasks = chainTasks(state.act);
  // Looks only among the tasks of the present step, so the code of another step is a bad
  // parameter.
  const task = tasks.find(({ id }) => String(id) === code) ?? refuse(Result.ParamError);
  const codes = { taken: Result.TaskRewarded, early: Result.TaskCantReward };
  claim(state.taken, code, progressOf(player, task).finish, codes);
  const rewards = grant(task.itemValue);
  // Counted after the claim has added this task and before the list is emptied. The artifact added
  // below has the id of the new step: going from step 2 to 3 brings artifact 3.
  const unlocks = state.taken.length === tasks.length;
  if (unlocks) Object.assign(state, { act: state.act + 1, taken: [] });
  return {
    act: state.act,
    tasks: chainRecords(player),
    niubee: unlocks ? addArtifact(player, state.act) : null,
    rewards,
  };
});

redPoint(RedPointId.神器, (player) => chainRecords(player).some(({ finish, reward }) => finish && !reward));

prepare((player, by) => {
  const count = by({ new: 0, middle: 3, rich: 12, all: artifacts.rows.length });
  for (const { id } of artifacts.rows.slice(0, count)) addArtifact(player, id);
  // The step matches the artifacts given, so 3 of them put the player at step 3, but it never
  // exceeds the length of the chain.
  artifactsOf(player).act = Math.min(count, CHAIN);
});
