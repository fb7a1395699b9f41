/*
 * Opens the view on a prepared boss fight, which decided turns into the arguments of a mode with
 * its reply at hand.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { bossFight, decided, isUnderWay } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { BwlyFightLayer } from './BwlyFightLayer';

export default tour<BwlyFightLayer>({
  account: 'middle',
  args: () => decided(bossFight(FightType.TYPE_保卫洛阳)),
  ready: isUnderWay,
});
