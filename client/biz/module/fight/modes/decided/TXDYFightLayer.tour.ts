/*
 * Registers the tour of the 天下第一 fight, opened with a contest already decided and ready once under
 * way.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { contest, decided, isUnderWay } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { TXDYFightLayer } from './TXDYFightLayer';

export default tour<TXDYFightLayer>({
  account: 'middle',
  args: () => decided(contest(FightType.TYPE_天下第一)),
  ready: isUnderWay,
});
