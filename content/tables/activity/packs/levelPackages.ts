/*
 * Builds the rewards for reaching a player level, each with a stock shared by all players. A
 * compact list gives level, stock and extra goods, and the mapping below turns each entry into a
 * numbered row with ten summon tokens put in front.
 */
import { NO_LIMIT } from '../../../../protocol/enums/firstGifts';
import { Item } from '../../goods/itemIds';
import { diamonds, gold, heroExp, type ItemValue, item } from '../../values';

export interface LevelPackageRow {
  id: number;
  levelcondition: number;
  /** For all players together. */
  maxReceiveTimes: number;
  itemValue: ItemValue[];
}

/**
 * Ids come from the position, so a row added in the middle renumbers those after it. The second
 * entry becomes id 2 for level 10, with 5000 to hand out: ten summon tokens, 20 diamonds and 10000
 * gold.
 */
const PACKAGES: readonly (readonly [level: number, stock: number, ...more: ItemValue[]])[] = [
  [3, NO_LIMIT, gold(5000)],
  [10, 5000, diamonds(20), gold(10000)],
  [15, 5000, diamonds(20), heroExp(10000)],
  [20, 3000, diamonds(30), item(Item.stageJade, 30)],
  [25, 3000, diamonds(30), gold(30000)],
  [30, 2000, diamonds(50), heroExp(30000)],
  [40, 1000, diamonds(50), item(Item.stageJade, 80)],
  [50, 500, diamonds(80), item(Item.superSummonToken, 1)],
  [60, 200, diamonds(100), item(Item.superSummonToken, 2), gold(200000)],
  [70, 100, diamonds(200), item(Item.superSummonToken, 5), heroExp(200000)],
];

/** Ten summons in each make the hundred that the city's button promises. Only the server reads them. */
export const levelPackages = PACKAGES.map(
  ([levelcondition, maxReceiveTimes, ...more], index): LevelPackageRow => ({
    id: index + 1,
    levelcondition,
    maxReceiveTimes,
    itemValue: [item(Item.summonToken, 10), ...more],
  }),
);
