/** What one yuan buys: a gift at once, and more as the buyer grows stronger. */

import { steadyPower } from '../../battle/steadyPower';
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { keyed } from '../../table';
import { diamonds, gold, type ItemValue, item, shard } from '../../values';

export interface OneYuanGiftRow {
  id: number;
  /** The power that it takes; 0 for the gift itself. */
  condition: number;
  reward: ItemValue;
}

const ANY_CAMP = 100;

/** By the level at which a steady player has the power. */
const MILESTONES: readonly [level: number, reward: ItemValue][] = [
  [20, gold(100_000)],
  [30, item(Item.stageJade, 200)],
  [40, diamonds(100)],
  [50, item(Item.superSummonToken, 2)],
  [55, diamonds(200)],
  [60, shard(campShard(ANY_CAMP, 5), 10)],
];

export const oneYuanGifts = keyed('actoneyuangift', 'id', [
  { id: 1, condition: 0, reward: item(Item.superSummonToken, 1) },
  ...MILESTONES.map(
    ([level, reward], index): OneYuanGiftRow => ({
      id: index + 2,
      condition: Math.floor(steadyPower(level) / 1000) * 1000,
      reward,
    }),
  ),
]);
