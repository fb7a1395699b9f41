/*
 * Shows the first turntable, the second one after some draws, and a refresh under way.
 */
import { ActTurnTableDrawBoxRequest, ActTurnTableHandleRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import type { ActXUNBAOLayer } from './ActXUNBAOLayer';

export default tour<ActXUNBAOLayer>({
  account: 'rich',
  ready: ({ info }) => info !== null,
  states: {
    golden: {
      // The fifty draws come first because a luck box can be claimed only once enough luck is
      // gathered.
      async prepare(hand) {
        for (let batch = 0; batch < 5; batch++) await hand.ask(ActTurnTableHandleRequest, { type: 2, num: 10 });
        await hand.ask(ActTurnTableDrawBoxRequest, { type: 2, boxid: 201 });
      },
      // Tab 1 shows the table of type 2.
      act: (view) => view.SelectTab(1),
    },
    refreshing: { act: (_view, hand) => hand.tap('ActXUNBAOLayer btn_free'), frames: [200, 1000] },
  },
});
