/*
 * Shows the victory screen in three guises: the tower, followed through its opening in several
 * frames, the gauntlet with its second button, and a gang boss that counts damage and has no
 * statistics.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { loot, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  args: () => [{ info: report(FightType.TYPE_修炼塔), rewards: loot(), floor: 43, bestfloor: 43 }],
  frames: [150, 450, 700, 1200, 3000],
  states: {
    gauntlet: { args: () => [{ info: report(FightType.TYPE_过关斩将), rewards: loot(5) }], frames: [3000] },
    damage: {
      args: [{ info: { battletype: FightType.TYPE_GANG_BOSS }, rewards: loot(1), damage: 1_284_300 }],
      frames: [3000],
    },
  },
});
