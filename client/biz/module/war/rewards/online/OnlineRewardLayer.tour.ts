/*
 * Opens the online rewards twelve minutes on with the first two claimed, and takes time and claims
 * from the server's reply.
 */
import { ConquestDataUpdateRequest, ConquestOnlineRecvRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  async prepare(hand) {
    await hand.leap(12 * 60_000);
    for (const id of [1, 2]) await hand.ask(ConquestOnlineRecvRequest, { id });
  },
  // Renames the reply's fields to those of OnlineInfo.
  async args(hand) {
    const { onlineTime, onlineReceived } = await hand.ask(ConquestDataUpdateRequest);
    return [{ time: onlineTime, received: onlineReceived }];
  },
});
