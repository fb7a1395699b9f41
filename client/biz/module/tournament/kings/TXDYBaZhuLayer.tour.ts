/*
 * Plays the group stage, leaps on to the end of the season and then worships the king in the
 * second place.
 */
import { KowState } from '../../../../../protocol/enums/tournament';
import { KowTab } from '../../../../core/enums/tabs';
import { tour } from '../../../../ui/view/tour';
import { leapTo, onTab, playGroup } from '../tourSeason';

export default tour({
  account: 'all',
  open: onTab(KowTab.KINGS),
  prepare: (hand) => playGroup(hand).then(() => leapTo(hand, KowState.OVER)),
  act: (_view, hand) => hand.tap('TXDYBaZhuLayer btn_worship2'),
});
