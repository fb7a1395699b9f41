/*
 * Keeps a player's artifacts: it hands out the chain's task rewards, sells first stars for shards,
 * and feeds worn artifacts into battle bonuses and red points. The handlers share the state from
 * artifactsOf, which holds the act, the codes taken in it and the owned artifacts, and they change
 * it in place. While the chain runs, artifacts come from finishing acts; activation by dataId goes
 * through checkChain first. The last block fills prepared accounts with the same state.
 */
import { artifactStarRow } from '../../../content/tables/artifact/artifactGrowth';
import { artifactSlots, artifacts, CHAIN } from '../../../content/tables/artifact/artifacts';
import { artifactShard } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { FormatType } from '../../../protocol/kinds';
import { NiuBeeActiveRequest, NiuBeeRequest, NiuBeeTaskBonusRequest } from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { artifactBonus } from '../../rules/artifact/artifactBonus';
import {
  addArtifact,
  artifactsOf,
  chainRecords,
  chainTasks,
  checkChain,
  passedChain,
  wornIn,
} from '../../rules/artifact/artifacts';
import { bonus } from '../../rules/battle/army';
import { claim } from '../../rules/goods/claim';
import { grant, lacking, pay } from '../../rules/goods/goods';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { progressOf } from '../../rules/task/tasks';

answer(NiuBeeRequest, ({ player }) => {
  const { act, owned } = artifactsOf(player);
  return {
    act,
    tasks: chainRecords(player),
    niubees: owned,
    format: wornIn(player.formats[FormatType.NORMAL], owned).map(({ dataId }) => dataId),
  };
});

answer(NiuBeeTaskBonusRequest, ({ req: { code }, player, grant, refuse }) => {
  checkOpen(player, FuncModule.TYPE_神器);
  const state = artifactsOf(player);
  const tasks = chainTasks(state.act);
  // The search covers the tasks of the current act, so a code from an earlier or later act is
  // refused as a wrong parameter.
  const task = tasks.find(({ id }) => String(id) === code) ?? refuse(Result.ParamError);
  const codes = { taken: Result.TaskRewarded, early: Result.TaskCantReward };
  claim(state.taken, code, progressOf(player, task).finish, codes);
  const rewards = grant(task.itemValue);
  // This count relies on claim having put the code into state.taken, so it must follow the claim.
  const unlocks = state.taken.length === tasks.length;
  // The act moves on before the reply is built, so the reply shows the next act's tasks and
  // addArtifact gets the raised number: closing act 2 sets act to 3 and adds artifact 3.
  if (unlocks) Object.assign(state, { act: state.act + 1, taken: [] });
  return {
    act: state.act,
    tasks: chainRecords(player),
    niubee: unlocks ? addArtifact(player, state.act) : null,
    rewards,
  };
});

answer(NiuBeeActiveRequest, ({ req: { dataId }, player, refuse }) => {
  checkChain(player);
  // The row of star 1 holds the price of owning the artifact at all. Both refusals come before
  // pay, so a wrong or repeated request costs nothing.
  const first = artifactStarRow(dataId, 1) ?? refuse(Result.ParamError);
  if (artifactsOf(player).owned.some((artifact) => artifact.dataId === dataId)) refuse(Result.NiubeeExist);
  pay(player, first.upStar);
  return { niubee: addArtifact(player, dataId) };
});

bonus((player) => {
  const { owned } = artifactsOf(player);
  return (hero, format) => (format ? wornIn(format, owned).flatMap((artifact) => artifactBonus(artifact, hero)) : []);
});

/** For the first star of an artifact or for its next one. */
function hasShardsForStar(player: Player): boolean {
  const { owned } = artifactsOf(player);
  return artifacts.rows.some(({ id }) => {
    // An artifact not owned counts as star 0 and looks up star 1; one at star 3 looks up star 4.
    // Beyond the top star there is no row, and the artifact is passed over.
    const next = artifactStarRow(id, (owned.find(({ dataId }) => dataId === id)?.star ?? 0) + 1);
    return next !== undefined && !lacking(player, next.upStar);
  });
}

redPoint(RedPointId.神器, (player) => {
  if (!isOpen(player, FuncModule.TYPE_神器)) return false;
  if (passedChain(player)) return hasShardsForStar(player);
  return chainRecords(player).some(({ finish, reward }) => finish && !reward);
});

redPoint(RedPointId.神器_上阵, (player) => {
  const { owned } = artifactsOf(player);
  const open = artifactSlots.rows.filter(({ lv }) => lv <= player.profile.level).length;
  // With three slots open, two artifacts owned and one worn, 1 < 2 lights the point. Wearing the
  // second puts it out, as the third slot has nothing to fill it.
  return wornIn(player.formats[FormatType.NORMAL], owned).length < Math.min(open, owned.length);
});

const HALF_RAISED = { star: 3, strong: 20, forging: 2, talent: 1, frequency: 3 };

prepare((player, by) => {
  const count = by({ new: 0, middle: 3, rich: 12, all: artifacts.rows.length });
  const raised = by<readonly number[]>({ new: [], rich: [3, 4, 9], all: [3, 4, 9, 10, 17, 18] });
  // Object.assign ignores the false that comes from an id outside raised, so such an artifact
  // stays as addArtifact made it.
  for (const { id } of artifacts.rows.slice(0, count))
    Object.assign(addArtifact(player, id), raised.includes(id) && HALF_RAISED);
  artifactsOf(player).act = Math.min(count, CHAIN);
  if (!passedChain(player)) return;
  // Enough for some stars and for the next artifact, and a beginning of the others.
  const shards = artifacts.rows.map(({ id }) => artifactShard(id, id % 4 === 1 && id <= count + 1 ? 120 : id % 16));
  // With a count of 12, ids 1, 5, 9 and 13 get 120 shards each, while id 14 gets 14 by the
  // remainder.
  grant(player, shards);
});
