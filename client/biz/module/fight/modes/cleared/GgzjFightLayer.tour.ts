import { FightType } from '../../../../../../protocol/enums/fight';
import { isUnderWay, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { GgzjFightLayer } from './GgzjFightLayer';

export default tour<GgzjFightLayer>({
  account: 'middle',
  // The server does not know this battle, so the background must not ask for it.
  args: () => [report(FightType.TYPE_过关斩将), false, { onceFight: true }],
  ready: isUnderWay,
});
