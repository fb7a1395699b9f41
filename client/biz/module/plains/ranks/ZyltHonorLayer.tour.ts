/*
 * Tours the hall as level 3, rank 2, after one statue has been worshipped.
 */
import { PlainsArenaRankWorshipRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

export default tour({
  account: 'rich',
  prepare: (hand) => hand.ask(PlainsArenaRankWorshipRequest, { level: 5, rank: 2 }),
  args: [[3, 2]],
});
