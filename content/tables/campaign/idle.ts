/** What time alone brings: the drops of the campaign, and the rewards for staying in the game. */

import { RewardType } from '../../../protocol/enums/reward';
import { campShard } from '../goods/debris';
import { Item } from '../goods/itemIds';
import { equipment } from '../hero/equipment';
import { source } from '../ledger';
import { keyed } from '../table';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../values';

/** The counts of a band's drops are what so many minutes bring on average. */
export const DROP_MINUTES = 480;

const ANY_CAMP = 100;
const POSITIONS = [1, 2, 3, 4];

/** One step better with each of the first chapters, then with every second: the best pieces must be fused. */
function pieces(chapter: number): ItemValue[] {
  const step = chapter <= 6 ? chapter - 1 : 2 + Math.floor(chapter / 2);
  return POSITIONS.map((place) => {
    const { id } = equipment.rows.filter(({ position }) => position === place)[step]!;
    return { type: RewardType.TYPE_EQUIP, id, count: 3 };
  });
}

export const idleDrops = (chapter: number): ItemValue[] => [
  shard(campShard(ANY_CAMP, 4), 8 + chapter * 2),
  ...pieces(chapter),
  shard(campShard(ANY_CAMP, 3), 40),
  item(Item.stageJade, 30 + chapter * 10),
  item(Item.summonToken, 1),
  ...(chapter >= 2 ? [item(Item.artifactIron, chapter * 4)] : []),
  ...(chapter >= 3 ? [item(Item.dew, chapter * 2)] : []),
];

export interface OnlineRewardRow {
  id: number;
  /** Minutes in the game, counted anew each day. */
  time: number;
  reward: ItemValue;
}

const LADDER: readonly [minutes: number, reward: ItemValue][] = [
  [1, gold(5000)],
  [3, heroExp(5000)],
  [5, item(Item.stageJade, 20)],
  [10, diamonds(10)],
  [15, shard(campShard(ANY_CAMP, 3), 20)],
  [20, gold(20_000)],
  [30, item(Item.summonToken, 1)],
  [40, heroExp(20_000)],
  [60, diamonds(30)],
  [90, item(Item.stageJade, 60)],
  [120, shard(campShard(ANY_CAMP, 4), 15)],
  [180, item(Item.superSummonToken, 1)],
];

export const onlineRewards = keyed(
  'onliereward',
  'id',
  LADDER.map(([time, reward], index): OnlineRewardRow => ({ id: index + 1, time, reward })),
);

export const onlineSource = source('WarLayer', () => onlineRewards.rows.map(({ reward }) => reward));
