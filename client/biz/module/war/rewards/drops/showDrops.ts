import type { ItemValue } from '../../../../../../content/tables/values';
import type { List } from '../../../../../engine/controls/list';
import { showRewards } from '../../../../../ui/parts/showRewards';

/** Drops are a matter of luck, so their cells have no counts. */
export function showDrops<V>(list: List<V>, drops: readonly Omit<ItemValue, 'count'>[]): void {
  showRewards(
    list,
    drops.map(({ type, id }) => ({ type, id })),
  );
}
