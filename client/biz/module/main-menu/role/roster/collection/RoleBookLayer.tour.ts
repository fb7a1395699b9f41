import { HeroCollectionInfoRequest } from '../../../../../../../protocol/messages';
import { tour } from '../../../../../../ui/view/tour';
import { HeroMgr } from '../../HeroMgr';

const pageOf = (hero: string) => () => {
  const entries = HeroMgr.heroCollectInfo!;
  return [[entries.find(({ name }) => name === hero), entries]];
};

export default tour({
  account: 'middle',
  prepare: (hand) => hand.ask(HeroCollectionInfoRequest, {}),
  args: pageOf('九尾狐'),
  states: { unknown: { args: pageOf('嫦娥') } },
});
