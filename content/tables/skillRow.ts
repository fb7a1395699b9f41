import type { Recipe } from './skillRecipes';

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

type Named = Pick<SkillRow, 'id' | 'name' | 'icon' | 'skillclass' | 'condition' | 'levelmax'>;

/** The row of a skill at a level: its description and its numbers come from the recipe. */
export function skillRow({ recipe, ...skill }: Named & { recipe: Recipe }, level: number): SkillRow {
  const values = recipe.numbers.map(({ first, perLevel }) => first + perLevel * (level - 1));
  return {
    id: skill.id,
    name: skill.name,
    icon: skill.icon,
    skillclass: skill.skillclass,
    condition: skill.condition,
    levelmax: skill.levelmax,
    skilldps: values[0]!,
    parametertype: filled(recipe.numbers.map(({ as }) => as)),
    parameternum: filled(values),
    describe: recipe.text,
    statename: '-1',
    state: '-1',
  };
}
