/*
 * Registers the tour of the 天梯 fight, opened with a contest already decided and ready once under
 * way.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { contest, decided, isUnderWay } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { TianTiFightLayer } from './TianTiFightLayer';

export default tour<TianTiFightLayer>({
  account: 'middle',
  args: () => decided(contest(FightType.TYPE_天梯)),
  ready: isUnderWay,
});
