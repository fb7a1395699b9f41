/*
 * Binds the shared ranking dialog to the solo ride's titles, reward bands and rank request.
 */
import { gameview } from '../../../../../ui/view/gameview';
import { SOLO_RIDE_TRIAL } from '../seriesTrials';
import { SeriesRankLayer } from './SeriesRankLayer';

/** The ranking of the solo ride. */
@gameview('QlzdjRankLayer')
export class QlzdjRankLayer extends SeriesRankLayer {
  constructor() {
    super(SOLO_RIDE_TRIAL);
  }
}
