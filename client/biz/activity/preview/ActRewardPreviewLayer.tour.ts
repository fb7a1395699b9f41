import { ActSigninInfoRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import { RewardPreviewType } from './ActRewardPreviewLayer';

export default tour({
  account: 'middle',
  async args(hand) {
    const { signins } = await hand.ask(ActSigninInfoRequest);
    return [[RewardPreviewType.FUND_FIRST, signins.map((cur) => ({ cur }))]];
  },
});
