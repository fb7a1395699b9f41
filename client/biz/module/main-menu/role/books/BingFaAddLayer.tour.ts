/*
 * Describes a tour of the learning dialog for hero `h1` and slot 0, with one extra state prepared
 * by a gm command.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'new',
  args: [[{ code: 'h1' }, 0]],
  states: { owned: { prepare: (hand) => hand.gm(`addGoods_${RewardType.TYPE_ITEM}_3005_2`) } },
});
