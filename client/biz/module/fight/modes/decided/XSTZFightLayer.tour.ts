/*
 * Registers the tour of the 限时挑战 fight, opened from a bare report and ready once under way.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { isUnderWay, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { XSTZFightLayer } from './XSTZFightLayer';

export default tour<XSTZFightLayer>({
  account: 'middle',
  args: () => [report(FightType.TYPE_限时挑战)],
  ready: isUnderWay,
});
