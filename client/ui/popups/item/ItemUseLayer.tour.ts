/*
 * Opens the number dialog with 1500 of an item, more than one request may take, and with shards
 * for three heroes.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import { tour } from '../../view/tour';

export default tour({
  account: 'rich',
  args: [[{ type: RewardType.TYPE_ITEM, id: 2004, num: 1500 }]],
  states: { shards: { args: [[{ type: RewardType.TYPE_碎片, id: 2140105, num: 3 }]] } },
});
