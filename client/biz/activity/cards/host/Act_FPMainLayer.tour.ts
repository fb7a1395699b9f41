/*
 * Tours the flip-card window, opened on its board tab while the event runs.
 */
import { FlipTab } from '../../../../../protocol/enums/cardEvents';
import { tour } from '../../../../ui/view/tour';
import { FLIP_CARDS } from './events';
import { during } from './eventTour';

export default tour({ account: 'middle', prepare: during(FLIP_CARDS), args: [[FlipTab.BOARD]] });
