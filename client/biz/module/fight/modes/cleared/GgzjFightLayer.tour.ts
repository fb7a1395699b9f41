import { FightType } from '../../../../../../protocol/enums/fight';
import { isUnderWay, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { GgzjFightLayer } from './GgzjFightLayer';

export default tour<GgzjFightLayer>({
  account: 'middle',
  args: () => [report(FightType.TYPE_过关斩将), true],
  ready: isUnderWay,
});
