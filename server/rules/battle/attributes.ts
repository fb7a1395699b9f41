import type { Skill } from '../../../content/tables/battle/skillRow';
import { allSkills, openSkills } from '../../../content/tables/battle/skills';
import { equipment, equipmentSets } from '../../../content/tables/hero/equipment';
import { heroData } from '../../../content/tables/hero/heroData';
import { heroStages } from '../../../content/tables/hero/heroLevels';
import { heroStars } from '../../../content/tables/hero/heroStars';
import { REFINED_SOUL, soulAttributes } from '../../../content/tables/hero/souls';
import { strategies } from '../../../content/tables/hero/strategies';
import { parameters } from '../../../content/tables/parameters';
import { amountAt, WHOLE } from '../../../content/tables/recipes/recipe';
import { type AttributeValue, attribute } from '../../../content/tables/values';
import { AttrType } from '../../../protocol/enums/hero';
import type { Hero, Soul } from '../../game/state';
import { remembered } from '../remembered';

/** Sums by attribute. */
export type Attributes = ReadonlyMap<AttrType, number>;

/** What a level adds to life, attack and defence, as a part of their first values. */
const GROWTH = 0.04;
const GROWING: readonly AttrType[] = [AttrType.LIFE, AttrType.ATTACK, AttrType.DEFENCE];

/** A skill raises these by a part of their sum; the others count in percent themselves. */
const MAIN: readonly AttrType[] = [...GROWING, AttrType.SPEED];

/** Growth counts in hundredths of a percent and raises what the hero has without equipment. */
const STAR_GROWTH: readonly [AttrType, AttrType][] = [
  [AttrType.LIFE, AttrType.LIFE_GROWTH],
  [AttrType.ATTACK, AttrType.ATTACK_GROWTH],
  [AttrType.DEFENCE, AttrType.DEFENCE_GROWTH],
];

const isGrowth = ({ type }: AttributeValue) => STAR_GROWTH.some(([, growth]) => growth === type);

/** The row of the star table for a hero as it is. */
export const starKey = ({ dataId, star }: Pick<Hero, 'dataId' | 'star'>): number => dataId * 100 + star;

/** What one point of an attribute adds to the battle power. */
const WEIGHTS: readonly [AttrType, number][] = [
  [AttrType.LIFE, parameters.lifePowerValue],
  [AttrType.ATTACK, parameters.attackPowerValue],
  [AttrType.DEFENCE, parameters.defensePowerValue],
  [AttrType.SPEED, parameters.speedPowerValue],
  [AttrType.INIT_RAGE, parameters.initiaLangerPowerValue],
  [AttrType.MAX_RAGE, parameters.maxLangerPowerValue],
  [AttrType.CRIT, parameters.critPowerValue],
  [AttrType.CRIT_RESIST, parameters.resistCritPowerValue],
  [AttrType.HIT, parameters.fitPowerValue],
  [AttrType.DODGE, parameters.dodgePowerValue],
  [AttrType.CONTROL, parameters.controlPowerValue],
  [AttrType.CONTROL_RESIST, parameters.resistControlPowerValue],
  [AttrType.DAMAGE_BONUS, parameters.damageAddPowerValue],
  [AttrType.DAMAGE_REDUCE, parameters.damageReducePowerValue],
  [AttrType.PHYSICAL_BONUS, parameters.physicsDamageAddPowerValue],
  [AttrType.MAGIC_BONUS, parameters.magicDamageAddPowerValue],
  [AttrType.PHYSICAL_REDUCE, parameters.physicsDamageReducePowerValue],
  [AttrType.MAGIC_REDUCE, parameters.magicDamageReducePowerValue],
  [AttrType.HEAL, parameters.healPowerValue],
  [AttrType.HEALED, parameters.healedPowerValue],
  [AttrType.CRIT_DAMAGE_BONUS, parameters.critDamageAddPowerValue],
  [AttrType.CRIT_DAMAGE_REDUCE, parameters.critDamageReducePowerValue],
  [AttrType.DEBUFFED_BONUS, parameters.debuffDamageAddPowerValue],
  [AttrType.RAGE_BONUS, parameters.langerDamageAddPowerValue],
];

const setOf = new Map(equipmentSets.rows.flatMap((set) => set.equipid.map((id) => [id, set] as const)));

