/*
 * Fills the comparison in the star tab from two neighbouring star rows. Caps and growth are simply
 * written out, while the levels of the skill slots decide which of three blocks shows: all skills
 * rising, one skill rising, or none.
 */
import type { HeroStarRow } from '../../../../../../../content/tables/hero/heroStars';
import { AttrType } from '../../../../../../../protocol/enums/hero';
import { CfgUtil } from '../../../../../../core/cfg/CfgUtil';
import { SkillColumns } from '../../../../../../core/general/heroes/skillSlots';
import { onTap } from '../../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../../core/res/Res';
import { UIText } from '../../../../../../core/text/UIText';
import { UIName } from '../../../../../../ui/tables/UIName';
import type { RoleLayer } from '../../hero/RoleLayer';

/** What lies between two stars: the level cap, the growth and the skills. */
export function showGains(view: RoleLayer, now: HeroStarRow, next: HeroStarRow, stage: number): void {
  // Counts are hundredths of a percent: 1250 gives 12.5%, and a missing growth 0%.
  const percent = (growth: AttrType) =>
    `${(next.attributeValue.find(({ type }) => type === growth)?.count ?? 0) / 100}%`;
  view.lab_capnow.text = `${now.herolvup}`;
  view.lab_capnext.text = `${next.herolvup}`;
  view.lab_growth.text = `${percent(AttrType.ATTACK_GROWTH)}/${percent(AttrType.LIFE_GROWTH)}`;

  // Only a step of exactly one level counts as a rise.
  const rises = (level: number, slot: number) => next.level[slot] === level + 1;
  const first = now.level.find((level) => level > 0) ?? 0;
  // Every slot must stand at the same level and rise: 2,2,2 to 3,3,3 qualifies, 2,2,1 to 3,3,2
  // does not.
  const allRise = now.level.every((level, slot) => level === first && rises(level, slot));
  view.box_allskills.visible = allRise;
  view.lab_allnow.text = `${first}${UIText.TEXT_ROLE_STARUP_INFO8}`;
  view.lab_allnext.text = `${first + 1}${UIText.TEXT_ROLE_STARUP_INFO8}`;

  // If several slots rise but not all alike, the first one stands for them. Without any, -1 finds
  // no column and lab_noskill shows.
  const slot = now.level.findIndex(rises);
  const column = SkillColumns[slot];
  const skill = column && CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', now[column]);
  view.box_skillup.visible = !allRise && Boolean(skill);
  view.lab_noskill.visible = !column;
  if (!column || !skill) return;
  const sides = [
    [view.img_skillnow, view.lab_skillnow, now],
    [view.img_skillnext, view.lab_skillnext, next],
  ] as const;
  for (const [icon, label, row] of sides) {
    icon.skin = skill.icon === '-1' ? '' : skill.icon;
    label.text = `${row.level[slot]}`;
    // Each icon keeps the skill and star of its own row, so a tap opens that side's version.
    const args = [row[column], row.heroid, row.starlv, stage, false] as const;
    onTap(icon, null, () => ServiceHub.ui.showView(UIName.UI_Name_SkillInfo, args), []);
  }
}
