/*
 * Opens the fight pop-up on the first guard of a hard floor, using the map's own data.
 */
import { isRaidEnemy } from '../../../../../../protocol/enums/raid';
import { tour } from '../../../../../ui/view/tour';
import { openHardFloor, shownMap } from '../tourPopups';

export default tour({
  account: 'middle',
  prepare: openHardFloor,
  args() {
    const map = shownMap();
    // The prepared floor must hold an enemy.
    const guard = map.infoJson.event.find(isRaidEnemy)!;
    return [[guard, map.curStageData.find(({ level }) => level === guard.level), map.infoJson, map]];
  },
});
