import type { AttributeValue } from '../../../../../../content/tables/values';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { getSkillInfo } from '../../../../../core/general/heroes/skillTexts';
import { getPropertyShow } from '../../../../../core/general/widgets/attributes';
import { getStarShow } from '../../../../../core/general/widgets/heroLook';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { CellOf } from '../../../../../engine/controls/list';
import type { Picture } from '../../../../../engine/nodes/picture';
import { showAttribute } from '../../../../../ui/popups/showAttribute';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { gameview } from '../../../../../ui/view/gameview';
import { ShenqiMgr } from '../ShenqiMgr';
import { levelsOf, type ShenqiEntry } from '../shenqiTables';
import { showTalents } from '../talentLine';
import { UI_shenqixiangqing } from './ShenQiInfoLayer.page';

/** With what strengthening has added. */
type Strengthened = AttributeValue & { added: number };

/** All that an artifact gives, as far as it is raised. */
@gameview('ShenQiInfoLayer', { keepAfterClose: true, rootThrough: true })
export class ShenQiInfoLayer extends UI_shenqixiangqing {
  constructor() {
    super();
    this.list_attribute.onRender(this, this.showStrengthened);
    this.list_forging.onRender(this, (cell) => showAttribute(cell, cell.dataSource));
  }

  initView([entry]: readonly [entry: ShenqiEntry]): void {
    const { star, strong, forging } = levelsOf(entry);
    const row = ShenqiMgr.getWeaponCultureCfg(entry.cfg.id, star);
    this.showHeader(entry);
    this.list_attribute.array =
      row?.basicAttributes.map(
        (value, index): Strengthened => ({ ...value, added: (row.upAttribute[index]?.count ?? 0) * strong }),
      ) ?? [];
    this.list_forging.array = ShenqiMgr.getWeaponForgingCfg(forging)?.forgingAttribute ?? [];
    showTalents(this.list_talent, entry);
    this.showSkill(entry, row?.skillId ?? entry.cfg.skillId);
  }

  private showHeader(entry: ShenqiEntry): void {
    const { name, icon, quality } = entry.cfg;
    const { star, strong } = levelsOf(entry);
    const part = (node: string) => this.img_bg.find<Picture>(node)!;
    part('img_icon').skin = icon;
    part('img_frame').skin = UISkin.COLOR_FRAME[quality] ?? '';
    part('img_circle').skin = UISkin.COLOR_CIRCLE[quality] ?? '';
    part('img_star').visible = true;
    getStarShow(part('img_star'), star);
    this.lab_name.text = name;
    this.lab_level.text = format(UIText.TEXT_SHENQI_INFO_2, strong);
    this.lab_score.text = format(UIText.TEXT_SHENQI_INFO_4, ShenqiMgr.getWeaponScore(entry));
  }
  private showStrengthened(cell: CellOf<ShenQiInfoLayer['list_attribute'], Strengthened>): void {
    const { img_icon, lab_value, lab_added, dataSource } = cell;
    getPropertyShow(img_icon, lab_value, dataSource.type);
    lab_value.text += `: ${dataSource.count}`;
    lab_added.text = format(UIText.TEXT_SHENQI_INFO_5, dataSource.added);
    lab_added.x = lab_value.x + lab_value.width + 6;
  }
  private showSkill({ cfg }: ShenqiEntry, skillId: number): void {
    const skill = CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', skillId);
    if (skill && skill.icon !== '-1') this.img_skill.skin = skill.icon;
    this.lab_skill.text = skill?.name ?? '';
    this.lab_info.text = getSkillInfo(skill, 1);
    this.lab_cost.text = `灵力 ${cfg.consume}`;
    this.lab_cd.text = format(UIText.TEXT_SHENQI_INFO_6, cfg.skillCd);
  }
}

declare module '../../../../../core/hub/views' {
  interface Views {
    ShenQiInfoLayer: typeof ShenQiInfoLayer;
  }
}
