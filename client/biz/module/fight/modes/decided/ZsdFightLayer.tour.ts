/*
 * Registers the tour of the 战神殿 fight, opened with a contest already decided and ready once under
 * way.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { contest, decided, isUnderWay } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { ZsdFightLayer } from './ZsdFightLayer';

export default tour<ZsdFightLayer>({
  account: 'middle',
  args: () => decided(contest(FightType.TYPE_战神殿)),
  ready: isUnderWay,
});
