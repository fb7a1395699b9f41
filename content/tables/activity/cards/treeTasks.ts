/** The daily tasks of the weekly cards. They ask only for what is open at the event's level. */
import { RewardType } from '../../../../protocol/enums/reward';
import type { ActivityTask } from '../../tasks';
import { money } from '../../values';

export const water = (count: number) => money(RewardType.TYPE_营养水, count);
export const crystals = (count: number) => money(RewardType.TYPE_树神水晶, count);

const GOALS: readonly [ActivityTask['goal'], number][] = [
  ['claimIdleRewards', 1],
  ['sweep', 1],
  ['summon', 2],
  ['fightArena', 2],
  ['fightDungeons', 2],
  ['fuseEquipment', 1],
  ['buyInShop', 1],
  ['convertGold', 1],
];

export const treeTasks = GOALS.map(
  ([goal, target], index): ActivityTask => ({ id: 47_901 + index, goal, target, rewards: [water(1), crystals(5)] }),
);
