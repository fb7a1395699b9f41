/*
 * Opens the item dialog for several items, passed as type, id and count, where the count is 1
 * unless given.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import { tour } from '../../view/tour';

const item = (id: number, num = 1) => ({ args: [[RewardType.TYPE_ITEM, id, num]] });

export default tour({
  account: 'rich',
  ...item(2002, 3),
  states: { material: item(101, 500), random: item(2102), link: item(2301), tooLow: item(2003), plain: item(3001) },
});
