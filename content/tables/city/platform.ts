import { Item } from '../goods/itemIds';
import { costs, goodsIn } from '../ledger';
import { parameters } from '../parameters';
import { keyed } from '../table';
import { gold, heroExp, type ItemValue, item } from '../values';

/** What a slot of the hero platform costs: stones, or else diamonds. */
export interface PlatformSlotRow {
  /** The number of the unlock. */
  name: number;
  stoneNum: number;
  jadeNum: number;
}

export interface PlatformLevelRow {
  /** The level, and what it costs to reach it. */
  name: number;
  itemValue: ItemValue[];
}

const SLOT_PRICES = [100, 200, 300, 400, 600, 900, 1200, 1800, 2400, 3000];

export const platformSlots = keyed(
  'positiondate',
  'name',
  Array.from({ length: 60 }, (_, index): PlatformSlotRow => {
    const price = SLOT_PRICES[index] ?? SLOT_PRICES.at(-1)!;
    return { name: index + 1, stoneNum: price, jadeNum: price };
  }),
);

/** One of these lifts every seated hero, and costs about as much as the last level of one. */
export const platformLevels = keyed(
  'platformdate',
  'name',
  Array.from(
    { length: 60 },
    (_, step): PlatformLevelRow => ({
      name: parameters.platformUpBreachCondition[1]! + step + 1,
      itemValue: [
        gold(3_000_000 + step * 50_000),
        heroExp(3_600_000 + step * 60_000),
        item(Item.stageJade, 1000 + step * 50),
      ],
    }),
  ),
);

export const platformCosts = costs('A slot or level of the platform', () => [
  ...platformSlots.rows.map(({ stoneNum }) => item(Item.platformStone, stoneNum)),
  ...goodsIn(platformLevels),
]);
