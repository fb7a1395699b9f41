/*
 * Shows what a new stage changed in a hero. The constructor fills the pips and the list of changes
 * from the two details and starts the success effect; once open, the layer fills the hero's cell
 * and plays the sound. On closing it looks up the skills that belong to the new stage and hands
 * them to `showNewSkills`, so their show follows this one.
 */
import { RewardType } from '../../../../../../../protocol/enums/reward';
import { CfgUtil } from '../../../../../../core/cfg/CfgUtil';
import { getAttributeValueByType } from '../../../../../../core/general/widgets/attributes';
import { Res } from '../../../../../../core/res/Res';
import { SoundMgr } from '../../../../../../core/sound/SoundMgr';
import { UIText } from '../../../../../../core/text/UIText';
import { playSuccess } from '../../../../../../ui/parts/progress/playSuccess';
import { type Change, showChanges } from '../../../../../../ui/parts/progress/showChanges';
import { MainAttributes } from '../../../../../../ui/popups/showAttribute';
import { gameview } from '../../../../../../ui/view/gameview';
import { ItemGridCtrl } from '../../../../../common/component/ItemGridCtrl';
import { HeroMgr } from '../../HeroMgr';
import type { RoleDetail } from '../RolePanel';
import { showStagePips, stageRowOf } from '../stages';
import { UI_jinjiechenggong } from './RoleAdvanceShowLayer.page';
import { showNewSkills } from './showNewSkills';

/** A hero before and after its new stage; the skills that the stage opened follow. */
@gameview('RoleAdvanceShowLayer', { modal: 0.85 })
export class RoleAdvanceShowLayer extends UI_jinjiechenggong {
  /**
   * The hero after the rise; the earlier detail is needed just for the list of changes.
   */
  private readonly hero: RoleDetail;

  constructor([before, after]: readonly [before: RoleDetail, after: RoleDetail]) {
    super();
    this.hero = after;
    showStagePips(this.list_stage, after.base.dataId, after.stage);
    showChanges(this.list_attr, changesOf(before, after));
    playSuccess(this);
  }
  override onOpened(): void {
    const { dataId, star, level } = this.hero.base;
    this.img_bg.script(ItemGridCtrl)!.setData({ type: RewardType.TYPE_HERO, id: dataId, star, level });
    SoundMgr.playEffect(Res.Sound.sound_hero_advanced);
  }
  override onClosed(): void {
    const { base, stage } = this.hero;
    // The condition must equal the new stage, so skills opened at earlier stages are not announced
    // again. With none found, `showNewSkills` gets an empty list and returns.
    const opened = HeroMgr.getSkillUpStarList(HeroMgr.getAdvanceCfg(base)).filter(
      ({ id }) => CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', id)?.condition === stage,
    );
    showNewSkills(opened);
  }
}

/**
 * Power first, then the level cap, then the main attributes. The new cap is the lower of the
 * hero's own limit and the stage's condition: 100 and 120 give 100. A stage without a row falls
 * back to `levelUpper`. Names are matched to `MainAttributes` by index, so `TEXT_ROLE_INFO9` must
 * keep the same order.
 */
const changesOf = (before: RoleDetail, after: RoleDetail): Change[] => [
  { name: UIText.TEXT_ROLE_INFO17, before: before.base.battlepower, after: after.base.battlepower },
  {
    name: UIText.TEXT_ROLE_ADVANCEUP_SHOW_INFO2,
    before: stageRowOf(before.stage)?.condition ?? before.levelUpper,
    after: Math.min(after.levelUpper, stageRowOf(after.stage)?.condition ?? after.levelUpper),
  },
  ...MainAttributes.map((type, index) => ({
    name: UIText.TEXT_ROLE_INFO9[index]!,
    before: getAttributeValueByType(before.property, type),
    after: getAttributeValueByType(after.property, type),
  })),
];
