/** What the travelling merchant may have with him. */
import { Item } from '../goods/itemIds';
import { diamonds, gold, heroExp, item, shard } from '../values';
import { anyShards, isRandom, isRare, jade, shardsOf } from './kinds';
import { type Line, rolled, stock } from './stock';

/** The first place has a trifle that a player can pay for with the first victory. */
const TRIFLE = { leads: true, rebate: 1 };

/**
 * Bare prices are diamonds, while a `gold` value replaces the currency for its line. The shard
 * lines work out their terms from the row: a random one of a common camp costs 360 at weight 3, a
 * particular one of a rare camp 480 * 2 = 960 at weight 1/3, so it weighs a ninth as much. They
 * stand last and begin at id 14019; a line put in above them would shift all their ids, by which
 * purchases are kept.
 */
export const marketStock = rolled(
  [6, 8],
  stock(14, diamonds, [
    [item(Item.stageJade, 10), gold(500), TRIFLE],
    [heroExp(2000), gold(500), TRIFLE],
    [anyShards(3, 2), gold(500), TRIFLE],
    [item(Item.summonToken, 1), gold(40_000), { weight: 30, rebate: 8 }],
    [item(Item.stageJade, 100), gold(50_000), { weight: 40 }],
    [item(Item.artifactIron, 50), gold(80_000), { weight: 25 }],
    [item(Item.dew, 30), gold(70_000), { weight: 20, rebate: 7 }],
    [anyShards(3, 20), gold(50_000), { weight: 35 }],
    [anyShards(4, 10), gold(180_000), { weight: 20, rebate: 9 }],
    [jade(101), gold(60_000), { weight: 20 }],
    [item(Item.superSummonToken, 1), 154, { weight: 20, rebate: 7 }],
    [item(Item.stageJade, 500), 75, { weight: 25, rebate: 6 }],
    [heroExp(200_000), 50, { weight: 20, rebate: 5 }],
    [item(Item.conversionStone, 20), 160, { weight: 12, rebate: 8 }],
    [item(Item.campToken, 1), 800, { weight: 8, rebate: 8 }],
    [item(Item.dragonCharm, 1), 210, { weight: 6, rebate: 7 }],
    [item(Item.fateStone, 5), 600, { weight: 6, rebate: 8 }],
    [anyShards(4, 30), 240, { weight: 20, rebate: 8 }],
    ...shardsOf(5).map(
      (row): Line => [
        shard(row.id, 10),
        (isRandom(row) ? 360 : 480) * (isRare(row.power) ? 2 : 1),
        { weight: (isRandom(row) ? 3 : 1) / (isRare(row.power) ? 3 : 1) },
      ],
    ),
  ]),
);
