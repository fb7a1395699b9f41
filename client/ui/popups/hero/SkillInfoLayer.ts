/*
 * Shows one skill from its table row. The constructor writes the texts first, adds the level when
 * both hero and star are given, and calls layOutSkill last, because the frame is as high as its
 * texts. An unknown skill closes the card before anything is filled.
 */
import type { SkillRow } from '../../../../content/tables/battle/skillRow';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { starRowOf } from '../../../core/general/heroes/heroes';
import { getSkillUpStarList } from '../../../core/general/heroes/skillSlots';
import { getSkillInfo } from '../../../core/general/heroes/skillTexts';
import { Res } from '../../../core/res/Res';
import { BR, span } from '../../../core/text/markup';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import { ZOrderLevel } from '../../tables/ZOrderLevel';
import { gameview } from '../../view/gameview';
import { closeAtOnce } from '../closeAtOnce';
import { layOutSkill } from './layOutSkill';
import { UI_jinengxiangqing } from './SkillInfoLayer.page';
import { describeLevels } from './skillLevels';

type SkillArgs = readonly [skillId: number, heroId?: number, star?: number, stage?: number, withLevels?: boolean];

const NONE = '-1';

/** A skill; with its hero also its level, and when asked, what the next ones bring. */
@gameview('SkillInfoLayer', { zorderLevel: ZOrderLevel.INFO })
export class SkillInfoLayer extends UI_jinengxiangqing {
  constructor([skillId, heroId, star, stage, withLevels = false]: SkillArgs) {
    super();
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', skillId);
    if (!row) {
      closeAtOnce(this);
      return;
    }
    this.showSkill(row, stage);
    if (heroId && star) this.showLevel(row, heroId, star, stage ?? 0, withLevels);
    layOutSkill(this);
  }

  private showSkill(row: SkillRow, stage?: number): void {
    if (row.icon !== NONE) this.img_icon.skin = row.icon;
    this.lab_name.text = row.name;
    this.lab_type.text = UIText.TEXT_SKILL_INFO1[row.skillclass] ?? '';
    // Callers without a hero give a stage below 0.
    const isLocked = row.condition > 0 && stage !== undefined && stage < row.condition;
    // At stage 2 a condition of 3 adds the lock text; an undefined stage adds none.
    const lock = isLocked ? format(UIText.TEXT_SKILLINFO_INFO5, row.condition) : '';
    this.html_content.innerHTML = format(UIText.TEXT_SKILLINFO_INFO8, getSkillInfo(row, 1)) + lock;
    this.html_notes.innerHTML = notesOf(row);
  }
  private showLevel(row: SkillRow, heroId: number, star: number, stage: number, withLevels: boolean): void {
    // The level is not passed in but found among the skills the hero has at this star. If the
    // skill is not there, the card stays open without a level.
    const slot = getSkillUpStarList(starRowOf(heroId, star)).find(({ id }) => id === row.id);
    if (!slot) {
      console.warn('[SkillInfoLayer]', '无此技能的升星信息 ', row.id);
      return;
    }
    const { lab_name, lab_lv } = this;
    lab_lv.text = `Lv.${slot.lvl}`;
    // Needs the name to be set already: a name 100 wide puts the level at 152 + 100 + 20 = 272.
    lab_lv.x = lab_name.x + lab_name.width + 20;
    const isKnown = stage >= row.condition;
    // A skill still locked by its stage never counts as complete, so its levels are described.
    const isAtTop = isKnown && (slot.lvl >= row.levelmax || slot.activation === -1);
    const levels = withLevels && !isAtTop ? describeLevels(heroId, slot, isKnown) : '';
    // The closing text stands in when there is nothing to describe, and appears at the top level
    // even if no levels were asked for.
    if (withLevels || isAtTop) this.html_levels.innerHTML = levels || UIText.TEXT_SKILLINFO_INFO3;
  }
}

/** The states that a skill causes, each with its name as a heading. */
function notesOf({ statename, state }: SkillRow): string {
  // Both fields may hold one value or a list; wrapping and flattening gives a list either way.
  const [names, texts] = [[statename].flat(), [state].flat()];
  // A missing entry, an empty one and -1 make no line, so lists of unequal length leave no gaps.
  // Names A and -1 with texts x and y give the three lines A, x, y.
  const line = (color: string, text = NONE) => (text === '' || `${text}` === NONE ? [] : [span(color, 20, text)]);
  const notes = Array.from({ length: Math.max(names.length, texts.length) }, (_, index) => [
    ...line('#be5e17', names[index]),
    ...line('#855332', texts[index]),
  ]);
  return notes.flat().join(BR);
}
