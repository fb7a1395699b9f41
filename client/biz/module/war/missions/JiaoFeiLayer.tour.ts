/*
 * Shows the mission screen scrolled down to running missions, and then the moment after a party
 * has been sent, when the stamp falls.
 */
import { BanditProgressAcquireRequest, BanditUpdateRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import type { JiaoFeiLayer } from './JiaoFeiLayer';

export default tour<JiaoFeiLayer>({
  account: 'middle',
  // The missions come with a reply from the server, so the list is empty at first.
  ready: ({ lst_items }) => lst_items.cells.length > 0,
  states: {
    running: { act: ({ lst_items }) => lst_items.scrollTo(7) },
    sent: {
      account: 'rich',
      // The progress is asked for first, and two refreshes follow to deal the missions.
      async prepare(hand) {
        await hand.ask(BanditProgressAcquireRequest);
        await hand.ask(BanditUpdateRequest);
        await hand.ask(BanditUpdateRequest);
      },
      // Picks a party automatically for the second row and sends it; the frames at 0, 100 and 300
      // catch the stamp starting, falling and at rest.
      async act(_, hand) {
        await hand.tap('JiaoFeiLayer lst_items[1] btn_accept');
        await hand.tap('JiaoFeiSelLayer btn_auto');
        await hand.tap('JiaoFeiSelLayer btn_send');
      },
      frames: [0, 100, 300],
    },
  },
});
