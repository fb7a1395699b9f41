/*
 * Opens the activity battle with one argument, a report of an arena battle, and counts as ready
 * once isUnderWay agrees.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { isUnderWay, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { ActFightLayer } from './ActFightLayer';

export default tour<ActFightLayer>({
  account: 'middle',
  args: () => [report(FightType.TYPE_ARENA)],
  ready: isUnderWay,
});