/** The bonuses of the equipment sets: the first with two pieces, the next with three, all with four. */
function setBonuses(equips: readonly number[]): AttributeValue[] {
  const sets = equips.map((id) => setOf.get(id));
  return [...new Set(sets)].flatMap(
    (set) => set?.attributeValue.slice(0, sets.filter((one) => one === set).length - 1) ?? [],
  );
}

function soulValues({ dataId, property }: Soul): AttributeValue[] {
  return property
    .flatMap((id) => soulAttributes.find(id)?.attributeValue ?? [])
    .map(({ type, count }) => attribute(type, dataId === REFINED_SOUL && MAIN.includes(type) ? 2 * count : count));
}

function add(sums: Map<AttrType, number>, values: readonly AttributeValue[] = [], factor = 1): void {
  for (const { type, count } of values) sums.set(type, (sums.get(type) ?? 0) + count * factor);
}

/** What a hero has by its form, star, level and stage alone, and by the growth that bonuses add. */
function grown(dataId: number, star: number, level: number, stage: number, growth?: readonly AttributeValue[]) {
  const sums = new Map<AttrType, number>();
  const first = heroData.find(dataId)?.attributeValue ?? [];
  const growing = first.filter(({ type }) => GROWING.includes(type));
  const starRow = heroStars.find(starKey({ dataId, star }));
  add(sums, first);
  add(sums, growing, (level - 1) * GROWTH);
  add(sums, starRow?.gradeAttributeValue);
  add(sums, starRow?.attributeValue);
  add(sums, heroStages.find(stage)?.attributeValue);
  add(sums, growth);
  for (const [type, by] of STAR_GROWTH) sums.set(type, (sums.get(type) ?? 0) * (1 + (sums.get(by) ?? 0) / WHOLE));
  return sums;
}

/** Skills come last, so that their percents count for everything else, and not for each other. */
function skilled(unskilled: Attributes, skills: readonly Skill[]): Attributes {
  const sums = new Map(unskilled);
  for (const { recipe, level } of skills) {
    if (!('raises' in recipe)) continue;
    const { raises, by } = recipe;
    const factor = MAIN.includes(raises) ? (unskilled.get(raises) ?? 0) / WHOLE : 1;
    add(sums, [attribute(raises, amountAt(by, level))], factor);
  }
  return new Map([...sums].map(([type, count]) => [type, Math.round(count)]));
}

/** Every list of heroes asks for hundreds of them, and nearly all are as they were. */
const known = remembered<Attributes>(10_000);
/** Of those only: other values may still be changed by whoever made them. */
const powers = new WeakMap<Attributes, number>();

/** For the hero of a player ask `armyOf(player).valuesOf`, which knows the bonuses. */
export function attributesOf(hero: Hero, bonuses: readonly AttributeValue[] = []): Attributes {
  const { dataId, star, level, stage, equips, souls, magics } = hero;
  // Jades are rolled, so hardly two are alike.
  if (souls[0] || souls[1]) return reckon(hero, bonuses);
  const numbers = [dataId, star, stage, level, equips.length, magics.length];
  for (let i = 0; i < equips.length; i++) numbers.push(equips[i]!);
  for (let i = 0; i < magics.length; i++) numbers.push(magics[i]!);
  for (const { type, count } of bonuses) numbers.push(type, count);
  return known(numbers, () => {
    const values = reckon(hero, bonuses);
    powers.set(values, powerOfValues(values));
    return values;
  });
}

function reckon(hero: Hero, bonuses: readonly AttributeValue[]): Attributes {
  const { dataId, star, level, stage, equips, souls, magics } = hero;
  const sums = grown(dataId, star, level, stage, bonuses.filter(isGrowth));
  for (const id of equips) add(sums, equipment.find(id)?.attributeValue);
  add(sums, setBonuses(equips));
  for (const soul of souls) if (soul) add(sums, soulValues(soul));
  add(
    sums,
    bonuses.filter((value) => !isGrowth(value)),
  );
  const books = magics.flatMap((id) => strategies.find(id)?.skillid ?? []);
  const learnt = [...books, ...souls.flatMap((soul) => soul?.skill ?? [])].flatMap((id) => allSkills.get(id) ?? []);
  return skilled(sums, [...openSkills(hero), ...learnt]);
}

export function powerOfValues(attributes: Attributes): number {
  return (
    powers.get(attributes) ??
    Math.ceil(WEIGHTS.reduce((sum, [type, weight]) => sum + (attributes.get(type) ?? 0) * weight, 0))
  );
}
