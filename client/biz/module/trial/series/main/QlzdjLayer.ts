import { gameview } from '../../../../../ui/view/gameview';
import { SOLO_RIDE_TRIAL } from '../seriesTrials';
import { SeriesLayer } from './SeriesLayer';

/** The solo ride: one hero against one wave after another. */
@gameview('QlzdjLayer', { isFullScreen: true, modalClose: false })
export class QlzdjLayer extends SeriesLayer {
  constructor() {
    super(SOLO_RIDE_TRIAL);
  }
}
