/** The ten-pull that is seen before it is taken. */
import { SummonPoolType } from '../../../protocol/enums/shop';
import { summonPools } from '../city/summonPools';
import { Goal, type TaskRow, tasks } from '../tasks';

const taskFor = (goal: Goal, target: number): TaskRow =>
  tasks.rows.find(({ finish, finishref }) => finish === goal && finishref[0] === target)!;

const pool = summonPools.rows.filter(({ type }) => type === SummonPoolType.TYPE_SUPER);

export const tenPull = {
  /** One for each round. The first is done before the window opens. */
  tasks: [taskFor(Goal.playerLevel, 5), taskFor(Goal.reachStage, 60), taskFor(Goal.reachStage, 100)],
  groups: 3,
  heroes: 10,
  /** Each group has one of these, and no two groups of a round the same. */
  leaders: pool.find(({ quality }) => quality === 5)!.rewardValue,
  followers: pool.filter(({ quality }) => quality < 5).flatMap(({ rewardValue }) => rewardValue),
};
