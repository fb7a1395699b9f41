import type { HeroSkillSlot } from '../../../../../../core/general/heroes/skillSlots';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../../core/state/GameData';
import { timers } from '../../../../../../engine/time/timers';
import { UIName } from '../../../../../../ui/tables/UIName';

/** For a show that is closing: the skills come once it is gone, unless it closed because the player left the game. */
export function showNewSkills(slots: readonly HeroSkillSlot[]): void {
  if (slots.length === 0) return;
  timers.callLater(slots, () => {
    if (GameData.gameLayer && !layerIsInStage(UIName.UI_Name_RoleSkillOpenShow))
      ServiceHub.ui.showView(UIName.UI_Name_RoleSkillOpenShow, [slots]);
  });
}
