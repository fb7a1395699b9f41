/*
 * Shows one pack as opened from the bag, with its button, and another one merely on show.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import { ZXLBInfoType } from '../../../core/enums/popups';
import { tour } from '../../view/tour';

const pack = (id: number) => ({ type: RewardType.TYPE_ITEM, id, num: 3 });

export default tour({
  account: 'rich',
  args: [[ZXLBInfoType.BAG, pack(2201)]],
  states: { show: { args: [[ZXLBInfoType.SHOW, pack(2202)]] } },
});
