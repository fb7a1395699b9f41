/*
 * Tours the finals tab with the group stage played and the top eight reached, and has further
 * states for the final and for the finished tournament.
 */
import { KowState } from '../../../../../protocol/enums/tournament';
import { KowTab } from '../../../../core/enums/tabs';
import { tour } from '../../../../ui/view/tour';
import { leapTo, onTab, playGroup } from '../tourSeason';

export default tour({
  account: 'rich',
  open: onTab(KowTab.FINALS),
  prepare: (hand) => playGroup(hand).then(() => leapTo(hand, KowState.TOP8)),
  states: {
    final: { prepare: (hand) => leapTo(hand, KowState.FINAL) },
    crowned: { account: 'all', prepare: (hand) => leapTo(hand, KowState.OVER) },
  },
});
