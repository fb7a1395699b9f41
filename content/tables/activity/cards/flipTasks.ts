/** The tasks of the flip-card event, their boxes, and the turntable that their lamps spin. */
import { ANY_CAMP, campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import type { ActivityTask } from '../../tasks';
import { diamonds, gold, heroExp, item, shard } from '../../values';

/** What a day brings; each goal comes a second time for so many days. */
const A_DAY: readonly [ActivityTask['goal'], number][] = [
  ['claimIdleRewards', 2],
  ['sweep', 1],
  ['summon', 2],
  ['fightArena', 3],
  ['fightDungeons', 2],
  ['fightTower', 2],
  ['finishMissions', 2],
  ['fuseEquipment', 2],
  ['buyInShop', 1],
  ['convertGold', 1],
];
const STEPS = [
  { days: 1, gift: item(Item.treasureLamp, 1) },
  { days: 5, gift: gold(20_000) },
];

/** Their tokens turn a whole board, so who does them all is sure of a grand prize. */
export const flipTasks: readonly ActivityTask[] = STEPS.flatMap(({ days, gift }, step) =>
  A_DAY.map(([goal, target], index) => ({
    id: 45_001 + step * A_DAY.length + index,
    goal,
    target: target * days,
    rewards: [item(Item.flipToken, 1), gift],
  })),
);

/** For so many finished tasks. */
export const flipBoxes = [5, 10, 15, 20].map((condition, index) => ({
  id: index + 1,
  condition,
  goods: [item(Item.flipToken, index + 1), item(Item.treasureLamp, index + 1)],
}));

/** Clockwise from the top; the first and the fifth lie on golden fields. */
export const flipSlots = (
  [
    [shard(campShard(ANY_CAMP, 5), 10), 2],
    [gold(30_000), 22],
    [item(Item.flipToken, 1), 8],
    [item(Item.stageJade, 40), 20],
    [item(Item.superSummonToken, 1), 4],
    [heroExp(20_000), 22],
    [diamonds(30), 10],
    [item(Item.summonToken, 1), 12],
  ] as const
).map(([goods, weight], index) => ({ position: index + 1, goods, weight }));
