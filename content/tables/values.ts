import type { AttrType } from '../../protocol/enums/hero';
import { RewardType } from '../../protocol/enums/reward';

/** What something costs or gives. Currencies have no entry of their own: their id is -1. */
export interface ItemValue {
  type: RewardType;
  id: number;
  count: number;
}

/** Whatever a player can own, as its detail pop-up shows it: with its kind and what it is for. */
export interface GoodsRow {
  id: number;
  name: string;
  icon: string;
  quality: number;
  describe: string;
  typedes: string;
  effect: string;
}

export interface AttributeValue {
  type: AttrType;
  condition: number;
  count: number;
}

export const money = (type: RewardType, count: number): ItemValue => ({ type, id: -1, count });
export const attribute = (type: AttrType, count: number): AttributeValue => ({ type, condition: 0, count });
export const item = (id: number, count: number): ItemValue => ({ type: RewardType.TYPE_ITEM, id, count });
export const shard = (id: number, count: number): ItemValue => ({ type: RewardType.TYPE_碎片, id, count });
export const artifactShard = (id: number, count: number): ItemValue => ({ type: RewardType.TYPE_神器碎片, id, count });
export const diamonds = (count: number) => money(RewardType.TYPE_DIAMOND, count);
export const gold = (count: number) => money(RewardType.TYPE_GOLD, count);
export const heroExp = (count: number) => money(RewardType.TYPE_HERO_EXP, count);

/** One entry for each kind of goods, in the order in which they first come; none for those that come to nothing. */
export function summed(goods: readonly ItemValue[]): ItemValue[] {
  const sums = new Map<string, ItemValue>();
  for (const { type, id, count } of goods) {
    const key = `${type}/${id}`;
    sums.set(key, { type, id, count: count + (sums.get(key)?.count ?? 0) });
  }
  return [...sums.values()].filter(({ count }) => count !== 0);
}

export const times = (goods: readonly ItemValue[], factor: number): ItemValue[] =>
  goods.map((one) => ({ ...one, count: one.count * factor }));

/** The light that runs around the cell of a precious thing; "-1" for the others. */
export const traitOf = (quality: number) => (quality >= 5 ? 'res/ani/effect_ui/UI_daoju_guang.ani' : '-1');
