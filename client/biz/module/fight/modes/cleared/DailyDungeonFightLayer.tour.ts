import { FightType } from '../../../../../../protocol/enums/fight';
import { isUnderWay, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { DailyDungeonFightLayer } from './DailyDungeonFightLayer';

export default tour<DailyDungeonFightLayer>({
  account: 'middle',
  args: () => [report(FightType.TYPE_日常副本)],
  ready: isUnderWay,
});
