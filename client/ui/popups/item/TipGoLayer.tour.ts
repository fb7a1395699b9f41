/*
 * Opens the dialog of ways for an item, and for gold with the flag that there is not enough of it.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import { tour } from '../../view/tour';

export default tour({
  account: 'rich',
  args: [[{ type: RewardType.TYPE_ITEM, id: 101, num: 0 }]],
  states: { gold: { args: [[{ type: RewardType.TYPE_GOLD, id: -1, num: 0 }, true]] } },
});
