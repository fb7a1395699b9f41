/*
 * Binds the shared reward dialog to the endless trial's table and, unlike the solo ride's, sets
 * its layer order to REWARD.
 */
import { ZOrderLevel } from '../../../../../ui/tables/ZOrderLevel';
import { gameview } from '../../../../../ui/view/gameview';
import { ENDLESS_TRIAL } from '../seriesTrials';
import { SeriesRewardLayer } from './SeriesRewardLayer';

/** What the endless trial pays. */
@gameview('SjslRewardLayer', { zorderLevel: ZOrderLevel.REWARD })
export class SjslRewardLayer extends SeriesRewardLayer {
  constructor() {
    super(ENDLESS_TRIAL);
  }
}
