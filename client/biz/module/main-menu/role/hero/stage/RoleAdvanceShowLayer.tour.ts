import { HeroStageUpRequest } from '../../../../../../../protocol/messages';
import { tour } from '../../../../../../ui/view/tour';
import { raisedTo } from '../tourHero';

export default tour({
  account: 'rich',
  args: async (hand) => {
    const before = await raisedTo(hand, 80);
    const { info } = await hand.ask(HeroStageUpRequest, { code: before.base.code });
    // The news of the rise in power pass first.
    await hand.pass(5000);
    return [[before, info]];
  },
});
