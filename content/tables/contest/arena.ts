/** What the arena pays: for a fight, for the fights of a week, and for a place. */
import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { goodsIn, source } from '../ledger';
import { rankBands } from '../social/rankBands';
import { listed } from '../table';
import { diamonds, gold, type ItemValue, item, money } from '../values';

export interface ArenaChestRow {
  id: number;
  /** The challenges of the season that it asks for. */
  condition: number;
  itemValue: ItemValue[];
}

const points = (count: number) => money(RewardType.TYPE_竞技场积分, count);

/**
 * The source at the end lists only the goods of a win; a loss pays points alone, a kind already
 * among them.
 */
export const ARENA_PAY = { won: [points(20), gold(2000)], lost: [points(10)] };

/**
 * The first element is the condition and whatever follows it is goods, so a chest may hold any
 * number of them. Ids count from 101 by place: a chest put in the middle renumbers those after it.
 */
const CHESTS: readonly (readonly [condition: number, ...goods: ItemValue[]])[] = [
  [10, points(100), item(Item.arenaTicket, 2)],
  [20, points(150), item(Item.summonToken, 2)],
  [40, points(200), item(Item.arenaTicket, 5)],
  [60, points(300), item(Item.superSummonToken, 1)],
  [90, points(400), item(Item.superSummonToken, 1), gold(100_000)],
  [120, points(600), item(Item.superSummonToken, 2), diamonds(200)],
];

export const arenaChests = listed(
  'arenaweekreward',
  CHESTS.map(([condition, ...itemValue], index): ArenaChestRow => ({ id: 101 + index, condition, itemValue })),
);

/**
 * The last place of each band, in rising order. DAILY_DIAMONDS is read by the same index, so the
 * two lists must stay equally long; a missing amount would pass the compiler because of the "!"
 * and spoil the points with NaN.
 */
const BAND_ENDS = [1, 2, 3, 5, 10, 20, 50, 100, 200, 500, 1000, 99_999];
const DAILY_DIAMONDS = [120, 100, 90, 80, 70, 60, 50, 40, 30, 20, 10, 5];

/**
 * The points are three times the diamonds: the band that ends at place 5 has index 3 and gets 80
 * diamonds and 240 points.
 */
export const arenaDailyBands = listed(
  'arenasignreward',
  rankBands(BAND_ENDS, (index) => [diamonds(DAILY_DIAMONDS[index]!), points(3 * DAILY_DIAMONDS[index]!)]),
);

/** Each look with the last place that wins it. */
const HONOURS: readonly (readonly [last: number, look: ItemValue])[] = [
  [1, { type: RewardType.TYPE_称号, id: 5, count: 1 }],
  [3, { type: RewardType.TYPE_头像框, id: 4, count: 1 }],
  [100, { type: RewardType.TYPE_称号, id: 4, count: 1 }],
];

/**
 * A band gets a look when its own end is no later than the look's last place. First place thus
 * wins all three looks, places 2 and 3 the frame and title 4, the bands from there to 100 title 4
 * alone.
 */
export const arenaSeasonBands = listed(
  'arenarankreward',
  rankBands(BAND_ENDS, (index) => [
    diamonds(6 * DAILY_DIAMONDS[index]!),
    points(20 * DAILY_DIAMONDS[index]!),
    ...HONOURS.filter(([last]) => BAND_ENDS[index]! <= last).map(([, look]) => look),
  ]),
);

export const arenaSource = source('ArenaLayer', () => [
  ...ARENA_PAY.won,
  ...goodsIn(arenaChests, arenaDailyBands, arenaSeasonBands),
]);
