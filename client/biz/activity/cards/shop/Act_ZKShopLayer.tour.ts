/*
 * Tours the weekly-card shop inside its event window, and waits until `info` is set.
 */
import { WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import { tour } from '../../../../ui/view/tour';
import { WEEKLY_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_ZKShopLayer } from './Act_ZKShopLayer';

export default tour<Act_ZKShopLayer>({
  account: 'middle',
  ...inEvent(WEEKLY_CARDS, WeeklyTab.SHOP),
  ready: ({ info }) => info !== undefined,
});
