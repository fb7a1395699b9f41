/*
 * Writes the talents of an artifact as lines of level and bonus. `showTalents` collects the rows
 * from level 1 up to the first that is missing, and the list draws each through a handler that
 * words the bonus and colours it by the level reached.
 */
import type { ArtifactTalentRow } from '../../../../../content/tables/artifact/artifactGrowth';
import type { AttributeValue } from '../../../../../content/tables/values';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { changeToCN } from '../../../../core/cfg/numberText';
import { getPropertyNumShow } from '../../../../core/general/widgets/attributes';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { List } from '../../../../engine/controls/list';
import { lab } from '../../../../engine/pages/elements';
import { cell } from '../../../../engine/pages/page';
import type { Label } from '../../../../engine/text/label';
import { Words } from '../../../../ui/parts/Words';
import { getWeaponTalentCfg, ladder, levelsOf, type ShenqiEntry } from './shenqiTables';

const REACHED = '#21a62a';
const UNREACHED = '#909090';
/** The kind of condition that names a camp. */
const OF_CAMP = 4;

/** One talent of an artifact, for parchment: `list('list_talent', { … }, talentLine())`. `showTalents` fills the list. */
export const talentLine = (width = 472, height = 32) =>
  cell(
    { width, height },
    lab('lab_level', { ...Words.body, fontSize: 20, centerY: 0 }),
    lab('lab_attribute', { ...Words.body, fontSize: 20, centerY: 0 }),
  );

/** "攻击+30  生命+120  " */
export const attributesText = (values: readonly Pick<AttributeValue, 'type' | 'count'>[]): string =>
  values
    .map(({ type, count }) => `${CfgTables.getTable(Res.CONFIG.ATTRIBUTE).getCfg(type)?.chineseName}+${count}  `)
    .join('');

/**
 * A talent without a skill lists its attributes. A skill is worded like a single attribute, unless
 * its condition names a camp; then the camp is put into the sentence with the amount.
 */
function talentText({ talentSkill, talentAttribute = [] }: ArtifactTalentRow): string {
  if (!talentSkill) return attributesText(talentAttribute);
  const condition = CfgTables.getTable(Res.CONFIG.ATTRIBUTE_CONDITION).getCfg(talentSkill.condition);
  if (condition?.conditionType !== OF_CAMP) return attributesText([talentSkill]);
  const amount = getPropertyNumShow(null, talentSkill.count, talentSkill.type);
  return format(UIText.TEXT_SHENQI_INFO_11, UIText.TEXT_CAMPS[condition.value], amount);
}

/** All talents of an artifact; those that it has reached are green. */
export function showTalents(list: List<{ lab_level: Label; lab_attribute: Label }>, entry: ShenqiEntry): void {
  // The handler is in place before `array` is assigned at the end. It keeps this `entry`, so
  // another artifact needs a new call.
  list.onRender(list, ({ lab_level, lab_attribute, dataSource }) => {
    const row = dataSource as ArtifactTalentRow;
    lab_level.text = `${format(UIText.TEXT_SHENQI_INFO_7, changeToCN(row.talentLv))}:`;
    // Has to follow the level text, because the width of the label depends on it.
    lab_attribute.x = lab_level.x + lab_level.width + 5;
    lab_attribute.text = talentText(row);
    // With talent level 2, the lines for 1 and 2 are green and the one for 3 is grey. An artifact
    // that is not owned counts as level 0.
    lab_attribute.color = levelsOf(entry).talent >= row.talentLv ? REACHED : UNREACHED;
  }).array = ladder((level) => getWeaponTalentCfg(entry.cfg.id, level));
}
