/*
 * Tours the weekly-card event's wishes, once as they stand and once with a favourite chosen.
 */
import { WeeklyTab } from '../../../../../protocol/enums/cardEvents';
import { ActWeeklyCardGachaHeroSelectRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { WEEKLY_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_ZKLuckDrawLayer } from './Act_ZKLuckDrawLayer';

export default tour<Act_ZKLuckDrawLayer>({
  account: 'middle',
  ...inEvent(WEEKLY_CARDS, WeeklyTab.GACHA),
  ready: ({ info }) => info !== undefined,
  states: {
    chosen: {
      // Index 2 is the third favourite, as the choice is sent as an index from 0.
      prepare: (hand) => hand.ask(ActWeeklyCardGachaHeroSelectRequest, { selectedIndex: 2 }),
      act: (_view, hand) => hand.pass(2500),
    },
  },
});
