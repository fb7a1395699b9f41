/*
 * Opens the guild war view on a prepared contest, with the reply passed along so that the result
 * can be shown.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { contest, decided, isUnderWay } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { GangBattleFightLayer } from './GangBattleFightLayer';

export default tour<GangBattleFightLayer>({
  account: 'middle',
  args: () => decided(contest(FightType.TYPE_联盟战)),
  ready: isUnderWay,
});
