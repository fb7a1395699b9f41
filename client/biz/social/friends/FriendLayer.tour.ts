/*
 * Sets the friends window up for a tour: the account first gives points to its first three
 * friends, one after another, and each state then taps a tab, switches delete mode on or changes
 * to an account that is new.
 */
import { FriendListRequest, FriendPointRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import type { FriendLayer } from './FriendLayer';

export default tour<FriendLayer>({
  account: 'rich',
  prepare: async (hand) => {
    const { friends } = await hand.ask(FriendListRequest, {});
    for (const { info } of friends.slice(0, 3)) await hand.ask(FriendPointRequest, { playerCode: info!.playerCode });
  },
  ready: ({ lab_info1 }) => lab_info1.text !== '',
  states: {
    deleting: { act: (view) => view.ButtonDel() },
    gifts: { act: (_, hand) => hand.tap('FriendLayer tab_list[1]') },
    applicants: { act: (_, hand) => hand.tap('FriendLayer tab_list[2]') },
    black: { act: (_, hand) => hand.tap('FriendLayer tab_list[3]') },
    alone: { account: 'new' },
  },
});
