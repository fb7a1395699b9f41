/*
 * Tours the group page with the season brought to the group stage, and adds a state reached by one
 * refresh.
 */
import { KowState } from '../../../../../protocol/enums/tournament';
import { KowTab } from '../../../../core/enums/tabs';
import { tour } from '../../../../ui/view/tour';
import { leapTo, onTab } from '../tourSeason';

export default tour({
  account: 'rich',
  open: onTab(KowTab.GROUP),
  prepare: (hand) => leapTo(hand, KowState.GROUP),
  states: { refreshed: { act: (_view, hand) => hand.tap('TXDYXiaoZuLayer btn_refresh') } },
});
