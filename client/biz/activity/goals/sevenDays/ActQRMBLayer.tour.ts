/*
 * Stages the seven-day goals for a new account, on its fourth tab, and for a middle account on its
 * second tab with goals already claimed.
 */
import { ActSevenGoalDrawRewardRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import type { ActQRMBLayer } from './ActQRMBLayer';

export default tour<ActQRMBLayer>({
  account: 'new',
  ready: ({ info }) => info !== undefined,
  states: {
    packs: { act: (_view, hand) => hand.tap('ActQRMBLayer tab_type[3]') },
    later: {
      account: 'middle',
      async prepare(hand) {
        // Two days in milliseconds, 172,800,000 in all.
        await hand.leap(2 * 86_400_000);
        // Each claim is awaited before the next one is sent.
        for (const id of [103, 104, 105, 106, 107, 108, 203, 204, 205, 206, 207, 208, 303])
          await hand.ask(ActSevenGoalDrawRewardRequest, { type: 1, id });
      },
      act: (_view, hand) => hand.tap('ActQRMBLayer tab_type[1]'),
    },
  },
});
