/*
 * Shows the campaign victory to a level 40 player with four rewards and a campaign report, at one
 * frame.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { loot, report } from '../../../../../../tests/tour/fights';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  args: () => [{ level: 40, exp: 26_000, rewards: loot(4), info: report(FightType.TYPE_征战) }],
  frames: [3000],
});
