/** What a player gets for coming: the month's sign-ins, and the first seven days of logging in. */
import { campShard } from '../goods/debris';
import { Item } from '../goods/itemIds';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../values';

const ANY_CAMP = 100;
const ZHAO_YUN = 2140305;

/** A row of the calendar; its last day is the best, and better in each week. */
const week = (number: number): ItemValue[] => [
  diamonds(20 + 10 * number),
  gold(20_000 * number),
  item(Item.summonToken, 1 + number),
  heroExp(20_000 * number),
  item(Item.stageJade, 40 * number),
  shard(campShard(ANY_CAMP, 4), 10),
  number % 2 === 1 ? item(Item.superSummonToken, number) : shard(campShard(ANY_CAMP, 5), 5 * number),
];

/** By the count of sign-ins. A short month leaves out the last ones. */
export const signInRewards: readonly ItemValue[] = [1, 2, 3, 4, 5].flatMap(week).slice(0, 31);

/** The first of a day's goods is shown on its tile. */
export const loginDays = [
  [diamonds(100), gold(20_000)],
  [shard(campShard(ANY_CAMP, 4), 30), heroExp(20_000)],
  [item(Item.superSummonToken, 2), gold(30_000)],
  [item(Item.stageJade, 150), heroExp(30_000)],
  [diamonds(200), item(Item.summonToken, 3)],
  [item(Item.summonToken, 8), gold(50_000)],
  [shard(ZHAO_YUN, 50), diamonds(200), item(Item.superSummonToken, 2)],
].map((goods, index) => ({ id: index + 1, goods }));
