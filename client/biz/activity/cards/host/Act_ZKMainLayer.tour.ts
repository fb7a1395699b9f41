/*
 * Tours the weekly-card window, opened on its wish tab while the event runs.
 */
import { WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import { tour } from '../../../../ui/view/tour';
import { WEEKLY_CARDS } from './events';
import { during } from './eventTour';

export default tour({ account: 'middle', prepare: during(WEEKLY_CARDS), args: [[WeeklyTab.WISH]] });
