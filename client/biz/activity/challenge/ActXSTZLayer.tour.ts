/*
 * Tours the page of the day's enemies as the middle account: with the first enemy cleared, and six
 * days on with the third enemy chosen.
 */
import { tour } from '../../../ui/view/tour';
import type { ActXSTZLayer } from './ActXSTZLayer';
import { winFirstChallenge } from './tourChallenge';

export default tour<ActXSTZLayer>({
  account: 'middle',
  ready: ({ info }) => info !== undefined,
  states: {
    cleared: { prepare: winFirstChallenge },
    last: {
      prepare: (hand) => hand.leap(6 * 86_400_000),
      async act(_view, hand) {
        await hand.tap('ActXSTZLayer img_enemy3');
        await hand.pass(2000);
      },
    },
  },
});
