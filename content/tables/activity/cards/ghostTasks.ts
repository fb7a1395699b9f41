/** The tasks of the gods and demons: those for summoning, and the daily board with its boxes. */
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { source } from '../../ledger';
import type { ActivityTask } from '../../tasks';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';
import { DEMONS, GODS } from './ghostPool';

const tokens = (count: number) => item(Item.adventToken, count);

const SUMMONS: readonly (readonly [summons: number, ...ItemValue[]])[] = [
  [1, diamonds(20), gold(50_000)],
  [5, tokens(1), item(Item.stageJade, 100)],
  [10, tokens(1), diamonds(50), item(Item.starStone, 5)],
  [20, tokens(2), diamonds(100), item(Item.sealCinnabar, 10)],
  [40, tokens(3), diamonds(200), item(Item.superSummonToken, 3)],
  [60, tokens(3), shard(campShard(GODS, 5), 10), shard(campShard(DEMONS, 5), 10)],
];

export const ghostSummonTasks = SUMMONS.map(
  ([target, ...rewards], index): ActivityTask => ({ id: 48101 + index, goal: 'summonGodsAndDemons', target, rewards }),
);

/** In reading order. None needs a victory, so that a player who is stuck somewhere still fills the board. */
const BOARD = [
  ['claimIdleRewards', 1, gold(10_000)],
  ['sweep', 1, heroExp(10_000)],
  ['convertGold', 1, diamonds(5)],
  ['summon', 1, item(Item.stageJade, 20)],
  ['fightArena', 3, diamonds(10)],
  ['fuseEquipment', 3, gold(20_000)],
  ['fightTower', 3, item(Item.stageJade, 20)],
  ['fightDungeons', 2, heroExp(20_000)],
  ['buyInShop', 1, gold(10_000)],
] as const;

export const boardTasks = BOARD.map(([goal, target, reward], index) => ({
  id: 48201 + index,
  goal,
  target,
  rewards: [reward],
})) satisfies ActivityTask[];

/** Three rows, three columns. */
export const lineBoxes = [
  { id: 1, positions: [1, 2, 3], goods: [tokens(1)] },
  { id: 2, positions: [4, 5, 6], goods: [item(Item.summonToken, 1)] },
  { id: 3, positions: [7, 8, 9], goods: [item(Item.stageJade, 50)] },
  { id: 4, positions: [1, 4, 7], goods: [item(Item.sealCinnabar, 2)] },
  { id: 5, positions: [2, 5, 8], goods: [tokens(1)] },
  { id: 6, positions: [3, 6, 9], goods: [item(Item.starStone, 1)] },
];

/** By the line boxes taken in a round: five full boards of the seven win the grand prize. */
export const countBoxes = [
  { id: 1, condition: 5, goods: [tokens(1), gold(100_000)] },
  { id: 2, condition: 12, goods: [tokens(2), diamonds(50)] },
  { id: 3, condition: 20, goods: [tokens(3), diamonds(100)] },
  { id: 4, condition: 30, goods: [tokens(5), shard(campShard(GODS, 5), 20)] },
];

export const ghostTaskSource = source('Act_SMKCMainLayer', () =>
  [...lineBoxes, ...countBoxes].flatMap(({ goods }) => goods.filter(({ id }) => id === Item.adventToken)),
);
