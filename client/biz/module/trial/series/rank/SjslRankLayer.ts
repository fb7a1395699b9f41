/*
 * Binds the shared ranking dialog to the endless trial's titles, reward bands and rank request.
 */
import { gameview } from '../../../../../ui/view/gameview';
import { ENDLESS_TRIAL } from '../seriesTrials';
import { SeriesRankLayer } from './SeriesRankLayer';

/** The ranking of the endless trial. */
@gameview('SjslRankLayer')
export class SjslRankLayer extends SeriesRankLayer {
  constructor() {
    super(ENDLESS_TRIAL);
  }
}
