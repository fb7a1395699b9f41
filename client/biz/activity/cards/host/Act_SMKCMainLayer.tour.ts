/*
 * Tours this window without arguments, so it opens on tab 0.
 */
import { tour } from '../../../../ui/view/tour';
import { GODS_AND_DEMONS } from './events';
import { during } from './eventTour';

export default tour({ account: 'middle', prepare: during(GODS_AND_DEMONS) });
