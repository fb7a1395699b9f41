/*
 * Fills a list with the prizes of one pool-type row. Opening the view gathers the prizes of each
 * pool the row names, sorts them and hands them to the list, which calls back for each cell to
 * draw item and rate.
 */
import type { Prize } from '../../../../../../content/tables/goods/itemPools';
import { CfgTables } from '../../../../../core/cfg/CfgTables';
import { chanceText } from '../../../../../core/cfg/numberText';
import { Res } from '../../../../../core/res/Res';
import type { CellOf } from '../../../../../engine/controls/list';
import { showItem } from '../../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_shenqiyulan } from './ShenQiRewardPreviewLayer.page';

const TREASURY_ROW = 1;

/** Everything that a draw in the treasury can bring, with its rate. */
@gameview('ShenQiRewardPreviewLayer', { keepAfterClose: true, rootThrough: true })
export class ShenQiRewardPreviewLayer extends UI_shenqiyulan {
  initView(): void {
    const { routinePool } = CfgTables.getTable(Res.CONFIG.ITEM_POOL_TYPE).getCfg(TREASURY_ROW)!;
    // Likeliest first, and the lower id first on a tie: ids 7, 9 and 3 with probabilities 50, 200
    // and 200 come out as 3, 9, 7. A pool id without a row adds nothing.
    this.list_reward.onRender(this, this.showPrize).array = routinePool
      .flatMap((id) => CfgTables.getTable(Res.CONFIG.ITEM_POOL).getCfg(id)?.rewardValue ?? [])
      .sort((a, b) => b.probability - a.probability || a.id - b.id);
    // The view is kept after closing, so the list could still be scrolled down.
    this.list_reward.scrollTo(0);
  }

  private showPrize(cell: CellOf<ShenQiRewardPreviewLayer['list_reward'], Prize>): void {
    showItem(cell, cell.dataSource);
    cell.lab_rate.text = chanceText(cell.dataSource.probability);
  }
}
