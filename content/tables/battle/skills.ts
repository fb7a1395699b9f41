import { SkillActionType, SkillClass } from '../../../protocol/enums/skill';
import type { Values } from '../../../protocol/enums/values';
import { RAGE_SKILLS } from '../../names/rageSkills';
import { artifactSkills } from '../artifact/artifacts';
import { type Duty, type HeroLine, heroLines } from '../hero/heroLines';
import { strategySkills } from '../hero/strategies';
import { missileOf } from '../recipes/looks';
import { RAGE } from '../recipes/rageRecipes';
import type { CastRecipe, Recipe } from '../recipes/recipe';
import { activeSkill, GIFTS, normalAttack, PASSIVES } from '../recipes/skillRecipes';
import { keyed } from '../table';
import { fightsFromAfar, PLAIN_BLOWS, skillBlows } from './blows';
import { type MonsterLine, monsterLines } from './monsterLines';
import { type Skill, skillRow } from './skillRow';

/** How a skill plays in battle, for all its levels. */
export interface SkillShowRow {
  id: number;
  name: string;
  skillclass: number;
  actiontype: number;
  skillshowtype: number;
  skillEffUrl: string;
  skillEffScale: number;
  moveType: number;
  hitEffTop: string;
  hitEffBottom: string;
  hitEffScale: number;
  /** 1 feet, 2 body, 3 head. */
  hitEffPosition: number;
}

/** The skills of a hero in the order of its slots. */
export const SkillSlot = { attack: 0, rage: 1, active: 2, passive1: 3, passive2: 4 } as const;
export type SkillSlot = Values<typeof SkillSlot>;

/** A skill's id is its hero's line, the slot and the level; without the level it names how the skill plays. */
export const skillId = (line: number, slot: SkillSlot, level: number) => (line * 10 + slot) * 10 + level;
export const skillShowId = (skill: number) => Math.floor(skill / 10);

/** The star at which a slot reaches each level from the second on. Every star from the sixth brings one or all. */
const LEVEL_STARS: Record<SkillSlot, readonly number[]> = {
  [SkillSlot.attack]: [],
  [SkillSlot.rage]: [6, 10, 11],
  [SkillSlot.active]: [7, 10, 12],
  [SkillSlot.passive1]: [8, 10, 13],
  [SkillSlot.passive2]: [9, 10, 14],
};
export const skillLevel = (slot: SkillSlot, star: number) =>
  1 + LEVEL_STARS[slot].filter((from) => from <= star).length;
/** The star that brings the next level, -1 at the last. */
export const nextLevelStar = (slot: SkillSlot, star: number) => LEVEL_STARS[slot].find((from) => from > star) ?? -1;

/** The stage of the hero that opens a slot. */
const CONDITIONS: Record<SkillSlot, number> = {
  [SkillSlot.attack]: 0,
  [SkillSlot.rage]: 0,
  [SkillSlot.active]: 1,
  [SkillSlot.passive1]: 2,
  [SkillSlot.passive2]: 3,
};

/** The name of an element, and its effect. */
const ELEMENTS = Object.entries({
  烈焰: 'liehuo',
  寒冰: 'hanbing',
  惊雷: 'leiting',
  狂风: 'jianqi',
  厚土: 'luoshi',
  碧水: 'hanbing',
  青木: 'duwu',
  金锋: 'jianqi',
  星辉: 'leiting',
  幽冥: 'duwu',
});
const FORMS: Record<Duty, string> = { tank: '印', warrior: '斩', assassin: '刺', mage: '咒', healer: '诀' };
const VIRTUES = '勇武 坚韧 灵动 沉稳 狂怒 仁心 谋略 杀意 玄妙 不屈'.split(' ');

type Line = HeroLine | MonsterLine;
const lines: readonly Line[] = [...heroLines, ...monsterLines];

/** The second passive of top heroes and monsters is one that the battle sets off. */
const hasGift = (line: Line): boolean => !('rank' in line) || line.rank === 4;

/** What a line has in one slot. */
interface Slotted {
  slot: SkillSlot;
  skillclass: SkillClass;
  name: string;
  icon: string;
  recipe: Recipe;
}

