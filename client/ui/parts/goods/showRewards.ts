import { RewardType } from '../../../../protocol/enums/reward';
import { ItemGridCtrl } from '../../../biz/common/component/ItemGridCtrl';
import type { ItemRecord } from '../../../biz/common/component/itemRenders';
import { ItemClickAction } from '../../../core/enums/popups';
import type { Callable } from '../../../core/utils/func';
import type { List } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';

/** Draws a reward, item or hero in the part `itemGrid`, wherever it lies in the node. A tap opens its details. */
export function showItem(node: Node, record: ItemRecord, tap: string | Callable = ItemClickAction.SHOW_INFO): void {
  node.scriptBelow(ItemGridCtrl)?.setData(record, 0, tap);
}

export interface OwnHero {
  code: string;
  dataId: number;
  star: number;
  level: number;
  platformLv?: number;
}

/** The same for one of the player's heroes, with its marks of formation and platform. */
export function showOwnHero(node: Node, { dataId, star, level, platformLv, code }: OwnHero, tap: Callable): void {
  showItem(node, { type: RewardType.TYPE_HERO, id: dataId, star, level, platformLv, code }, tap);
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
