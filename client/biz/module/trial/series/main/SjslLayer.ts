import { gameview } from '../../../../../ui/view/gameview';
import { ENDLESS_TRIAL } from '../seriesTrials';
import { SeriesLayer } from './SeriesLayer';

/** The endless trial: the main formation against one wave after another. */
@gameview('SjslLayer', { isFullScreen: true, modalClose: false })
export class SjslLayer extends SeriesLayer {
  constructor() {
    super(ENDLESS_TRIAL);
  }
}