function slotsOf(line: Line, place: number): Slotted[] {
  const { name, duty } = line;
  const passive = (slot: SkillSlot, shift: number): Slotted => {
    const all = Object.entries(PASSIVES);
    const index = (place + shift) % all.length;
    const [effect, recipe] = all[index]!;
    const name = `${VIRTUES[(place * 3 + shift) % VIRTUES.length]}·${effect}`;
    return { slot, skillclass: SkillClass.被动技能, name, icon: `beidong_${index}`, recipe };
  };
  const element = place % ELEMENTS.length;
  const [elementName, elementEffect] = ELEMENTS[element]!;
  const named = RAGE[duty].findIndex(({ of }) => of.split(' ').includes(name));
  const rage = named < 0 ? place % 2 : named;
  const turn = lines.filter((other) => other.duty === duty && hasGift(other)).indexOf(line);
  const gift = GIFTS[duty][turn % GIFTS[duty].length];
  return [
    {
      slot: SkillSlot.attack,
      skillclass: SkillClass.NORMAL_ATK,
      name: '普通攻击',
      icon: `pugong_${duty}`,
      recipe: normalAttack(duty, fightsFromAfar(name), missileOf(line)),
    },
    {
      slot: SkillSlot.rage,
      skillclass: SkillClass.怒气技能,
      name: RAGE_SKILLS[name]!,
      icon: `nuqi_${duty}_${rage}`,
      recipe: RAGE[duty][rage]!.recipe,
    },
    {
      slot: SkillSlot.active,
      skillclass: SkillClass.普通技能,
      name: elementName + FORMS[duty],
      icon: `putong_${element}`,
      recipe: activeSkill(duty, fightsFromAfar(name), elementEffect),
    },
    passive(SkillSlot.passive1, 0),
    { ...passive(SkillSlot.passive2, 3), ...(gift && { ...gift, icon: `tianfu_${gift.icon}` }) },
  ];
}

/** Every level of every skill of a line. Monsters grow with the curve, to the highest star there is. */
const skillsOfLine = (line: Line): Skill[] =>
  slotsOf(line, lines.indexOf(line)).flatMap(({ slot, icon, ...skill }) => {
    const levelmax = skillLevel(slot, 'top' in line ? line.top : Number.POSITIVE_INFINITY);
    const isSkillClip = slot === SkillSlot.rage || slot === SkillSlot.active;
    return Array.from({ length: levelmax }, (_, index) => ({
      ...skill,
      id: skillId(line.id, slot, index + 1),
      icon: `skill/${icon}.png`,
      condition: CONDITIONS[slot],
      level: index + 1,
      levelmax,
      blows: isSkillClip ? skillBlows(line.name) : PLAIN_BLOWS,
    }));
  });

/** Nobody reads the skills of monsters, so they stay out of the table that every start loads. */
const readable = [...heroLines.flatMap(skillsOfLine), ...strategySkills, ...artifactSkills];
export const allSkills: ReadonlyMap<number, Skill> = new Map(
  [...readable, ...monsterLines.flatMap(skillsOfLine)].map((skill) => [skill.id, skill]),
);

/** The skills that a hero or monster has open, at the levels of its star. */
export const openSkills = ({ dataId, star, stage }: { dataId: number; star: number; stage: number }): Skill[] =>
  Object.values(SkillSlot)
    .filter((slot) => CONDITIONS[slot] <= stage)
    .flatMap((slot) => allSkills.get(skillId(Math.floor(dataId / 100), slot, skillLevel(slot, star))) ?? []);

/** Most effects are pictures one after the other; those of bones name their file, and a missile its picture. */
function effectUrl(name?: string): string {
  if (!name) return '-1';
  if (name.endsWith('.png')) return name;
  return `res/ani/effect/${name.endsWith('.json') ? name : `${name}.ani`}`;
}

/** A passive plays no clip, unless it strikes. */
function actionOf(skillclass: SkillClass, { effects }: CastRecipe): SkillActionType {
  if (skillclass === SkillClass.怒气技能 || skillclass === SkillClass.神器技能) return SkillActionType.怒气动作;
  const isStill = skillclass === SkillClass.被动技能 && effects[0].kind !== 'strike';
  return isStill ? SkillActionType.无动作 : SkillActionType.普攻动作;
}

function showRow({ id, name, skillclass }: Skill, recipe: CastRecipe): SkillShowRow {
  const { show, move, effect, scale = 1, hit } = recipe.look;
  return {
    id: skillShowId(id),
    name,
    skillclass,
    actiontype: actionOf(skillclass, recipe),
    skillshowtype: show,
    skillEffUrl: effectUrl(effect),
    skillEffScale: scale,
    moveType: move,
    hitEffTop: effectUrl(hit),
    hitEffBottom: '-1',
    hitEffScale: 1,
    hitEffPosition: 2,
  };
}

export const skills = keyed('skillgroup', 'id', readable.map(skillRow));

export const skillShows = keyed(
  'skillshow',
  'id',
  [...allSkills.values()].flatMap((skill) =>
    skill.level === 1 && 'effects' in skill.recipe ? [showRow(skill, skill.recipe)] : [],
  ),
);
