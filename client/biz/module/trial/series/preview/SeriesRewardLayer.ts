/*
 * Fills the reward dialog from the table of whichever trial a subclass passes in, without asking
 * the server.
 */
import type { SeriesRewardRow } from '../../../../../../content/tables/trial/seriesTrials';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { RewardRow, type SeriesTrial } from '../seriesTrials';
import { UI_jiangliyulan } from './SeriesRewardLayer.page';

/** The kinds of reward that a trial has. */
export abstract class SeriesRewardLayer extends UI_jiangliyulan {
  constructor(trial: SeriesTrial) {
    super();
    // The renderer is set before the array, so the rows have one as soon as they are filled. Rows
    // of type STAGE stay out.
    this.list_kind.onRender(this, (row) => {
      const { name, itemValue }: SeriesRewardRow = row.dataSource;
      row.lab_name.text = name;
      showRewards(row.list_reward, itemValue);
    }).array = CfgUtil.getJsonDatasById(trial.rewards, 'type', RewardRow.PREVIEW);
  }
}
