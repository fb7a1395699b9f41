import { leaderAt } from '../battle/leaders';
import { steadyPower } from '../battle/steadyPower';
import { Item } from '../goods/itemIds';
import { strategyBooks } from '../hero/strategies';
import { source } from '../ledger';
import { keyed } from '../table';
import { diamonds, gold, heroExp, type ItemValue, item } from '../values';

export interface FloorRow {
  id: number;
  /** The number of the floor, as its id. */
  level: number;
  /** The hero who leads its guards, and their power. */
  main: number;
  dps: number;
  /** For the first victory and for each sweep; the first victory also gives `firstRewardValue`. */
  rewardValue: ItemValue[];
  firstRewardValue: ItemValue[];
}

export const TOP_FLOOR = 300;
const [FIRST_LEVEL, TOP_LEVEL] = [10, 200];

/** The level of the steady player whom the guards of a floor match. */
export const guardLevel = (floor: number): number =>
  FIRST_LEVEL + ((TOP_LEVEL - FIRST_LEVEL) * (floor - 1)) / (TOP_FLOOR - 1);

/** Who comes to the upper half wears gear that the curve does not count, so its guards grow a quarter beyond it. */
const upperHalf = (floor: number) => 1 + 0.25 * Math.max((2 * floor) / TOP_FLOOR - 1, 0);

/** The books take turns. */
const book = (turn: number, count: number) => item(strategyBooks[turn % strategyBooks.length]!.id, count);
const FIRST_WITH_BOOK = 20;

function firstReward(floor: number): ItemValue[] {
  const tier = Math.ceil(floor / 10);
  if (floor % 10 === 0) return [item(Item.starStone, 10 + 2 * tier), diamonds(100)];
  if (floor % 5 === 0) return [item(Item.soulCrystal, 5 + tier), diamonds(30)];
  return [diamonds(20)];
}

export const floors = keyed(
  'tower',
  'id',
  Array.from({ length: TOP_FLOOR }, (_, index): FloorRow => {
    const floor = index + 1;
    return {
      id: floor,
      level: floor,
      main: leaderAt(guardLevel(floor), floor),
      // The floors of a flight grow harder, and its last is a gate.
      dps: steadyPower(guardLevel(floor), upperHalf(floor) * (floor % 10 === 0 ? 1 : 0.9 + 0.005 * (floor % 10))),
      rewardValue: [
        item(Item.stageJade, 10 + Math.floor(floor / 2)),
        item(Item.starStone, Math.ceil(floor / 30)),
        ...(floor < FIRST_WITH_BOOK ? [] : [book(floor, 1), item(Item.soulCrystal, Math.floor(floor / 10))]),
        gold(2000 + 300 * floor),
        heroExp(1000 + 150 * floor),
      ],
      firstRewardValue: firstReward(floor),
    };
  }),
);

export interface FloorRewardRow {
  id: number;
  /** The floor to pass. */
  condition: number;
  itemValue: ItemValue[];
}

export const floorRewards = keyed(
  'towerlvreward',
  'id',
  Array.from({ length: TOP_FLOOR / 10 }, (_, index): FloorRewardRow => {
    const id = index + 1;
    const great = id % 5 === 0;
    return {
      id,
      condition: id * 10,
      itemValue: [
        great ? item(Item.superSummonToken, 3) : diamonds(100),
        item(Item.starStone, 20 + 5 * id),
        book(index, great ? 6 : 2),
      ],
    };
  }),
);

export interface TowerGiftRow {
  id: number;
  /** The floor to pass. */
  condition: number;
  /** In diamonds. */
  originalprice: number;
  currentprice: number;
  reward: ItemValue[];
}

export const towerGifts = keyed(
  'towerZhuliGift',
  'id',
  Array.from({ length: TOP_FLOOR / 20 }, (_, index): TowerGiftRow => {
    const id = index + 1;
    return {
      id,
      condition: id * 20,
      originalprice: 400 + 600 * id,
      currentprice: 48 + 120 * id,
      reward: [item(Item.starStone, 20 * id), item(Item.stageJade, 300 * id), book(index, 2 + id)],
    };
  }),
);

export const towerSource = source('XiuLianTaLayer', () => floors.rows.flatMap(({ rewardValue }) => rewardValue));
