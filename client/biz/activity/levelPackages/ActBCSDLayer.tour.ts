/*
 * Tours the window of level packages with a new account that is levelled up first, then once more
 * with package 2 taken and the list scrolled down.
 */
import { ActLevelPackageDrawRewardRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import type { ActBCSDLayer } from './ActBCSDLayer';

export default tour<ActBCSDLayer>({
  account: 'new',
  prepare: (hand) => hand.gm('levelUp_12'),
  ready: ({ info }) => info !== undefined,
  states: {
    taken: {
      prepare: (hand) => hand.ask(ActLevelPackageDrawRewardRequest, { id: 2 }),
      act: ({ list_array }) => list_array.scrollTo(9),
    },
  },
});
