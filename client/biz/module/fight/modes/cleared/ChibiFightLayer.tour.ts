import { FightType } from '../../../../../../protocol/enums/fight';
import { isUnderWay, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { ChibiFightLayer } from './ChibiFightLayer';

export default tour<ChibiFightLayer>({
  account: 'middle',
  // The server does not know this battle, so the background must not ask for it.
  args: () => [report(FightType.TYPE_赤壁之战), false, { onceFight: true }],
  ready: isUnderWay,
});
