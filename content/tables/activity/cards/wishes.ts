/** The gifts that may be wished for, three a day. */
import { ANY_CAMP, campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';

export interface WishRow {
  id: number;
  goods: ItemValue;
  /** The vitality of the day's tasks that unlocks it, or 0. */
  condition1: number;
  /** 1 when any payment during the event unlocks it. */
  condition2: number;
}

const free = (goods: ItemValue) => ({ goods, condition1: 0, condition2: 0 });
const atVitality = (condition1: number, goods: ItemValue) => ({ ...free(goods), condition1 });
const afterPaying = (goods: ItemValue) => ({ ...free(goods), condition2: 1 });
const numbered = (...rows: Omit<WishRow, 'id'>[]): WishRow[] => rows.map((row, index) => ({ id: index + 1, ...row }));

export const flipWishes = numbered(
  free(gold(30_000)),
  free(item(Item.stageJade, 40)),
  free(item(Item.flipToken, 1)),
  free(item(Item.treasureLamp, 1)),
  atVitality(40, item(Item.summonToken, 2)),
  atVitality(80, item(Item.destinyCharm, 1)),
  afterPaying(diamonds(100)),
  afterPaying(shard(campShard(ANY_CAMP, 5), 5)),
);

export const weeklyWishes = numbered(
  free(heroExp(25_000)),
  free(item(Item.stageJade, 40)),
  free(item(Item.dew, 30)),
  free(item(Item.sealMarrow, 15)),
  atVitality(40, diamonds(40)),
  atVitality(80, item(Item.prayerCharm, 1)),
  afterPaying(item(Item.superSummonToken, 1)),
  afterPaying(shard(campShard(ANY_CAMP, 5), 5)),
);
