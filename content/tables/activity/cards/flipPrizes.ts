/** What lies under the cards of the board. */
import { ANY_CAMP, campShard, wholeHero } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';

export interface FlipPrize {
  /** The higher, the more precious. */
  id: number;
  goods: ItemValue;
  weight: number;
}

/** Each thing comes in a small, a middling and a large amount. */
const THINGS: readonly ((times: number) => ItemValue)[] = [
  (times) => gold(20_000 * times),
  (times) => heroExp(15_000 * times),
  (times) => item(Item.stageJade, 30 * times),
  (times) => item(Item.artifactIron, 10 * times),
  (times) => item(Item.sealMarrow, 10 * times),
  (times) => item(Item.dew, 15 * times),
  (times) => item(Item.summonToken, times),
  (times) => diamonds(20 * times),
  (times) => shard(campShard(ANY_CAMP, 4), 5 * times),
  (times) => shard(campShard(ANY_CAMP, 5), times),
];
const WEIGHTS = [6, 3, 1];

export const flipPrizes: readonly FlipPrize[] = WEIGHTS.flatMap((weight, size) =>
  THINGS.map((thing, index) => ({ id: size * THINGS.length + index + 1, goods: thing(size + 1), weight })),
);

export const CARDS_OF_A_ROUND = 20;

/** The grand prizes, each with the first round in which it may be chosen. */
export const flipGrandPrizes = (
  [
    [1, shard(campShard(ANY_CAMP, 5), 10)],
    [1, item(Item.superSummonToken, 2)],
    [1, item(Item.destinyCharm, 2)],
    [2, diamonds(500)],
    [3, shard(campShard(ANY_CAMP, 5), 25)],
    [3, item(Item.superSummonToken, 5)],
    [5, wholeHero('铁扇公主')],
    [8, wholeHero('应龙')],
  ] as const
).map(([condition, goods], index) => ({ id: index + 1, condition, goods }));
