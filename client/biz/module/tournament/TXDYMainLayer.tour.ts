/*
 * Tours the main view as it opens and again in the group stage.
 */
import { KowState } from '../../../../protocol/enums/tournament';
import { tour } from '../../../ui/view/tour';
import { leapTo } from './tourSeason';

export default tour({ account: 'rich', states: { groupStage: { prepare: (hand) => leapTo(hand, KowState.GROUP) } } });
