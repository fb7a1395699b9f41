import { SkillClass } from '../../../protocol/enums/skill';
import { amountAt, type Recipe } from '../recipes/recipe';
import { wording } from '../recipes/wording';

/** A skill at one level, as the player reads it. */
export interface SkillRow {
  id: number;
  name: string;
  icon: string;
  /** 1 normal, 2 rage, 3 passive, 4 artifact, 5 strategy, 6 plain attack. */
  skillclass: number;
  /** The stage of the hero that opens it. */
  condition: number;
  levelmax: number;
  skilldps: number;
  /** Up to eight numbers for the description and how each is written; -1 ends the list. */
  parametertype: number[];
  parameternum: number[];
  describe: string;
  /** Notes on the states that it causes, "-1" for none. */
  statename: string;
  state: string;
}

const PARAMETERS = 8;
const filled = (numbers: number[]) => [...numbers, ...Array<number>(PARAMETERS - numbers.length).fill(-1)];

/** A skill at one level, as the server knows it. */
export interface Skill<R extends Recipe = Recipe>
  extends Pick<SkillRow, 'id' | 'name' | 'icon' | 'condition' | 'levelmax'> {
  skillclass: SkillClass;
  level: number;
  recipe: R;
  /** How many blows the clip deals that it is cast with. */
  blows: number;
}

const ARTIFACT_NOTE = '（神器的攻击力为全队平均值，伤害无视防御）';

/** The description and its numbers come from the recipe. */
export function skillRow(skill: Skill): SkillRow {
  const { text, numbers } = wording(skill.recipe);
  const values = numbers.map((amount) => amountAt(amount, skill.level));
  return {
    id: skill.id,
    name: skill.name,
    icon: skill.icon,
    skillclass: skill.skillclass,
    condition: skill.condition,
    levelmax: skill.levelmax,
    skilldps: values[0] ?? 0,
    parametertype: filled(numbers.map(({ as }) => as)),
    parameternum: filled(values),
    describe: skill.skillclass === SkillClass.神器技能 ? text + ARTIFACT_NOTE : text,
    statename: '-1',
    state: '-1',
  };
}
