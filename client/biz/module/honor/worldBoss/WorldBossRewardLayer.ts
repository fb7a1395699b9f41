/*
 * Lists the damage thresholds with the items each one pays. The rows come straight from the same
 * table the lair's bar takes its goal from, and no request is made, so nothing here tells which
 * thresholds have been reached.
 */
import type { DamageGoalRow } from '../../../../../content/tables/contest/worldBoss';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import type { CellOf } from '../../../../engine/controls/list';
import { showRewards } from '../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../ui/view/gameview';
import { UI_menghuo_shanghaijiangli } from './worldBossPopups.page';

const HUNDRED_MILLION = 100_000_000;

/** What all who fought are paid when the server's damage reaches each threshold. */
@gameview('WorldBossRewardLayer')
export class WorldBossRewardLayer extends UI_menghuo_shanghaijiangli {
  constructor() {
    super();
    this.list_goals.onRender(this, this.showGoal).array = CfgUtil.getJsonRes(Res.Json.JSON_worldreward)!;
  }

  private showGoal(row: CellOf<WorldBossRewardLayer['list_goals'], DamageGoalRow>): void {
    // Shown in units of a hundred million and passed as text: 1,500,000,000 becomes 15, and
    // 250,000,000 becomes 2.5.
    row.fot_damage.value = `${row.dataSource.condition / HUNDRED_MILLION}`;
    showRewards(row.list_reward, row.dataSource.itemValue);
  }
}
