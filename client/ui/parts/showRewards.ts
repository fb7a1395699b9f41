import { ItemGridCtrl } from '../../biz/common/component/ItemGridCtrl';
import type { ItemRecord } from '../../biz/common/component/itemRenders';
import { ItemClickAction } from '../../core/enums/popups';
import type { Callable } from '../../core/utils/func';
import type { List } from '../../engine/controls/list';
import type { Node } from '../../engine/nodes/node';

/** Draws a reward, item or hero in the part `itemGrid`, wherever it lies in the node. A tap opens its details. */
export function showItem(node: Node, record: ItemRecord, tap: string | Callable = ItemClickAction.SHOW_INFO): void {
  node.scriptBelow(ItemGridCtrl)?.setData(record, 0, tap);
}

/** Fills a list of item cells. */
export function showRewards<V>(list: List<V>, rewards: readonly ItemRecord[]): void {
  list.onRender(list, (cell) => showItem(cell, cell.dataSource)).array = rewards;
}

/** What may be won is a matter of luck, so its cells have no counts. */
export function showDrops<V>(list: List<V>, drops: readonly { type: number; id: number }[]): void {
  showRewards(
    list,
    drops.map(({ type, id }) => ({ type, id })),
  );
}
