/*
 * Opens the seat dialog with live data for the first seat, and for the fourth with another
 * account.
 */
import { GodWarRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { tour } from '../../../../ui/view/tour';
import { seatAt } from './seats';

/**
 * Levels count from 1 and the reply's list from 0, so level 4 reads info[3].
 */
const seat = (level: number) => async (hand: Hand) => {
  const { info, rank } = await hand.ask(GodWarRequest);
  return [[info[level - 1], seatAt(level), rank]];
};

export default tour({
  account: 'all',
  args: seat(1),
  states: { unreached: { account: 'middle', args: seat(4) } },
});
