/*
 * Tours the summon tab of the gods and demons event, first as the account finds it and then with
 * hero 5 chosen as favourite.
 */
import { GhostTab } from '../../../../../protocol/enums/cardEvents';
import { ActGhostGachaHeroSelectRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { GODS_AND_DEMONS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_SMKCJiangLinLayer } from './Act_SMKCJiangLinLayer';

export default tour<Act_SMKCJiangLinLayer>({
  account: 'middle',
  ...inEvent(GODS_AND_DEMONS, GhostTab.SUMMON),
  // The view fills itself from a reply, so it counts as ready once `info` is there.
  ready: ({ info }) => info !== undefined,
  states: {
    chosen: {
      prepare: (hand) => hand.ask(ActGhostGachaHeroSelectRequest, { id: 5 }),
      act: (_view, hand) => hand.pass(2500),
    },
  },
});
