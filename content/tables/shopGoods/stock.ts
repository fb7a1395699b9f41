/** How the goods of a shop are written down. */
import type { RewardType } from '../../../protocol/enums/reward';
import { LimitType } from '../../../protocol/enums/shop';
import type { ItemValue } from '../values';

/** One offer, as `ShopGoods` tells of it. */
export interface Ware {
  id: number;
  purchase: ItemValue;
  cost: ItemValue;
  limit: number;
  limitype: LimitType;
  rebate: number;
  param: number;
  /** In a shop that rolls its goods: how often it comes, and whether it is one of those for the first place. */
  weight: number;
  leads: boolean;
}

export interface Stock {
  /** No two shops have the same: it is the thousands of their goods' ids. */
  number: number;
  wares: readonly Ware[];
  /** The fewest and the most that a roll puts on the shelf. Without it all wares are there. */
  roll?: readonly [number, number];
}

type Terms = Partial<Omit<Ware, 'id' | 'purchase' | 'cost'>>;
/** What one unit gives, its price in the shop's currency or in another, and its terms. */
export type Line = readonly [purchase: ItemValue, price: number | ItemValue, terms?: Terms];

const limited =
  (limitype: LimitType) =>
  (limit: number, more: Terms = {}): Terms => ({ limit, limitype, ...more });

export const perDay = limited(LimitType.DAILY);
export const perWeek = limited(LimitType.WEEKLY);
export const perMonth = limited(LimitType.MONTHLY);
export const inAll = limited(LimitType.EVER);

export const goods = (type: RewardType, id: number, count = 1): ItemValue => ({ type, id, count });

const PLAIN = { limit: 0, limitype: LimitType.NONE, rebate: 0, param: 0, weight: 1, leads: false };

/** A fixed list. Purchases are kept by the ids, which follow the order of the lines: add new ones at the end. */
export const stock = (number: number, currency: (count: number) => ItemValue, lines: readonly Line[]): Stock => ({
  number,
  wares: lines.map(([purchase, price, terms], index) => ({
    id: number * 1000 + index + 1,
    purchase,
    cost: typeof price === 'number' ? currency(price) : price,
    ...PLAIN,
    ...terms,
  })),
});

/** A shop that shows some of its wares, and sells each of them once. */
export const rolled = (roll: readonly [number, number], { number, wares }: Stock): Stock => ({
  number,
  roll,
  wares: wares.map((ware) => ({ ...ware, ...inAll(1) })),
});
