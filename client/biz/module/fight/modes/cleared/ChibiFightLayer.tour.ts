import { FightType } from '../../../../../../protocol/enums/fight';
import { isUnderWay, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { ChibiFightLayer } from './ChibiFightLayer';

export default tour<ChibiFightLayer>({
  account: 'middle',
  args: () => [report(FightType.TYPE_赤壁之战)],
  ready: isUnderWay,
});
