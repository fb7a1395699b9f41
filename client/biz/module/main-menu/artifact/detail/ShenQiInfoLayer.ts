/*
 * Fills the details of one artifact from the entry it is opened with. initView reads the levels,
 * finds the culture row of the artifact at its star, and derives attributes, forging, talents and
 * skill from these. The lists are given plain arrays, and the renderers set in the constructor
 * turn each value into a row.
 */
import type { AttributeValue } from '../../../../../../content/tables/values';
import { getSkillInfo } from '../../../../../core/general/heroes/skillTexts';
import { getPropertyShow } from '../../../../../core/general/widgets/attributes';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { CellOf } from '../../../../../engine/controls/list';
import { showAttribute } from '../../../../../ui/popups/showAttribute';
import { gameview } from '../../../../../ui/view/gameview';
import { showCasting, showSkill } from '../artifactSkill';
import { ShenqiMgr } from '../ShenqiMgr';
import { levelsOf, type ShenqiEntry } from '../shenqiTables';
import { showArtifactCell } from '../showArtifactCell';
import { showTalents } from '../talentLine';
import { UI_shenqixiangqing } from './ShenQiInfoLayer.page';

/** With what strengthening has added. */
type Strengthened = AttributeValue & { added: number };

/** All that an artifact gives, as far as it is raised. */
@gameview('ShenQiInfoLayer', { keepAfterClose: true, rootThrough: true })
export class ShenQiInfoLayer extends UI_shenqixiangqing {
  /**
   * The renderers are set here and not in initView, as they do not depend on the entry.
   */
  constructor() {
    super();
    this.list_attribute.onRender(this, this.showStrengthened);
    this.list_forging.onRender(this, (cell) => showAttribute(cell, cell.dataSource));
  }

  initView([entry]: readonly [entry: ShenqiEntry]): void {
    const { star, strong, forging } = levelsOf(entry);
    // There may be no row for this star. The attributes are then empty, and the skill falls back
    // to the one in the artifact's config.
    const row = ShenqiMgr.getWeaponCultureCfg(entry.cfg.id, star);
    this.showHeader(entry);
    // Growth is paired with the basic attributes by index, so both lists of the row need the same
    // order. With a growth of 3 and strong at 10, added is 30; an attribute without growth gets 0.
    this.list_attribute.array =
      row?.basicAttributes.map(
        (value, index): Strengthened => ({ ...value, added: (row.upAttribute[index]?.count ?? 0) * strong }),
      ) ?? [];
    this.list_forging.array = ShenqiMgr.getWeaponForgingCfg(forging)?.forgingAttribute ?? [];
    showTalents(this.list_talent, entry);
    // showSkill draws the skill and also returns what getSkillInfo needs for the text.
    this.lab_info.text = getSkillInfo(showSkill(this, row?.skillId ?? entry.cfg.skillId), 1);
    showCasting(this, entry);
  }

  private showHeader(entry: ShenqiEntry): void {
    showArtifactCell(this.img_bg, entry);
    this.lab_name.text = entry.cfg.name;
    this.lab_level.text = format(UIText.TEXT_SHENQI_INFO_2, levelsOf(entry).strong);
    this.lab_score.text = format(UIText.TEXT_SHENQI_INFO_4, ShenqiMgr.getWeaponScore(entry));
  }
  private showStrengthened(cell: CellOf<ShenQiInfoLayer['list_attribute'], Strengthened>): void {
    const { img_icon, lab_value, lab_added, dataSource } = cell;
    getPropertyShow(img_icon, lab_value, dataSource.type);
    // Appended to the text that getPropertyShow has just set, so the order of the two lines
    // matters.
    lab_value.text += `: ${dataSource.count}`;
    lab_added.text = format(UIText.TEXT_SHENQI_INFO_5, dataSource.added);
    // The width is read after the text is complete; read earlier, it would place the added part by
    // the old text.
    lab_added.x = lab_value.x + lab_value.width + 6;
  }
}
