/** The two exchanges of the mansion. Neither sells its token, or recruiting would pay for itself. */
import { CampType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { formId, heroLines } from '../hero/heroLines';
import { listed } from '../table';
import { item } from '../values';
import { anyShards, isRare, points } from './kinds';
import { goods, type Line, perMonth, perWeek, stock } from './stock';

/**
 * `TYPE_YI` is used for the shards of `samsaraStock` only; `OFFERED` has no heroes of that camp.
 */
const { TYPE_REN, TYPE_YAO, TYPE_XIAN, TYPE_YI, TYPE_SHEN, TYPE_MO } = CampType;

/**
 * The currency here is an item, so a price of 400 means 400 conversion stones.
 */
export const samsaraStock = stock(12, (count) => item(Item.conversionStone, count), [
  ...[TYPE_REN, TYPE_YAO, TYPE_XIAN, TYPE_YI].map((camp): Line => [anyShards(5, 50, camp), 400, perWeek(2)]),
  ...[TYPE_SHEN, TYPE_MO].map((camp): Line => [anyShards(5, 50, camp), 1000, perMonth(1)]),
  [anyShards(4, 30), 50],
  [item(Item.superSummonToken, 1), 40, perWeek(10)],
  [item(Item.starStone, 20), 30, perWeek(10)],
]);

/**
 * Camp and the most heroes taken from it. The order settles the ids of `exchangeStock`: with seven
 * heroes from the first camp, the second starts at 13008, and an eighth would push it to 13009.
 */
const OFFERED = [
  [TYPE_REN, 7],
  [TYPE_YAO, 7],
  [TYPE_XIAN, 6],
  [TYPE_SHEN, 5],
  [TYPE_MO, 5],
] as const;
/**
 * Equals the largest count above, so `sort` runs from 7 down to 1 in a full camp and stays
 * positive.
 */
const FIRST_RANK = 7;

/** The first of each camp's greatest heroes. */
const heroes = OFFERED.flatMap(([camp, count]) =>
  heroLines
    .filter((line) => line.camp === camp && line.stars[0] === 5)
    .slice(0, count)
    .map((line, place) => ({ camp, id: formId(line, 5), sort: FIRST_RANK - place })),
);

/**
 * Lines must come from `heroes` alone and in its order, because `heroExchange` joins the two by
 * index.
 */
export const exchangeStock = stock(
  13,
  points(RewardType.TYPE_招贤积分),
  heroes.map(({ camp, id }) => [goods(RewardType.TYPE_HERO, id), isRare(camp) ? 60 : 25]),
);

/** `labeltype` is the hero's camp; a larger `sort` stands further up. */
export const heroExchange = listed(
  'conscriptshop',
  exchangeStock.wares.map(({ id, purchase, cost }, index) => {
    // `stock` keeps one ware for each line, so the hero is there: ware 13001 has index 0 and meets
    // the first hero, whose `sort` is 7.
    const { camp, sort } = heroes[index]!;
    return { id, labeltype: camp, shopValue: purchase, costValue: cost, sort };
  }),
);
