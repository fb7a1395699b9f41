/** The shops of the city whose currency is earned there: diamonds, hero essence, the souls of shards, and dew. */
import { RewardType } from '../../../protocol/enums/reward';
import { ItemShopPage } from '../../../protocol/enums/shop';
import type { DebrisRow } from '../goods/debris';
import { Item } from '../goods/itemIds';
import { strategyBooks } from '../hero/strategies';
import { keyed } from '../table';
import { diamonds, gold, heroExp, item, shard } from '../values';
import { anyShards, isRandom, isRare, points, shardsOf } from './kinds';
import { type Line, perDay, perMonth, perWeek, rolled, stock } from './stock';

/** `param` is the VIP level that a ware asks for. */
export const itemStock = stock(1, diamonds, [
  [item(Item.superSummonToken, 1), 110, perDay(1, { rebate: 5 })],
  [item(Item.summonToken, 1), 30, perDay(20)],
  [item(Item.stageJade, 200), 40, perDay(5, { rebate: 8 })],
  [heroExp(100_000), 50, perDay(5)],
  [item(Item.arenaTicket, 1), 20, perDay(20)],
  [item(Item.banditTicket, 1), 15, perDay(10)],
  [item(Item.treasureCompass, 1), 50, perDay(10)],
  [item(Item.soulCharm, 10), 100, perWeek(10)],
  [item(Item.artifactToken, 1), 150, perWeek(5, { rebate: 7 })],
  [item(Item.campToken, 1), 900, perWeek(3, { rebate: 9 })],
  [item(Item.dragonCharm, 1), 300],
  [item(Item.fateStone, 1), 150],
  [item(Item.goldenCompass, 1), 200, perDay(5, { param: 2 })],
  [gold(1_000_000), 240, perDay(2, { rebate: 6, param: 4 })],
  [item(Item.superSummonToken, 10), 1540, perMonth(3, { rebate: 7, param: 6 })],
]);

/**
 * Built from the stocked wares, so both share their ids. A ware without `param` gets -1, as does
 * one with 0; the golden compass keeps its 2.
 */
export const itemShop = keyed(
  'itemshop',
  'id',
  itemStock.wares.map(({ id, param }) => ({ id, pagingtype: ItemShopPage.PAGE1, vip: param || -1 })),
);

/** The shards of a whole hero, for several times the essence that the altar gives for it. */
const wholeHero =
  (price: number, weight: number) =>
  (row: DebrisRow): Line => [
    shard(row.id, row.synthesis),
    price * (isRandom(row) ? 0.8 : 1) * (isRare(row.power) ? 2 : 1),
    { weight: (weight * (isRandom(row) ? 3 : 1)) / (isRare(row.power) ? 3 : 1), rebate: isRandom(row) ? 8 : 0 },
  ];

/**
 * Whole heroes at a base of 2400 or 15000. An ordinary rare one of the second group costs 15000 *
 * 2 = 30000 at weight 3 / 3 = 1, while a random one that is not rare costs 15000 * 0.8 = 12000 at
 * weight 3 * 3 = 9, with a rebate of 8.
 */
export const heroStock = rolled(
  [6, 6],
  stock(2, points(RewardType.TYPE_武将精魄), [
    ...shardsOf(4).map(wholeHero(2400, 6)),
    ...shardsOf(5).map(wholeHero(15_000, 3)),
  ]),
);

/**
 * The small lot of star stones costs 10 each but is limited by the day; the large one comes to
 * 12.5 each.
 */
export const chipStock = stock(8, points(RewardType.TYPE_将点魂), [
  [item(Item.starStone, 20), 200, perDay(5, { rebate: 8 })],
  [item(Item.starStone, 100), 1250],
  [item(Item.platformStone, 10), 150, perDay(5)],
  [item(Item.stageJade, 200), 60],
  [item(Item.superSummonToken, 1), 400, perWeek(5)],
  [anyShards(5, 10), 800, perWeek(10)],
]);

/**
 * Every strategy book adds two lines, so the list grows with the books while the crystals keep
 * their two. Larger lots are cheaper apiece: three books cost 240 each instead of 300, and a
 * hundred crystals 7 each instead of 10. The currency is an item here, hence the function that
 * makes the price from a count.
 */
export const strategyStock = rolled(
  [6, 6],
  stock(9, (count) => item(Item.dew, count), [
    ...strategyBooks.flatMap(({ id }): Line[] => [
      [item(id, 1), 300, { weight: 4 }],
      [item(id, 3), 720, { rebate: 8 }],
    ]),
    [item(Item.soulCrystal, 20), 200, { weight: 8 }],
    [item(Item.soulCrystal, 100), 700, { weight: 3, rebate: 7 }],
  ]),
);
