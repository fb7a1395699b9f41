/** What pays day by day for a month: the two cards, and the two tiers of the month fund. */
import { ActType } from '../../../../protocol/enums/activity';
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { listed } from '../../table';
import { diamonds, gold, heroExp, type ItemValue, item, shard, times } from '../../values';

export const MONTH_DAYS = 30;
const ANY_CAMP = 100;

export interface MonthCardRow {
  id: number;
  group: number;
  type: ActType;
  /** The payments that start it, in tenths of a yuan. */
  condition: number;
  /** For each day. */
  itemValue: ItemValue[];
}

export const monthCards = listed('actprivilege', [
  { id: 1, group: 1, type: ActType.TYPE_尊贵月卡, condition: 300, itemValue: [diamonds(120)] },
  { id: 2, group: 2, type: ActType.TYPE_黄金月卡, condition: 980, itemValue: [diamonds(200)] },
] satisfies MonthCardRow[]);

/** Six days, of which five make the month; the last is the best. */
const round = (number: number, material: ItemValue): ItemValue[] => [
  diamonds(300 + 50 * number),
  item(Item.superSummonToken, 2 + number),
  gold(200_000 * number),
  material,
  heroExp(150_000 * number),
  shard(campShard(ANY_CAMP, 5), 10 + 5 * number),
];

const SHOWN_DAYS = [1, 2, 4, 6, 9, 14, 17, 25, 26, 30];

const daysOf = (type: number, factor: number, material: ItemValue) =>
  times(
    [1, 2, 3, 4, 5].flatMap((number) => round(number, material)),
    factor,
  ).map((goods, index) => {
    const day = index + 1;
    return { id: 100 * type + day, day, show: Number(SHOWN_DAYS.includes(day)), goods };
  });

/** `itemValue` comes with the purchase. */
export const monthFunds = [
  {
    type: 1,
    goodsid: 91013,
    itemValue: [diamonds(1280), item(Item.superSummonToken, 10), item(Item.stageJade, 1000)],
    days: daysOf(1, 1, item(Item.stageJade, 600)),
  },
  {
    type: 2,
    goodsid: 91014,
    itemValue: [diamonds(3280), item(Item.superSummonToken, 25), item(Item.forgingFlame, 200)],
    days: daysOf(2, 3, item(Item.artifactIron, 100)),
  },
];
