/*
 * Tours the flip-card event's wishes, once as they stand and once with a favourite chosen.
 */
import { FlipTab } from '../../../../../protocol/enums/cardEvents';
import { ActFlopCardGachaHeroSelectRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { FLIP_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_FPLuckDrawLayer } from './Act_FPLuckDrawLayer';

export default tour<Act_FPLuckDrawLayer>({
  account: 'middle',
  ...inEvent(FLIP_CARDS, FlipTab.GACHA),
  ready: ({ info }) => info !== undefined,
  states: {
    chosen: {
      // The first favourite is chosen by request before the page opens, so no dialog has to be
      // tapped through.
      prepare: (hand) => hand.ask(ActFlopCardGachaHeroSelectRequest, { selectedIndex: 0 }),
      act: (_view, hand) => hand.pass(2500),
    },
  },
});
