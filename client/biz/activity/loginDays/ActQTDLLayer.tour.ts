/*
 * Walks the seven-day login page on a new account: the state claims day 1, leaps a day ahead, then
 * taps the seventh tile.
 */
import { ActSevenLoginDrawRewardRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import type { ActQTDLLayer } from './ActQTDLLayer';

export default tour<ActQTDLLayer>({
  account: 'new',
  ready: ({ info }) => info !== undefined,
  states: {
    later: {
      async prepare(hand) {
        await hand.ask(ActSevenLoginDrawRewardRequest, { id: 1 });
        await hand.leap('day');
      },
      act: (_view, hand) => hand.tap('ActQTDLLayer img_day7'),
    },
  },
});
