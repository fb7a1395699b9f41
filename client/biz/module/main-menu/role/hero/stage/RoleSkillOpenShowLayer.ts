/*
 * Shows the first of the given skill slots, with its cell and its description for the slot's
 * level. On closing, the layer passes on the remaining slots, and `showNewSkills` opens a new
 * layer for them. Three slots thus make three shows, with lists of 3, 2 and 1.
 */
import { CfgTables } from '../../../../../../core/cfg/CfgTables';
import type { HeroSkillSlot } from '../../../../../../core/general/heroes/skillSlots';
import { getSkillInfo } from '../../../../../../core/general/heroes/skillTexts';
import { Res } from '../../../../../../core/res/Res';
import { playSuccess } from '../../../../../../ui/parts/progress/playSuccess';
import { gameview } from '../../../../../../ui/view/gameview';
import { ItemGridCtrl } from '../../../../../common/component/ItemGridCtrl';
import { UI_kaiqixinjineng } from './RoleSkillOpenShowLayer.page';
import { showNewSkills } from './showNewSkills';

/** New skills, one after another. */
@gameview('RoleSkillOpenShowLayer', { rootThrough: true, modal: 0.85 })
export class RoleSkillOpenShowLayer extends UI_kaiqixinjineng {
  private readonly slots: readonly HeroSkillSlot[];

  constructor([slots]: readonly [slots: readonly HeroSkillSlot[]]) {
    super();
    this.slots = slots;
    playSuccess(this);
  }
  override onOpened(): void {
    const [slot] = this.slots;
    if (!slot) return;
    this.img_bg.script(ItemGridCtrl)!.setData({ ...slot });
    this.html_desc.innerHTML = getSkillInfo(CfgTables.getTable(Res.CONFIG.SKILL_GROUP).getCfg(slot.id), slot.lvl);
  }
  override onClosed(): void {
    // Ends the chain as well: after the last slot the list is empty, and `showNewSkills` opens
    // nothing.
    showNewSkills(this.slots.slice(1));
  }
}
