import { artifacts, CHAIN } from '../../../content/tables/artifact/artifacts';
import { type TaskRow, tasks } from '../../../content/tables/tasks';
import type { Draft } from '../../../protocol/codec';
import { Result } from '../../../protocol/enums/result';
import type { ShenqiRecord, TaskRecord } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Format } from '../../game/state';
import { progressOf } from '../task/tasks';

export type Artifact = Required<Draft<ShenqiRecord>>;

export interface ArtifactState {
  /** How many artifacts of the chain are unlocked, and the tasks for the next one whose rewards are taken. */
  act: number;
  taken: string[];
  owned: Artifact[];
}

export const artifactsOf = (player: Player): ArtifactState =>
  player.doc('artifacts', () => ({ act: 0, taken: [], owned: [] }));

export const newArtifact = (dataId: number): Artifact => ({
  code: `n${dataId}`,
  dataId,
  star: 1,
  strong: 0,
  forging: 0,
  talent: 0,
  frequency: 0,
});

export function addArtifact(player: Player, dataId: number): Artifact {
  const artifact = newArtifact(dataId);
  artifactsOf(player).owned.push(artifact);
  return artifact;
}

/** Those of these artifacts that stand in a formation, in the order of their slots. */
export const wornIn = (format: Format | undefined, owned: readonly Artifact[]): Artifact[] =>
  format
    ? [format.NB1, format.NB2, format.NB3]
        .map((worn) => owned.find(({ code }) => code === worn))
        .filter((artifact) => artifact !== undefined)
    : [];

/** Activation, cultivation and bonds wait for it. */
export const passedChain = (player: Player): boolean => artifactsOf(player).act >= CHAIN;

export function checkChain(player: Player): void {
  if (!passedChain(player)) refuse(Result.NiubeeNeedActiveAll);
}

/** The artifact that a request wants to cultivate, or the end of that request. */
export function cultivated(player: Player, code: string): Artifact {
  checkChain(player);
  return artifactsOf(player).owned.find((artifact) => artifact.code === code) ?? refuse(Result.NiubeeNoActive);
}

/** The tasks that unlock the next artifact after so many; none past the chain. */
export const chainTasks = (act: number): TaskRow[] => artifacts.find(act + 1)!.taskid.map((id) => tasks.find(id)!);

export function chainRecords(player: Player): Draft<TaskRecord>[] {
  const { act, taken } = artifactsOf(player);
  return chainTasks(act).map((task) => {
    const code = String(task.id);
    return { code, dataId: task.id, ...progressOf(player, task), reward: taken.includes(code) };
  });
}
