/** The weekly cards, the tree's boxes and the targets of crystals. */
import { charges } from '../../goods/charges';
import { ANY_CAMP, campShard, wholeHero } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';

/** A card gives its price back in diamonds at once, and `daily` in each letter. */
function card(id: number, goodsid: number, gift: ItemValue, daily: ItemValue) {
  const { name, money } = charges.find(goodsid)!;
  return { id, goodsid, name, limit: 1, itemValue: [diamonds(money / 10), gift], daily };
}

export const weeklyCards = [
  card(1, 92611, gold(100_000), item(Item.summonToken, 5)),
  card(2, 92612, item(Item.prayerCharm, 3), item(Item.superSummonToken, 2)),
  card(3, 92613, item(Item.starStone, 20), item(Item.stageJade, 200)),
];
export type WeeklyCardRow = (typeof weeklyCards)[number];

export interface PrizeRow {
  id: number;
  condition: number;
  itemValue: ItemValue[];
}

const prizes = (...rows: [number, ...ItemValue[]][]) =>
  rows.map(([condition, ...itemValue], index): PrizeRow => ({ id: index + 1, condition, itemValue }));

export const GROWTH_OF_A_WATERING = 10;

/** The tasks of five days bring the water for all of them. */
export const treeBoxes = prizes(
  [60, gold(50_000), heroExp(30_000)],
  [120, item(Item.summonToken, 3), item(Item.stageJade, 80)],
  [220, item(Item.prayerCharm, 1), diamonds(60)],
  [300, item(Item.superSummonToken, 1), item(Item.dew, 60)],
  [400, item(Item.prayerCharm, 2), diamonds(150)],
);

/** A week's tasks reach the first three; the others need the shop's crystals too. */
export const crystalTargets = prizes(
  [40, diamonds(80)],
  [120, item(Item.prayerCharm, 2)],
  [240, shard(campShard(ANY_CAMP, 5), 15)],
  [400, item(Item.superSummonToken, 5)],
  [700, wholeHero('曹操')],
  [1200, wholeHero('烛龙')],
);
