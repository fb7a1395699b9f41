/*
 * Opens the page of one hero by name, with the whole book as neighbours.
 */
import { HeroCollectionInfoRequest } from '../../../../../../../protocol/messages';
import { tour } from '../../../../../../ui/view/tour';
import { HeroMgr } from '../../HeroMgr';
import type { RoleBookLayer } from './RoleBookLayer';

/**
 * Returns a function, because the entries exist only once the request in prepare has been
 * answered.
 */
const pageOf = (hero: string) => () => {
  const entries = HeroMgr.heroCollectInfo!;
  return [[entries.find(({ name }) => name === hero), entries]];
};

export default tour<RoleBookLayer>({
  account: 'middle',
  prepare: (hand) => hand.ask(HeroCollectionInfoRequest, {}),
  args: pageOf('九尾狐'),
  // The greeting is over.
  ready: ({ sk_role }) => sk_role.clip === 'ani_stand',
  states: { unknown: { args: pageOf('嫦娥') } },
});
