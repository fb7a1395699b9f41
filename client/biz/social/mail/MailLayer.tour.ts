/*
 * Sets the mailbox up for a tour with one mail claimed and another only read, so that rows differ;
 * further states show the second tab, a leap of a week and an emptied first tab.
 */
import {
  MailReadRequest,
  MailReceivedAllRequest,
  MailReceivedRequest,
  MailRemoveReadedRequest,
} from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import type { MailLayer } from './MailLayer';

export default tour<MailLayer>({
  account: 'middle',
  async prepare(hand) {
    await hand.ask(MailReceivedRequest, { code: 'm2' });
    await hand.ask(MailReadRequest, { code: 'm4' });
  },
  states: {
    notices: { act: (_view, hand) => hand.tap('MailLayer tab_type[1]') },
    full: { prepare: (hand) => hand.leap('week') },
    empty: {
      async prepare(hand) {
        await hand.ask(MailReceivedAllRequest, { type: 1 });
        await hand.ask(MailRemoveReadedRequest, { type: 1 });
      },
    },
  },
});
