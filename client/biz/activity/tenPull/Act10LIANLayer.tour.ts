/*
 * Shows the dialog for the tour in three conditions: as it opens, with the first two groups
 * revealed, and on a new account that has just kept the first group.
 */
import { ActTenGachaDisplayRequest, ActTenGachaDrawRewardRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import type { Act10LIANLayer } from './Act10LIANLayer';

export default tour<Act10LIANLayer>({
  account: 'middle',
  ready: ({ info }) => info !== undefined,
  states: {
    revealed: {
      async prepare(hand) {
        for (const type of [1, 2]) await hand.ask(ActTenGachaDisplayRequest, { type });
      },
    },
    locked: {
      account: 'new',
      // The group is revealed before it is kept, in the order the card's own buttons allow.
      async prepare(hand) {
        await hand.gm('levelUp_6');
        await hand.ask(ActTenGachaDisplayRequest, { type: 1 });
        await hand.ask(ActTenGachaDrawRewardRequest, { type: 1 });
      },
    },
  },
});
