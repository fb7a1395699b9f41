/*
 * Shows what an artifact's skill does at each star and marks how far the artifact has come.
 * Opening it works out the present star, fills the head from that star's row, and hands the rows
 * to the list. The list then calls back for each line, which compares its own star with the
 * present one.
 */
import type { ArtifactStarRow } from '../../../../../../../content/tables/artifact/artifactGrowth';
import { SkillClass } from '../../../../../../../protocol/enums/skill';
import { getSkillInfo } from '../../../../../../core/general/heroes/skillTexts';
import { getStarShow } from '../../../../../../core/general/widgets/heroLook';
import { UIText } from '../../../../../../core/text/UIText';
import type { CellOf } from '../../../../../../engine/controls/list';
import { gameview } from '../../../../../../ui/view/gameview';
import { showCasting, showSkill, skillRow } from '../../artifactSkill';
import { ShenqiMgr } from '../../ShenqiMgr';
import { ladder, levelsOf, type ShenqiEntry } from '../../shenqiTables';
import { UI_shenqijinengxiangqing } from './ShenQiSkillInfoLayer.page';

const REACHED = '#c08449';
const UNREACHED = '#a69889';

/** An artifact's skill at every star. */
@gameview('ShenQiSkillInfoLayer', { keepAfterClose: true, rootThrough: true })
export class ShenQiSkillInfoLayer extends UI_shenqijinengxiangqing {
  /**
   * Set by `initView` before the list gets its rows, because `showLine` reads it while rendering.
   */
  private star = 1;

  /**
   * The head and the list read their rows through the same `rowAt`. The row of the present star
   * must exist, as its skill is taken without a check; a skill class that is missing or 0 falls
   * back to the artifact class.
   */
  initView([entry]: readonly [entry: ShenqiEntry]): void {
    const rowAt = (star: number) => ShenqiMgr.getWeaponCultureCfg(entry.cfg.id, star);
    this.star = levelsOf(entry).star;
    const skill = showSkill(this, rowAt(this.star)!.skillId);
    this.lab_kind.text = UIText.TEXT_SKILL_INFO1[skill?.skillclass || SkillClass.神器技能] ?? '';
    showCasting(this, entry);
    this.list_star.onRender(this, this.showLine).array = ladder(rowAt);
  }

  /**
   * At star 3 the lines of orders 1 to 3 are coloured as reached, while order 4 gets the pale
   * colour and a grey star. The scroll area is refreshed after the text has changed and goes back
   * to the top, since a cell may have shown another line before.
   */
  private showLine(line: CellOf<ShenQiSkillInfoLayer['list_star'], ArtifactStarRow>): void {
    const { order, skillId } = line.dataSource;
    getStarShow(line.img_star, order);
    line.lab_info.text = getSkillInfo(skillRow(skillId), order);
    line.lab_info.color = this.star >= order ? REACHED : UNREACHED;
    line.img_star.gray = this.star < order;
    line.pal_info.refresh();
    line.pal_info.vScrollBar.value = 0;
  }
}
