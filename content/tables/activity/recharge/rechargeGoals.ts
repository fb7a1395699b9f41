/** What comes on top of a round's payments: for their sum, and for the days that had one. */
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';

const ANY_CAMP = 100;
const fiveStars = (count: number) => shard(campShard(ANY_CAMP, 5), count);
const tokens = (count: number) => item(Item.superSummonToken, count);

const goals = (...rows: [condition: number, ...goods: ItemValue[]][]) =>
  rows.map(([condition, ...itemValue], index) => ({ id: index + 1, condition, itemValue }));

/** By fen. */
export const amountGoals = goals(
  [600, tokens(1), gold(50_000), item(Item.stageJade, 50)],
  [3000, tokens(2), gold(100_000), item(Item.stageJade, 150)],
  [9800, tokens(3), fiveStars(10), heroExp(200_000)],
  [19_800, tokens(5), fiveStars(20), item(Item.artifactIron, 100)],
  [32_800, tokens(8), fiveStars(30), item(Item.artifactToken, 2), gold(500_000)],
  [64_800, tokens(12), fiveStars(50), item(Item.artifactToken, 5), heroExp(800_000)],
);

/** In fen: a day counts with one payment of so much. */
export const PAY_DAY_LEAST = 600;

export const payDayGoals = goals(
  [1, diamonds(30), item(Item.summonToken, 2), gold(30_000)],
  [2, diamonds(60), tokens(1), heroExp(50_000)],
  [3, diamonds(90), tokens(2), item(Item.stageJade, 150)],
  [5, diamonds(150), tokens(3), fiveStars(10)],
  [7, diamonds(210), tokens(4), fiveStars(20)],
  [10, diamonds(300), tokens(6), fiveStars(50), item(Item.artifactToken, 2)],
);
