/*
 * Fills the role layer's culture controls from one hero detail and decides whether the player is
 * offered a level, a stage or neither. Drawing ends by setting the visibility of the level and
 * advance buttons, and LevelUpButton reads the former in its own draw. A stage-up reply goes
 * through the view's onHeroChanged, whose result feeds a popup of both states and then GameData.
 */
import { AttrType } from '../../../../../../../protocol/enums/hero';
import { RedPointId } from '../../../../../../../protocol/enums/redPointId';
import { HeroStageUpResponse } from '../../../../../../../protocol/messages';
import type { HeroSkillSlot } from '../../../../../../core/general/heroes/skillSlots';
import { getAttributeValueByType } from '../../../../../../core/general/widgets/attributes';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { setLabHeroLevel } from '../../../../../../core/general/widgets/heroLook';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../../core/state/GameData';
import type { CellOf } from '../../../../../../engine/controls/list';
import { UIName } from '../../../../../../ui/tables/UIName';
import { UISkin } from '../../../../../../ui/tables/UISkin';
import { ItemGridCtrl } from '../../../../../common/component/ItemGridCtrl';
import { HeroMgr } from '../../HeroMgr';
import type { RoleLayer } from '../RoleLayer';
import type { RoleDetail, RolePanel } from '../RolePanel';
import { hasNextStar } from '../roleTabs';
import { lastStageOf, offerMaterial, showStagePips, stageRowOf } from '../stages';

const LEVEL_COLORS = ['#904f2a', UISkin.HERO_LEVEL_PLATFORM] as const;

/** The hero's values and skills, and which step comes next: a level or a stage. */
export class CulturePanel implements RolePanel {
  private readonly view: RoleLayer;

  constructor(view: RoleLayer) {
    this.view = view;
    btnAddClick(view.btn_advance, this, this.openAdvance);
  }

  open(): void {
    ServiceHub.net.listenResponse(HeroStageUpResponse, {
      thisObj: this.view,
      // The arrow keeps `this` on the panel, although the listener is registered with the view as
      // its thisObj.
      func: (reply: HeroStageUpResponse) => this.onStageUp(reply),
      onError: ({ result }: HeroStageUpResponse) => offerMaterial(result),
    });
  }

  draw(info: RoleDetail): void {
    const { view } = this;
    const { base, property } = info;
    view.fot_value.text = `${base.battlepower}`;
    view.lab_attack.text = getAttributeValueByType(property, AttrType.ATTACK);
    view.lab_defence.text = getAttributeValueByType(property, AttrType.DEFENCE);
    view.lab_speed.text = getAttributeValueByType(property, AttrType.SPEED);
    view.lab_life.text = getAttributeValueByType(property, AttrType.LIFE);
    setLabHeroLevel(view.lab_level, base, null, LEVEL_COLORS);
    view.lab_lvmax.text = `/${info.levelUpper}`;
    // Placed by the width of lab_level, so the level text must be set first; the two labels
    // overlap by one pixel.
    view.lab_lvmax.x = view.lab_level.x + view.lab_level.width - 1;
    showStagePips(view.list_stage, base.dataId, info.stage);
    // The renderer closes over this info, so it is set anew on each draw; otherwise the cells
    // would keep showing the stage and star of an earlier hero.
    view.list_skill.onRender(this, (cell) => drawSkill(cell, info)).array = HeroMgr.getSkillUpStarList(
      HeroMgr.getAdvanceCfg(base),
    );
    this.drawNextStep(info);
  }

  /**
   * A stage caps the level at its row's condition, and the last stage at levelUpper. With
   * condition 30, a level 29 hero sees the cost box and the level button; at 30 those give way to
   * the advance button, or to the star hint if the star is too low.
   */
  private drawNextStep({ base, stage, levelUpper }: RoleDetail): void {
    const { btn_levelup, btn_advance, img_maxlv, box_cost, lab_platform, lab_needstar, redTip } = this.view;
    const last = lastStageOf(base.dataId);
    const row = stageRowOf(stage);
    // Without table data nothing is touched, so the controls keep the state of the previous draw.
    if (last === undefined || !row) return;
    const isLast = stage >= last;
    const isFull = base.level >= (isLast ? levelUpper : row.condition);
    img_maxlv.visible = isFull;
    box_cost.visible = !isFull;
    btn_advance.visible = isFull && !isLast && base.star >= (row.star ?? 0);
    // Complements the advance button: at a full level before the last stage exactly one of the two
    // shows.
    lab_needstar.visible = isFull && !isLast && !btn_advance.visible;
    lab_needstar.text = `${row.star ?? 0}星可进阶`;
    btn_advance.find('img_red')!.visible = redTip.includes(RedPointId.武将_升级升阶);
    // At the very top the button stays, to tell that a star leads on.
    btn_levelup.visible = !isFull || (isLast && hasNextStar(base));
    // A positive platformLv disables the button and shows its label, but only while the button
    // itself is visible.
    btn_levelup.disabled = lab_platform.visible = btn_levelup.visible && base.platformLv > 0;
    // The second position applies only at the last stage with no further star, when the level
    // button, the advance button and the star hint are all hidden.
    img_maxlv.x = btn_levelup.visible || !isLast ? 40 : 134;
  }

  private openAdvance(): void {
    const { info, roleInfo } = this.view;
    if (info) ServiceHub.ui.showView(UIName.UI_Name_Advance, [info, roleInfo]);
  }

  private onStageUp(reply: HeroStageUpResponse): void {
    // Read before onHeroChanged takes the reply, because the popup needs the detail from before
    // the stage-up next to the new one.
    const before = this.view.info;
    const after = this.view.onHeroChanged(reply);
    if (!before || !after) return;
    ServiceHub.ui.showView('RoleAdvanceShowLayer', [before, after]);
    GameData.changeFormatData(after.base);
  }
}

function drawSkill(
  { img_bg, index, dataSource: slot }: CellOf<RoleLayer['list_skill'], HeroSkillSlot>,
  hero: RoleDetail,
) {
  const { dataId, star } = hero.base;
  const open = () => ServiceHub.ui.showView(UIName.UI_Name_SkillInfo, [slot.id, dataId, star, hero.stage, true]);
  // The slot is spread into a new object, so adding the hero leaves the list's own data unchanged.
  img_bg.script(ItemGridCtrl)!.setData({ ...slot, hero }, index, open);
}
