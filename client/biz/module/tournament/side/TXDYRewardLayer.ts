/*
 * Fills the reward dialog once, from a table the client already has, without asking the server.
 * Each row takes its picture by position and its rewards from its own data.
 */
import type { PlacingRow } from '../../../../../content/tables/contest/tournament';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import type { CellOf } from '../../../../engine/controls/list';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { UISkin } from '../../../../ui/tables/UISkin';
import { gameview } from '../../../../ui/view/gameview';
import { UI_txdy_jiangli } from './TXDYRewardLayer.page';

/** What each placing of a season is paid. */
@gameview('TXDYRewardLayer')
export class TXDYRewardLayer extends UI_txdy_jiangli {
  constructor() {
    super();
    this.list_placings.onRender(this, this.showPlacing).array = CfgUtil.getJsonRes(Res.Json.JSON_TxdyRankReward) ?? [];
  }

  private showPlacing(row: CellOf<TXDYRewardLayer['list_placings'], PlacingRow>, index: number): void {
    // The picture goes by the index, so the rows of the table have to stand in the same order as
    // the pictures.
    row.img_placing.skin = UISkin.TXDY_REWARD_PATH[index] ?? '';
    showRewards(row.list_reward, row.dataSource.itemValue);
  }
}
