/*
 * Shows the guild boss view in two states: a boss fight, and a raid built from a contest of
 * another fight type.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { bossFight, contest, decided } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';
import type { GangBossFightLayer } from './GangBossFightLayer';

export default tour<GangBossFightLayer>({
  account: 'middle',
  args: () => decided(bossFight(FightType.TYPE_GANG_BOSS)),
  // Waits for the box of the total damage, not just for the battle to start.
  ready: ({ boxTotalDamage }) => boxTotalDamage.visible,
  frames: [150],
  states: { raid: { args: () => decided(contest(FightType.TYPE_奇袭乌巢)) } },
});
