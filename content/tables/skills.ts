import { RAGE_SKILLS } from '../names/rageSkills';
import { type Duty, type HeroLine, heroLines } from './heroLines';
import { ACTIVE, NORMAL_ATTACK, PASSIVES, RAGE, type Recipe } from './skillRecipes';
import { skillRow } from './skillRow';
import { strategySkills } from './strategies';
import { keyed } from './table';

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
export type SkillSlot = (typeof SkillSlot)[keyof typeof SkillSlot];

/** A skill's id is its hero's line, the slot and the level; without the level it names how the skill plays. */
const skillShowId = (line: number, slot: SkillSlot) => line * 10 + slot;
export const skillId = (line: number, slot: SkillSlot, level: number) => skillShowId(line, slot) * 10 + level;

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

const ELEMENTS = '烈焰 寒冰 惊雷 狂风 厚土 碧水 青木 金锋 星辉 幽冥'.split(' ');
const FORMS: Record<Duty, string> = { tank: '印', warrior: '斩', assassin: '刺', mage: '咒', healer: '诀' };
const VIRTUES = '勇武 坚韧 灵动 沉稳 狂怒 仁心 谋略 杀意 玄妙 不屈'.split(' ');

interface Skill {
  slot: SkillSlot;
  skillclass: number;
  name: string;
  icon: string;
  condition: number;
  recipe: Recipe;
}

function skillsOf(line: HeroLine, place: number): Skill[] {
  const effects = Object.keys(PASSIVES);
  const passive = (slot: SkillSlot, shift: number, condition: number): Skill => {
    const effect = effects[(place + shift) % effects.length]!;
    const name = `${VIRTUES[(place * 3 + shift) % VIRTUES.length]}·${effect}`;
    const icon = `skill/beidong_${(place + shift) % effects.length}.png`;
    return { slot, skillclass: 3, name, icon, condition, recipe: PASSIVES[effect]! };
  };
  const element = place % ELEMENTS.length;
  const variant = place % 2 ? 1 : 0;
  return [
    {
      slot: SkillSlot.attack,
      skillclass: 6,
      name: '普通攻击',
      icon: `skill/pugong_${line.duty}.png`,
      condition: 0,
      recipe: NORMAL_ATTACK[line.duty],
    },
    {
      slot: SkillSlot.rage,
      skillclass: 2,
      name: RAGE_SKILLS[line.name]!,
      icon: `skill/nuqi_${line.duty}_${variant}.png`,
      condition: 0,
      recipe: RAGE[line.duty][variant],
    },
    {
      slot: SkillSlot.active,
      skillclass: 1,
      name: ELEMENTS[element]! + FORMS[line.duty],
      icon: `skill/putong_${element}.png`,
      condition: 1,
      recipe: ACTIVE[line.duty],
    },
    passive(SkillSlot.passive1, 0, 2),
    passive(SkillSlot.passive2, 3, 3),
  ];
}

const heroSkillRow = (line: HeroLine, skill: Skill, level: number) =>
  skillRow({ ...skill, id: skillId(line.id, skill.slot, level), levelmax: skillLevel(skill.slot, line.top) }, level);

/** Most effects are pictures one after the other; those of bones name their file. */
const effect = (name: string) => (name ? `res/ani/effect/${name.endsWith('.json') ? name : `${name}.ani`}` : '-1');

function showRow(line: HeroLine, { slot, skillclass, name, recipe }: Skill): SkillShowRow {
  const heals = recipe.effect === 'zhiliao';
  return {
    id: skillShowId(line.id, slot),
    name,
    skillclass,
    actiontype: skillclass === 2 ? 2 : skillclass === 3 ? 0 : 1,
    skillshowtype: recipe.show,
    skillEffUrl: effect(recipe.effect),
    skillEffScale: 1,
    moveType: recipe.move,
    hitEffTop: effect(heals ? 'zhiliao' : skillclass === 2 ? 'shouji5' : 'shouji2'),
    hitEffBottom: '-1',
    hitEffScale: 1,
    hitEffPosition: 2,
  };
}

const heroSkills = heroLines.map((line, place) => ({ line, skills: skillsOf(line, place) }));

export const skills = keyed('skillgroup', 'id', [
  ...heroSkills.flatMap(({ line, skills: all }) =>
    all.flatMap((skill) =>
      Array.from({ length: skillLevel(skill.slot, line.top) }, (_, index) => heroSkillRow(line, skill, index + 1)),
    ),
  ),
  ...strategySkills,
]);

export const skillShows = keyed(
  'skillshow',
  'id',
  heroSkills.flatMap(({ line, skills: all }) => all.map((skill) => showRow(line, skill))),
);
