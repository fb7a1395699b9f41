/*
 * Shows the result of an arena battle and, as `ladder`, one wrapped in an array, the other form
 * that the view accepts.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { contest } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  args: () => [contest(FightType.TYPE_ARENA)],
  frames: [3000],
  states: { ladder: { args: () => [[contest(FightType.TYPE_天梯, false)]] } },
});
