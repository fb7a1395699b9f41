/** The two war orders: a free and a paid reward on each level, and more of both as the whole server buys. */
import { ActType } from '../../../../protocol/enums/activity';
import { chargesOf } from '../../goods/charges';
import { campShard } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { keyed } from '../../table';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../../values';

export type WarOrderKind = typeof ActType.TYPE_日常战令 | typeof ActType.TYPE_爬塔战令;

export interface WarOrderRow {
  id: WarOrderKind;
  name: string;
  /** The goods that unlock the paid rewards, and what they bring at once. */
  buyOrder: number;
  rewardValue: ItemValue[];
}

export interface OrderRewards {
  FreeRewardValue: ItemValue[];
  PayRewardValue: ItemValue[];
}

export interface DailyLevelRow extends OrderRewards {
  lv: number;
  /** The season's points at which it is reached. */
  dailyUpPoint: number;
}

export interface ClimbLevelRow extends OrderRewards {
  layer: number;
}

export interface WelfareRow extends OrderRewards {
  id: number;
  type: WarOrderKind;
  /** The purchases on the whole server that it needs. */
  buyNumber: number;
}

const ANY_CAMP = 100;
const jade = (count: number) => item(Item.stageJade, count);
const casket = (count: number) => item(Item.gloryCasket, count);
const greatHero = shard(campShard(ANY_CAMP, 5), 50);

const order = (id: WarOrderKind, more: ItemValue): WarOrderRow => {
  const { name, id: buyOrder } = chargesOf(id)[0]!;
  return { id, name, buyOrder, rewardValue: [diamonds(980), more] };
};

export const warOrders = keyed('buyorderreward', 'id', [
  order(ActType.TYPE_日常战令, item(Item.superSummonToken, 10)),
  order(ActType.TYPE_爬塔战令, jade(2000)),
]);

/** Ten levels, five times over: the free reward, then the paid ones. */
const DECADE: readonly (readonly [ItemValue, ...ItemValue[]])[] = [
  [gold(10_000), diamonds(40), jade(50)],
  [heroExp(5000), jade(50), casket(2)],
  [jade(10), diamonds(40), casket(1)],
  [gold(10_000), jade(50), casket(2)],
  [diamonds(20), diamonds(60), item(Item.campToken, 1)],
  [heroExp(5000), jade(50), casket(2)],
  [jade(10), diamonds(40), casket(1)],
  [gold(20_000), jade(60), casket(2)],
  [item(Item.summonToken, 1), diamonds(40), casket(3)],
  [casket(1), diamonds(60), greatHero],
];

/** The first levels come quickly. The last takes 26 of the season's 35 days with every task done. */
const stepTo = (lv: number) => (lv > 20 ? 70 : Math.min(5 + 5 * lv, 65));
const pointsFor = (lv: number): number => (lv === 0 ? 0 : pointsFor(lv - 1) + stepTo(lv));

export const dailyLevels = keyed(
  'dailyorder',
  'lv',
  Array.from({ length: 50 }, (_, index): DailyLevelRow => {
    const [free, ...paid] = DECADE[index % DECADE.length]!;
    return { lv: index + 1, dailyUpPoint: pointsFor(index + 1), FreeRewardValue: [free], PayRewardValue: paid };
  }),
);

export const climbLevels = keyed(
  'climborder',
  'layer',
  Array.from({ length: 15 }, (_, index): ClimbLevelRow => {
    const step = index + 1;
    const isHundredth = step % 5 === 0;
    const material = step % 2 ? jade(200 + 50 * step) : item(Item.superSummonToken, 3);
    return {
      layer: 20 * step,
      FreeRewardValue: [isHundredth ? diamonds(20 * step) : jade(10 + 10 * step)],
      PayRewardValue: [diamonds(100 + 20 * step), isHundredth ? greatHero : material],
    };
  }),
);

const BUYERS = [3, 6, 10, 20, 30, 40, 50];

const welfareOf = (type: WarOrderKind, first: number, more: (step: number) => ItemValue) =>
  BUYERS.map((buyNumber, index): WelfareRow => {
    const step = index + 1;
    return {
      id: first + index,
      type,
      buyNumber,
      FreeRewardValue: [diamonds(10 * step)],
      PayRewardValue: [diamonds(50 * step), more(step)],
    };
  });

export const welfare = keyed('allwelfare', 'id', [
  ...welfareOf(ActType.TYPE_日常战令, 101, casket),
  ...welfareOf(ActType.TYPE_爬塔战令, 201, (step) => jade(100 * step)),
]);
