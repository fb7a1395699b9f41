/*
 * Reads the skill tables and turns their raw codes into a description text, a play type and a
 * range type. The instance puts itself on `ServiceHub.skill` when the game API is set up, so that
 * has to happen before a skill step is built, as the step asks for its play type there. Table
 * lookups are static and give null for a missing row; the description then is empty, and a null
 * row has the play type None.
 */
import type { SkillRow } from '../../../../../content/tables/battle/skillRow';
import type { SkillShowRow } from '../../../../../content/tables/battle/skills';
import { SkillActionType, SkillClass, SkillShowType } from '../../../../../protocol/enums/skill';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { getSkillInfo as fillSkillText } from '../../../../core/general/heroes/skillTexts';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { BaseMgr } from '../../../../net/BaseMgr';
import { SkillPlayType, SkillRangeType, SkillReleasePosType } from './skillEnums';

type TableKey = 'SKILL_GROUP' | 'SKILL_SHOW';

const { None, ShowAtk_1, Attack, NormalSkill, SuperSkill } = SkillPlayType;
const PASSIVE: Readonly<Record<number, SkillPlayType>> = {
  [SkillActionType.无动作]: ShowAtk_1,
  [SkillActionType.普攻动作]: Attack,
  [SkillActionType.怒气动作]: SuperSkill,
};
/** A strategy without an action of its own goes by the marker in the place of its effect. */
const STRATEGY: Readonly<Record<string, SkillPlayType>> = { '0': ShowAtk_1, '-1': Attack };

/** What the tables tell of a skill: its text, and how it plays in a fight. */
export class SkillMgr extends BaseMgr {
  static readonly RANGE_ATK_TYPE: readonly number[] = [
    SkillShowType.TYPE_地图居中释放,
    SkillShowType.TYPE_己方居中释放,
    SkillShowType.TYPE_敌方居中释放,
  ];
  static readonly BULLET_ATK_TYPE: readonly number[] = [SkillShowType.TYPE_飞行道具, SkillShowType.TYPE_旋转飞行道具];

  protected override initGameAPI(): void {
    ServiceHub.skill = this;
    // Makes both enums global names, readable without an import.
    Object.assign(globalThis, { SkillRangeType, SkillReleasePosType });
  }

  static getTable<Key extends TableKey>(key: Key) {
    return CfgTables.getTable<(typeof Res.CONFIG)[Key]>(Res.CONFIG[key]);
  }
  static getCfg<Key extends TableKey>(id: number, key: Key, field?: string) {
    return SkillMgr.getTable(key).getCfg(id, field) ?? null;
  }

  getSkillDesc(skill: Pick<SkillRow, 'describe' | 'parametertype' | 'parameternum'> | number): string {
    const row = typeof skill === 'number' ? SkillMgr.getCfg(skill, 'SKILL_GROUP') : skill;
    if (!row) return '';
    const types = row.parametertype;
    // The first negative type ends the list: [1, 3, -1, 2] becomes [1, 0]. Without a negative one
    // `end` is -1, and the whole list is used.
    const end = types.findIndex((type) => type < 0);
    // Types 1 and 2 are percentages; any other is a plain number.
    const parametertype = types.slice(0, end < 0 ? undefined : end).map((type) => (type > 2 ? 0 : type));
    // The spread makes a new row, so the cut list never gets into the table's own entry.
    return fillSkillText({ ...row, parametertype }, 1);
  }

  getSkillShowType(
    row: Pick<SkillShowRow, 'skillclass' | 'actiontype' | 'skillEffUrl'> | null | undefined,
  ): SkillPlayType {
    // A missing row matches no case and ends in the default.
    switch (row?.skillclass) {
      case SkillClass.NORMAL_ATK:
        return Attack;
      case SkillClass.普通技能:
        return NormalSkill;
      case SkillClass.怒气技能:
      case SkillClass.神器技能:
        return SuperSkill;
      case SkillClass.被动技能:
        // An action type outside the map gives None, for which a hero plays no clip.
        return PASSIVE[row.actiontype] ?? None;
      case SkillClass.兵法技能:
        // Any effect text but the two markers counts as an effect of its own, and the strategy
        // plays as a normal skill.
        if (row.actiontype === SkillActionType.无动作) return STRATEGY[row.skillEffUrl] ?? NormalSkill;
        // A strategy with 普攻动作 gets None here, where a passive skill would get Attack.
        return row.actiontype === SkillActionType.怒气动作 ? SuperSkill : None;
      default:
        return None;
    }
  }

  getSkillInfo({ id, skillshowtype }: Pick<SkillShowRow, 'id' | 'skillshowtype'>) {
    // Stays for a show type that is in neither list.
    let rangeType: SkillRangeType = SkillRangeType.Single;
    if (SkillMgr.RANGE_ATK_TYPE.includes(skillshowtype)) rangeType = SkillRangeType.Range;
    else if (SkillMgr.BULLET_ATK_TYPE.includes(skillshowtype)) rangeType = SkillRangeType.Bullet;
    return { id, rangeType, releasePosType: SkillReleasePosType.Default };
  }
}
