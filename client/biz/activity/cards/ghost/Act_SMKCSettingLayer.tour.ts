/*
 * Tours the choice of a favourite with a fresh reply as its argument, once as it stands and once
 * after hero 5 was chosen.
 */
import { ActGhostGachaHeroSelectRequest, ActGhostGachaInfoRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { GODS_AND_DEMONS } from '../host/events';
import { during } from '../host/eventTour';

export default tour({
  account: 'middle',
  prepare: during(GODS_AND_DEMONS),
  args: async (hand) => [[await hand.ask(ActGhostGachaInfoRequest)]],
  states: { chosen: { prepare: (hand) => hand.ask(ActGhostGachaHeroSelectRequest, { id: 5 }) } },
});
