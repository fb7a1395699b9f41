/*
 * Stages the milestone pop-up for the token track and for the recharge track.
 */
import { tour } from '../../../../ui/view/tour';
import { WarLogLookType } from './WarLogLookType';

export default tour({
  account: 'middle',
  args: [[WarLogLookType.TOKENS]],
  states: { recharge: { args: [[WarLogLookType.RECHARGE]] } },
});
