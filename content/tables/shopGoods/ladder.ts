import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { item } from '../values';
import { anyShards, points } from './kinds';
import { stock } from './stock';

/** Nothing here has a limit: the points themselves are scarce. */
export const ladderStock = stock(63, points(RewardType.TYPE_天梯积分), [
  [anyShards(5, 10), 2400],
  [anyShards(4, 30), 1200],
  [item(Item.superSummonToken, 1), 1000],
  [item(Item.campToken, 1), 6000],
  [item(Item.artifactToken, 1), 1000],
  [item(Item.fateStone, 1), 750],
  [item(Item.dragonCharm, 1), 1500],
  [item(Item.starStone, 10), 500],
  [item(Item.stageJade, 100), 250],
]);
