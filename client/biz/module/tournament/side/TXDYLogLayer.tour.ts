/*
 * Tours the battle log, with a state in which a day's group fights have been played.
 */
import { KowState } from '../../../../../protocol/enums/tournament';
import { tour } from '../../../../ui/view/tour';
import { leapTo, playDay } from '../tourSeason';

export default tour({
  account: 'rich',
  states: { fought: { prepare: (hand) => leapTo(hand, KowState.GROUP).then(() => playDay(hand)) } },
});
