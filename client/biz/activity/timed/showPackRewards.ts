/*
 * Fits a list's width to its rewards and fills it.
 */
import type { List } from '../../../engine/controls/list';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import type { ItemRecord } from '../../common/component/itemRenders';

const IN_SIGHT = 5;

/** Few rewards stand still in the middle, many scroll. */
export function showPackRewards<Cell>(list: List<Cell>, rewards: readonly ItemRecord[]): void {
  // With cells of 110, three rewards make 330, five or more make 550, and none makes 0.
  list.width = Math.min(rewards.length, IN_SIGHT) * list.cellWidth;
  list.scrollBar.touchScrollEnable = rewards.length >= IN_SIGHT;
  showRewards(list, rewards);
}
