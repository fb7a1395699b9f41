/*
 * Opens the fort dialog on real data, once for a fort that is partly taken and once for a ruin, so
 * that both of its lower halves are seen.
 */
import { UnionWarRequest } from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { tour } from '../../../../../ui/view/tour';
import { intoBattle } from '../tourBattle';

const fortWhere = (fits: (star: number) => boolean) => async (hand: Hand) => {
  const war = await hand.ask(UnionWarRequest);
  // With no fitting fort `findIndex` gives -1, which is raised to 0, so the dialog opens on the
  // first fort instead of on none.
  const index = Math.max(
    war.oppoForts.findIndex(({ star }) => fits(star)),
    0,
  );
  return [[war.oppoForts[index], war, index]];
};

export default tour({
  account: 'all',
  prepare: intoBattle,
  args: fortWhere((star) => star === 1 || star === 2),
  states: { ruin: { args: fortWhere((star) => star === 3) } },
});
