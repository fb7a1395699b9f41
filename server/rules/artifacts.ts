import { Goal, type TaskRow, tasks } from '../../content/tables/tasks';
import type { Draft } from '../../protocol/codec';
import type { ShenqiRecord, ShenqiTaskRecord } from '../../protocol/messages';
import type { Player } from '../game/player';
import { progressOf } from './tasks';

export type Artifact = Required<Draft<ShenqiRecord>>;

export interface ArtifactState {
  /** How many artifacts of the chain are unlocked, and the tasks for the next one whose rewards are taken. */
  act: number;
  taken: string[];
  owned: Artifact[];
}

/** The artifacts that tasks unlock one after the other. */
export const CHAIN = 5;
const GOALS: readonly Goal[] = [Goal.playerLevel, Goal.reachStage, Goal.ownHeroes];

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

/** The tasks of a step of the chain: the same goals, ever higher. */
export const chainTasks = (act: number): TaskRow[] =>
  act >= CHAIN ? [] : GOALS.map((goal) => tasks.rows.filter(({ finish }) => finish === goal)[act]!);

export function chainRecords(player: Player): Draft<ShenqiTaskRecord>[] {
  const { act, taken } = artifactsOf(player);
  return chainTasks(act).map((task) => {
    const code = String(task.id);
    return { code, dataId: task.id, ...progressOf(player, task), reward: taken.includes(code) };
  });
}
