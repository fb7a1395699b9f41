/*
 * Opens the screen with the server's live reply: the same request is asked by hand and passed to
 * updateUI.
 */
import { InfiniteUIRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import type { SjslLayer } from './SjslLayer';

export default tour<SjslLayer>({
  account: 'middle',
  act: async (view, hand) => view.updateUI(await hand.ask(InfiniteUIRequest)),
  states: {
    first: { account: 'new', prepare: (hand) => hand.gm('levelUp_30') },
  },
});
