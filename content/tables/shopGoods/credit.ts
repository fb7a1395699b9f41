/** The shops for the points of trials, contests and world events. */
import { CampType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { gold, heroExp, item } from '../values';
import { anyShards, firstSet, jade, points } from './kinds';
import { type Line, perDay, perMonth, perWeek, rolled, stock } from './stock';

/**
 * The first four camps get shard lines of their own in `arenaStock`, the last two in
 * `worldBossStock`. Lines that name no camp fall back to `ANY_CAMP`.
 */
const { TYPE_REN, TYPE_YAO, TYPE_XIAN, TYPE_YI, TYPE_SHEN, TYPE_MO } = CampType;

/**
 * A bare price goes through `points`, so 1200 becomes 1200 of this shop's own currency. The set
 * pieces are spread in the middle: with four of them they take the ids 3006 to 3009 and the stage
 * jade gets 3010, so a change in what `firstSet` finds would move the ids after it. Lines without
 * terms have no limit.
 */
export const conquestStock = stock(3, points(RewardType.TYPE_过关斩将积分), [
  [anyShards(5, 10), 1200, perWeek(5, { rebate: 8 })],
  [anyShards(4, 30), 900, perWeek(5)],
  [item(Item.sealMarrow, 20), 200, perDay(5)],
  [item(Item.sealCinnabar, 2), 400, perWeek(10)],
  [item(Item.soulCharm, 5), 300, perWeek(10)],
  ...firstSet(4).map((piece): Line => [piece, 1500, perMonth(3)]),
  [item(Item.stageJade, 100), 150],
  [heroExp(50_000), 150],
  [gold(100_000), 200],
]);

/**
 * Each camp is a ware of its own, with ids 4004 to 4007, so the weekly limit of 5 counts for each
 * camp separately.
 */
export const arenaStock = stock(4, points(RewardType.TYPE_竞技场积分), [
  [item(Item.superSummonToken, 1), 400, perWeek(5, { rebate: 8 })],
  [item(Item.campToken, 1), 2400, perMonth(2)],
  [anyShards(4, 30), 600, perWeek(5)],
  ...[TYPE_REN, TYPE_YAO, TYPE_XIAN, TYPE_YI].map((camp): Line => [anyShards(5, 10, camp), 1200, perWeek(5)]),
  [item(Item.starStone, 10), 200, perDay(3)],
  [item(Item.stageJade, 100), 100],
]);

/** The shop view says of this one that its goods come back on Monday. */
export const unionStock = stock(5, points(RewardType.TYPE_联盟积分), [
  [anyShards(5, 10), 1600, perWeek(5, { rebate: 8 })],
  [anyShards(4, 30), 1200, perWeek(3)],
  [item(Item.superSummonToken, 1), 800, perWeek(3)],
  [item(Item.artifactIron, 100), 300, perWeek(10)],
  [item(Item.forgingFlame, 10), 400, perWeek(10)],
  [item(Item.talentSpirit, 2), 500, perWeek(5)],
  [item(Item.dew, 100), 400, perWeek(5)],
  [jade(102), 600, perWeek(5)],
  [gold(200_000), 400, perWeek(10)],
]);

/**
 * Six is both the fewest and the most, so the shelf holds the same number after each roll.
 * `rolled` writes its limit of one over whatever a line sets, which is why the lines carry only
 * weights and rebates. A line that names no weight counts as 1, so the shards at weight 4 weigh
 * four times as much as a set piece.
 */
export const robStock = rolled(
  [6, 6],
  stock(6, points(RewardType.TYPE_锦盒积分), [
    [anyShards(5, 50), 4000, { rebate: 8 }],
    [anyShards(5, 10), 1000, { weight: 3 }],
    [anyShards(4, 30), 500, { weight: 4 }],
    [item(Item.superSummonToken, 1), 400, { weight: 3 }],
    [item(Item.campToken, 1), 1800],
    [item(Item.starStone, 20), 350, { weight: 3, rebate: 7 }],
    [item(Item.stageJade, 500), 200, { weight: 4 }],
    [item(Item.dew, 100), 200, { weight: 3 }],
    [jade(103), 600, { weight: 2 }],
    ...firstSet(4).map((piece): Line => [piece, 800]),
  ]),
);

/**
 * The number 10 makes the ids start at 10001. The two camps come first, each with its own limit of
 * 5 a month.
 */
export const worldBossStock = stock(10, points(RewardType.TYPE_平叛积分), [
  ...[TYPE_SHEN, TYPE_MO].map((camp): Line => [anyShards(5, 10, camp), 2400, perMonth(5)]),
  [item(Item.campToken, 1), 1600, perWeek(1, { rebate: 8 })],
  ...firstSet(5).map((piece): Line => [piece, 3000, perMonth(2)]),
  [item(Item.starStone, 20), 300, perWeek(10)],
  [item(Item.artifactToken, 1), 400, perWeek(3)],
]);

/**
 * `points` only wraps a count in a reward type, so it serves for this currency just as well.
 */
export const guardStock = stock(11, points(RewardType.TYPE_金锭), [
  [anyShards(5, 10), 800, perWeek(5, { rebate: 8 })],
  [item(Item.fateStone, 1), 300, perWeek(5)],
  [item(Item.dragonCharm, 1), 600, perMonth(2)],
  [jade(104), 1500, perMonth(3)],
  [item(Item.soulCrystal, 20), 200, perWeek(10)],
  [item(Item.platformStone, 20), 200, perWeek(10)],
]);
