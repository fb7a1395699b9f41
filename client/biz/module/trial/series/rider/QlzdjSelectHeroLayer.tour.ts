/*
 * Opens the dialog with the server's own reply, and once more with a hero proposed.
 */
import { SoloRideSelectHeroRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  args: async (hand) => [await hand.ask(SoloRideSelectHeroRequest)],
  states: {
    proposed: {
      // Naming the first hero's code makes the countdown start.
      async args(hand) {
        const { heros } = await hand.ask(SoloRideSelectHeroRequest);
        return [{ heros, hero: heros[0]!.code }];
      },
    },
  },
});
