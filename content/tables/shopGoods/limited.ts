/** The shop of the limited exchange. A round's fights drop about 6,000 points, so a player has to choose. */
import { RewardType } from '../../../protocol/enums/reward';
import { exchangeHeroes } from '../activity/exchange';
import { Item } from '../goods/itemIds';
import { gold, heroExp, item, shard } from '../values';
import { anyShards, points } from './kinds';
import { inAll, perDay, stock } from './stock';

const BARGAIN = { param: 1 };

/** One for each round, led by the shards of its hero. */
export const limitedStocks = exchangeHeroes.rows.map(({ stage, heroID }) =>
  stock(80 + stage, points(RewardType.TYPE_限时兑换积分), [
    [shard(heroID * 100 + 5, 10), 1000, inAll(5, BARGAIN)],
    [anyShards(5, 10), 800, inAll(3)],
    [item(Item.superSummonToken, 1), 400, inAll(5, BARGAIN)],
    [item(Item.campToken, 1), 3000, inAll(1)],
    [item(Item.goldenCompass, 1), 450, inAll(3)],
    [item(Item.treasureCompass, 1), 100, perDay(2)],
    [item(Item.stageJade, 50), 100, perDay(5)],
    [heroExp(20_000), 80, perDay(5)],
    [gold(10_000), 40],
  ]),
);
