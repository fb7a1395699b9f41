/*
 * Opens the bet pop-up on a guess event and shows the spin at several moments.
 */
import { WuchaoEventType } from '../../../../../../protocol/enums/raid';
import { tour } from '../../../../../ui/view/tour';
import { findEvent } from '../tourPopups';

export default tour({
  account: 'rich',
  args: async (hand) => [await findEvent(hand, WuchaoEventType.Guess)],
  states: {
    spin: {
      // The stake is tapped first, because the bet sends whichever one is chosen.
      async act(_view, hand) {
        await hand.tap('QxwcBetLayer btn_stake3');
        await hand.tap('QxwcBetLayer btn_bet');
      },
      frames: [400, 1300, 1900, 2600],
    },
  },
});
