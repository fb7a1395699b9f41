/*
 * Builds the markup that lists the levels of a skill above its present one, with the effect of
 * each and the star that unlocks it. The star rows of the hero and its later forms are joined into
 * one list and walked once, so the text follows the order in which the tables give them.
 */
import type { HeroStarRow } from '../../../../content/tables/hero/heroStars';
import { CfgTables } from '../../../core/cfg/CfgTables';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { type HeroSkillSlot, SkillColumns } from '../../../core/general/heroes/skillSlots';
import { getSkillInfo } from '../../../core/general/heroes/skillTexts';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';

const NONE = -1;
const BREAK = '<br>';

/** The star rows of a hero and of all forms that it grows into. */
function rowsFrom(heroId: number): HeroStarRow[] {
  const rows: HeroStarRow[] = [];
  // A form without a row, or with an `evolutionid` of -1, gives -1 and so ends the walk.
  for (let form = heroId; form > 0; form = formAfter(form))
    rows.push(...CfgTables.getTable(Res.CONFIG.HERO_ADVANCED).getCfgs('heroid', form));
  return rows;
}
const formAfter = (heroId: number) =>
  CfgTables.getTable(Res.CONFIG.HERO_ADVANCED_DATA).getCfg(heroId)?.evolutionid ?? NONE;

/** What each further level of a skill does, and the star that brings it. */
export function describeLevels(heroId: number, { index, lvl }: HeroSkillSlot, isKnown: boolean): string {
  const rows = rowsFrom(heroId);
  // The first row steps in when none has the present level. With no rows at all this is undefined,
  // but then the loop below never reads it.
  let last = rows.find((row) => row.level[index] === lvl) ?? rows[0];
  let level = lvl;
  let text = '';
  for (const row of rows) {
    const next = row.level[index]!;
    // For a skill not yet known, the row to read the star from moves on with the rows of level 1.
    if (!isKnown && next === 1) last = row;
    // Levels 1, 1, 2, 2, 3 from level 1 give two entries, for 2 and 3.
    if (next <= level) continue;
    const skill = CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', row[SkillColumns[index]!]);
    // The star stands in the row before the step: a row of level 1 with an activation of 7 tells
    // when level 2 comes.
    const star = last!.activation[index]!;
    text += format(UIText.TEXT_SKILLINFO_INFO6, next, getSkillInfo(skill, next));
    if (star !== NONE) text += BREAK + format(UIText.TEXT_SKILLINFO_INFO4, star);
    text += BREAK;
    level = next;
    last = row;
  }
  return text;
}
