/*
 * Stages the window of payment tiers for a tour, which waits until its offer box shows, and adds a
 * state with one tier paid, claimed and a day old.
 */
import { SupFirstDrawRewardRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import type { ActCJSCLayer } from './ActCJSCLayer';

const PACK_OF_198 = 90007;

export default tour<ActCJSCLayer>({
  account: 'middle',
  ready: ({ box_offer }) => box_offer.visible,
  states: {
    paid: {
      async prepare(hand) {
        await hand.pay(PACK_OF_198);
        await hand.ask(SupFirstDrawRewardRequest, { sfid: 400 });
        await hand.leap('day');
      },
      args: [3],
    },
  },
});
