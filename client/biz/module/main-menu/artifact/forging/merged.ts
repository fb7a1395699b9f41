import type { ItemValue } from '../../../../../../content/tables/values';

/** One entry for each kind of goods, in the order in which they first come; none for those that come to nothing. */
export function merged(goods: readonly ItemValue[]): ItemValue[] {
  const sums: ItemValue[] = [];
  for (const one of goods) {
    const sum = sums.find(({ type, id }) => type === one.type && id === one.id);
    if (sum) sum.count += one.count;
    else if (one.count > 0) sums.push({ ...one });
  }
  return sums;
}
