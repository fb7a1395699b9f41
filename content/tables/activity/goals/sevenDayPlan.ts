/** What each of a player's first seven days asks for. All counts run from the first day. */
import { Item } from '../../goods/itemIds';
import type { ActivityTask } from '../../tasks';
import { diamonds, gold, heroExp, type ItemValue, item } from '../../values';

type Goals = readonly [goal: ActivityTask['goal'], ...targets: number[]];
type Tab = readonly [name: string, ...goals: Goals[]];

const growth = (stages: number[], levels: number[]): Tab => [
  '修行之路',
  ['reachStage', ...stages],
  ['playerLevel', ...levels],
];

/** Of each day: the yuan that it asks for in all and in one day, and its two tabs of play. */
const DAYS: readonly (readonly [inAll: number, inADay: number, Tab, Tab])[] = [
  [6, 6, growth([5, 10, 20], [5, 10, 15]), ['招贤纳士', ['summon', 1, 5, 10], ['raiseHeroes', 10, 30, 60]]],
  [24, 18, growth([25, 30, 35], [18, 20, 22]), ['野外历练', ['claimIdleRewards', 3, 6, 10], ['sweep', 1, 2, 4]]],
  [68, 50, growth([40, 45, 50], [24, 26, 28]), ['镇妖除魔', ['fightTower', 3, 8, 15], ['fightDungeons', 4, 8, 12]]],
  [
    128,
    68,
    growth([55, 60, 65], [29, 30, 32]),
    ['论道争锋', ['fightArena', 3, 6, 10], ['reachArenaPlace', 950, 900, 800]],
  ],
  [198, 98, growth([70, 75, 80], [33, 34, 36]), ['炼器生财', ['fuseEquipment', 5, 15, 30], ['convertGold', 5, 10, 20]]],
  [328, 128, growth([85, 90, 95], [37, 38, 40]), ['云游四方', ['finishMissions', 2, 5, 8], ['buyInShop', 1, 3, 6]]],
  [648, 198, growth([100, 110, 120], [41, 43, 45]), ['群英荟萃', ['ownHeroes', 15, 20, 25], ['summon', 30, 50, 70]]],
];

/** For the three steps of a goal. */
const prizes = (day: number): ItemValue[][] => [
  [gold(3000 * day), heroExp(500 * day)],
  [diamonds(5), gold(4000 * day)],
  [diamonds(10), item(Item.stageJade, 2 * day)],
];

const forPaying = (yuan: number): ItemValue[] => [
  item(Item.superSummonToken, Math.ceil(yuan / 100)),
  diamonds(2 * yuan),
  gold(2000 * yuan),
];

export interface SevenDayGoal {
  day: number;
  tab: number;
  name: string;
  /** For those who came in the server's first week, and for all who came later. */
  tasks: readonly [ActivityTask, ActivityTask];
}

/** Who comes later finds the arena's places taken, and only has to fight there. */
const forLatecomers = (task: ActivityTask, step: number): ActivityTask =>
  task.goal === 'reachArenaPlace' ? { ...task, id: task.id + 50, goal: 'fightArena', target: 12 + 3 * step } : task;

export const sevenDayPlan = DAYS.flatMap(([inAll, inADay, ...play], index) => {
  const day = index + 1;
  const paying: Tab = ['充值福利', ['payInAll', inAll * 100], ['payInADay', inADay * 100]];
  let id = 44_000 + day * 100;
  return [paying, ...play].flatMap(([name, ...goals], tab) =>
    goals.flatMap(([goal, ...targets]) =>
      targets.map((target, step): SevenDayGoal => {
        const task = { id: ++id, goal, target, rewards: tab === 0 ? forPaying(target / 100) : prizes(day)[step]! };
        return { day, tab: tab + 1, name, tasks: [task, forLatecomers(task, step)] };
      }),
    ),
  );
});

export const sevenDayTasks = [...new Set(sevenDayPlan.flatMap(({ tasks }) => tasks))];
