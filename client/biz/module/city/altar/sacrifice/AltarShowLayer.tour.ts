/*
 * Describes the states in which the sacrifice dialog is toured: chosen heroes, a bare preview, an
 * account without heroes to give, and shards.
 */
import { AltarRequest } from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { tour } from '../../../../../ui/view/tour';
import { ONE_BUTTON, SacrificeMode } from './Sacrifice';

/**
 * Hero codes differ by account, so one is looked up when the tour runs; the account must own a
 * hero of exactly ten stars.
 */
const raisedHero = (mode: number) => async (hand: Hand) => {
  const { heros } = await hand.ask(AltarRequest);
  return [[mode, [heros.find(({ star }) => star === 10)!.code]]];
};

export default tour({
  account: 'rich',
  args: raisedHero(SacrificeMode.HEROES),
  states: {
    preview: { args: raisedHero(SacrificeMode.PREVIEW) },
    nobody: { account: 'new', args: [[SacrificeMode.HEROES, ONE_BUTTON]] },
    shards: { args: [[SacrificeMode.SHARDS, 2230404, 12]] },
  },
});
