import { HeroStageUpRequest } from '../../../../../../../protocol/messages';
import { tour } from '../../../../../../ui/view/tour';
import { raisedTo } from '../tourHero';

export default tour({
  account: 'rich',
  args: async (hand) => {
    const before = await raisedTo(hand, 80);
    return [[before, (await hand.ask(HeroStageUpRequest, { code: before.base.code })).info]];
  },
});
