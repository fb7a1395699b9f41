import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { Picture } from '../../../../engine/nodes/picture';
import { img, lab } from '../../../../engine/pages/elements';
import type { Label } from '../../../../engine/text/label';
import { Words } from '../../../../ui/parts/Words';
import type { ShenqiEntry } from './shenqiTables';

/** The head of a box with an artifact's skill: 96 high. `showSkill` and `showCasting` fill it. */
export const skillHead = () =>
  [
    img('img_skill', { x: 12, y: 10, width: 76, height: 76 }),
    lab('lab_skill', { ...Words.head, fontSize: 24, x: 100, y: 16 }),
    lab('lab_spirit', { ...Words.note, color: '#2f6fc0', x: 100, y: 52 }),
    lab('lab_cd', { ...Words.note, right: 20, y: 52 }),
  ] as const;

export const skillRow = (id: number) => CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', id);

/** Its picture and name. Gives its row. */
export function showSkill({ img_skill, lab_skill }: { img_skill: Picture; lab_skill: Label }, id: number) {
  const skill = skillRow(id);
  if (skill && skill.icon !== '-1') img_skill.skin = skill.icon;
  lab_skill.text = skill?.name ?? '';
  return skill;
}

/** What a cast costs, and the rest after it. */
export function showCasting({ lab_spirit, lab_cd }: { lab_spirit: Label; lab_cd: Label }, { cfg }: ShenqiEntry): void {
  lab_spirit.text = `灵力 ${cfg.consume}`;
  lab_cd.text = format(UIText.TEXT_SHENQI_INFO_6, cfg.skillCd);
}
