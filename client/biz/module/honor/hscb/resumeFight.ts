import { FightType } from '../../../../../protocol/enums/fight';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIName } from '../../../../ui/tables/UIName';

/** Goes back into the battle that the player has walked away from; false when none runs. */
export function resumeFight(): boolean {
  const running = ServiceHub.fight.getFightInfo(FightType.TYPE_赤壁之战);
  if (running) ServiceHub.ui.showView(UIName.UI_Name_ChibiFight, running, true);
  return running !== undefined;
}
