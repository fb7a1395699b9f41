/*
 * Tours the layer in two of its modes: the first fund tier, with the sign-in rewards fetched from
 * the server, and the ghost pool, with its event running.
 */
import { ActSigninInfoRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import { GODS_AND_DEMONS } from '../cards/host/events';
import { during } from '../cards/host/eventTour';
import { RewardPreviewType } from './ActRewardPreviewLayer';

export default tour({
  account: 'middle',
  async args(hand) {
    const { signins } = await hand.ask(ActSigninInfoRequest);
    // The layer reads its rewards from `cur`, so the bare records are wrapped here.
    return [[RewardPreviewType.FUND_FIRST, signins.map((cur) => ({ cur }))]];
  },
  states: { godsAndDemons: { prepare: during(GODS_AND_DEMONS), args: [[RewardPreviewType.GHOST_POOL]] } },
});
