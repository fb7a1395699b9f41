/*
 * Binds the shared reward dialog to the solo ride's reward table; no behaviour is added here.
 */
import { gameview } from '../../../../../ui/view/gameview';
import { SOLO_RIDE_TRIAL } from '../seriesTrials';
import { SeriesRewardLayer } from './SeriesRewardLayer';

/** What the solo ride pays. */
@gameview('QlzdjRewardLayer')
export class QlzdjRewardLayer extends SeriesRewardLayer {
  constructor() {
    super(SOLO_RIDE_TRIAL);
  }
}
