/*
 * Gives the tour of the upgrade question its one opening argument, the platform's panel reply.
 */
import { PlatformUpBrokenRequest, PlatformUpPanelRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'all',
  prepare: (hand) => hand.ask(PlatformUpBrokenRequest),
  args: async (hand) => [[await hand.ask(PlatformUpPanelRequest)]],
});
