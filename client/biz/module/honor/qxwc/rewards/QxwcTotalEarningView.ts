/*
 * Fills the grid with the rewards that came in the reply to the descent.
 */
import type { WuchaoNextStageResponse } from '../../../../../../protocol/messages';
import { showItem } from '../../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_qxwc_shouyi } from './QxwcTotalEarningView.page';

/** What the floor that was just left has paid. */
@gameview('QxwcTotalEarningView', { rootThrough: true })
export class QxwcTotalEarningView extends UI_qxwc_shouyi {
  constructor({ totalRewards }: WuchaoNextStageResponse) {
    super();
    // The array is set on what onRender returns, so the handler is already in place when the items
    // arrive.
    this.list_reward.onRender(this, (cell) => showItem(cell, cell.dataSource, () => {})).array = totalRewards;
  }
}
