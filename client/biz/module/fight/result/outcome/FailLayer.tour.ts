/*
 * Shows the defeat for a battle type that has a subtitle, so that this line appears too.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  args: () => [{ info: report(FightType.TYPE_修炼塔, false) }],
  frames: [250, 700, 2400],
});
