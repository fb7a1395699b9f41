import { FightType } from '../../../../../../protocol/enums/fight';
import { isUnderWay, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { DailyDungeonFightLayer } from './DailyDungeonFightLayer';

export default tour<DailyDungeonFightLayer>({
  account: 'middle',
  // The server does not know this battle, so the background must not ask for it.
  args: () => [report(FightType.TYPE_日常副本), false, { onceFight: true }],
  ready: isUnderWay,
});
