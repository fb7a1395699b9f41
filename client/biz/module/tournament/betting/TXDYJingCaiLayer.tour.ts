/*
 * Tours the bets in the round of four, then with one placed on a right-hand player.
 */
import { KowState } from '../../../../../protocol/enums/tournament';
import { tour } from '../../../../ui/view/tour';
import { leapTo } from '../tourSeason';

export default tour({
  account: 'rich',
  prepare: (hand) => leapTo(hand, KowState.TOP4),
  states: { backed: { act: (_view, hand) => hand.tap('TXDYJingCaiLayer list_match[1] btn_betR') } },
});
