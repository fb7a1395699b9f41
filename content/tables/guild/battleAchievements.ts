/*
 * Turns short ladders of growing targets into numbered goals, and the goals into achievement rows.
 * `steps` flattens the ladders of one group and numbers them in a single run; `battleGoals` joins
 * both groups, and the achievement rows point back to the goals through `taskid`.
 */
import { listed } from '../table';
import type { Goal } from '../tasks';
import { diamonds } from '../values';
import { battlePoints } from './battle';

export const AchievementGroup = { own: 1, guild: 2 } as const;

export interface BattleAchievementRow {
  id: number;
  group: number;
  taskid: number;
}

type Ladder = readonly [goal: keyof typeof Goal, before: string, targets: readonly number[], after: string];

/**
 * The 19 targets here take the goal ids 3001 to 3019. Ids go by position, so a target added in the
 * middle renumbers those behind it.
 */
const OWN: readonly Ladder[] = [
  ['challengeForts', '在宗门战中挑战', [1, 5, 10, 30, 60], '次'],
  ['takeStars', '累计夺取', [3, 10, 30, 60, 120], '颗星'],
  ['winHardChallenges', '以困难难度获胜', [1, 5, 10, 20, 40], '次'],
  ['raiseGain', '挑战废墟提升增益', [1, 5, 10, 20], '次'],
];

const GUILD: readonly Ladder[] = [
  ['guildBattles', '宗门完成', [1, 3, 10, 20, 40], '场宗门战'],
  ['guildVictories', '宗门赢得', [1, 3, 5, 10, 20], '场宗门战'],
  ['guildStars', '宗门累计夺取', [30, 100, 300, 600, 1000], '颗星'],
  ['guildRuins', '宗门累计攻破', [5, 20, 50, 100], '座据点'],
];

/**
 * Rewards start over with each ladder while the ids run on: the first target of `takeStars` has id
 * 3006, yet its step is 0 again and it gives `battlePoints(50)` and `diamonds(10)`. The own group
 * must stay within 100 goals, or its ids run into 3101.
 */
const steps = (group: number, first: number, ladders: readonly Ladder[]) =>
  ladders
    .flatMap(([goal, before, targets, after]) =>
      targets.map((target, step) => ({
        goal,
        before,
        target,
        after,
        rewards: [battlePoints(50 * (step + 1)), diamonds(10 * (step + 1))],
      })),
    )
    .map((task, index) => ({ id: first + index, group, ...task }));

/** What their rows of the task table are made of. */
export const battleGoals = [...steps(AchievementGroup.own, 3001, OWN), ...steps(AchievementGroup.guild, 3101, GUILD)];

export const battleAchievements = listed(
  'unionfightachievement',
  battleGoals.map(({ id, group }, index): BattleAchievementRow => ({ id: index + 1, group, taskid: id })),
);
