import { Result } from '../../protocol/enums/result';
import { FormatType } from '../../protocol/kinds';
import { NiuBeeRequest, NiuBeeTaskBonusRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { addArtifact, artifactsOf, chainRecords, chainTasks } from '../rules/artifacts';
import { claim } from '../rules/claim';
import { progressOf } from '../rules/tasks';

answer(NiuBeeRequest, ({ player, now }) => {
  const { act, owned } = artifactsOf(player);
  const format = player.formats[FormatType.NORMAL];
  const worn = [format?.NB1, format?.NB2, format?.NB3];
  return {
    act,
    tasks: chainRecords(player, now),
    niubees: owned,
    format: worn.flatMap((code) => owned.find((artifact) => artifact.code === code)?.dataId ?? []),
  };
});

answer(NiuBeeTaskBonusRequest, ({ req: { code }, player, now, grant, refuse }) => {
  const state = artifactsOf(player);
  const tasks = chainTasks(state.act);
  const task = tasks.find(({ id }) => String(id) === code) ?? refuse(Result.ParamError);
  const codes = { taken: Result.TaskRewarded, early: Result.TaskCantReward };
  claim(state.taken, code, progressOf(player, task, now).finish, codes);
  const rewards = grant(task.itemValue);
  const unlocks = state.taken.length === tasks.length;
  if (unlocks) Object.assign(state, { act: state.act + 1, taken: [] });
  return {
    act: state.act,
    tasks: chainRecords(player, now),
    niubee: unlocks ? addArtifact(player, state.act) : null,
    rewards,
  };
});
