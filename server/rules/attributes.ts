import { equipment, equipmentSets } from '../../content/tables/equipment';
import { heroData } from '../../content/tables/heroData';
import { heroStages } from '../../content/tables/heroLevels';
import { heroStars } from '../../content/tables/heroStars';
import { parameters } from '../../content/tables/parameters';
import { soulAttributes } from '../../content/tables/souls';
import type { AttributeValue } from '../../content/tables/values';
import { AttrType } from '../../protocol/enums/hero';
import type { Hero } from '../game/state';

/** Sums by attribute. */
export type Attributes = ReadonlyMap<AttrType, number>;

/** What a level adds to life, attack and defence, as a part of their first values. */
const GROWTH = 0.04;
const GROWING: readonly AttrType[] = [AttrType.LIFE, AttrType.ATTACK, AttrType.DEFENCE];

/** Growth counts in hundredths of a percent and raises what the hero has without equipment. */
const WHOLE = 10_000;
const STAR_GROWTH: readonly [AttrType, AttrType][] = [
  [AttrType.LIFE, AttrType.LIFE_GROWTH],
  [AttrType.ATTACK, AttrType.ATTACK_GROWTH],
];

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

/** The bonuses of the equipment sets: the first with two pieces, the next with three, all with four. */
function setBonuses(equips: readonly number[]): AttributeValue[] {
  return equipmentSets.rows.flatMap((set) => {
    const worn = set.equipid.filter((id) => equips.includes(id)).length;
    return set.attributeValue.slice(0, Math.max(worn - 1, 0));
  });
}

export function attributesOf(hero: Hero): Attributes {
  const sums = new Map<AttrType, number>();
  const add = (values: readonly AttributeValue[] = [], factor = 1) => {
    for (const { type, count } of values) sums.set(type, (sums.get(type) ?? 0) + count * factor);
  };
  const first = heroData.find(hero.dataId)?.attributeValue ?? [];
  const growing = first.filter(({ type }) => GROWING.includes(type));
  const star = heroStars.find(starKey(hero));
  add(first);
  add(growing, (hero.level - 1) * GROWTH);
  add(star?.gradeAttributeValue);
  add(star?.attributeValue);
  add(heroStages.find(hero.stage)?.attributeValue);
  for (const [type, growth] of STAR_GROWTH)
    sums.set(type, (sums.get(type) ?? 0) * (1 + (sums.get(growth) ?? 0) / WHOLE));
  for (const id of hero.equips) add(equipment.find(id)?.attributeValue);
  add(setBonuses(hero.equips));
  for (const id of hero.souls.flatMap((soul) => soul?.property ?? [])) add(soulAttributes.find(id)?.attributeValue);
  return new Map([...sums].map(([type, count]) => [type, Math.round(count)]));
}

export function powerOf(attributes: Attributes): number {
  return Math.ceil(WEIGHTS.reduce((sum, [type, weight]) => sum + (attributes.get(type) ?? 0) * weight, 0));
}
