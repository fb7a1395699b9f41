/*
 * Shows the solo ride with its state, before and after a ride.
 */
import {
  SoloRideChanllengeExecuteRequest,
  SoloRideSelectHeroRequest,
  SoloRideUIRequest,
} from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import type { QlzdjLayer } from './QlzdjLayer';

export default tour<QlzdjLayer>({
  account: 'middle',
  // The view asks for nothing until it has a first state, so the tour hands it one.
  act: async (view, hand) => view.updateUI(await hand.ask(SoloRideUIRequest)),
  states: {
    ridden: {
      account: 'all',
      // Rides with the first hero on offer, so there is a result to show.
      async prepare(hand) {
        const { heros } = await hand.ask(SoloRideSelectHeroRequest);
        await hand.ask(SoloRideChanllengeExecuteRequest, { hero: heros[0]!.code });
      },
      // The reward panel is tapped away before the view is updated.
      async act(view, hand) {
        const state = await hand.ask(SoloRideUIRequest);
        await hand.tap('RewardLayer img_click');
        view.updateUI(state);
      },
    },
  },
});
