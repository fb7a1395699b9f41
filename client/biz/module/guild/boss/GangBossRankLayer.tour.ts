/*
 * Strikes a boss first, then opens the ranking of boss 1.
 */
import { UnionBossChanllengeExecuteRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';

export default tour({ account: 'rich', prepare: (hand) => hand.ask(UnionBossChanllengeExecuteRequest), args: [[1]] });
