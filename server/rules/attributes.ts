import { equipment, equipmentSets } from '../../content/tables/equipment';
import { heroData } from '../../content/tables/heroData';
import { heroStages } from '../../content/tables/heroLevels';
import { heroStars } from '../../content/tables/heroStars';
import { parameters } from '../../content/tables/parameters';
import { soulAttributes } from '../../content/tables/souls';
import type { AttributeValue } from '../../content/tables/values';
import { AttrType } from '../../protocol/enums/hero';
import type { Hero } from '../game/state';
import { remembered } from './remembered';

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

function add(sums: Map<AttrType, number>, values: readonly AttributeValue[] = [], factor = 1): void {
  for (const { type, count } of values) sums.set(type, (sums.get(type) ?? 0) + count * factor);
}

/** What a hero has by its form, star, level and stage alone. */
function grown(dataId: number, star: number, level: number, stage: number): Attributes {
  const sums = new Map<AttrType, number>();
  const first = heroData.find(dataId)?.attributeValue ?? [];
  const growing = first.filter(({ type }) => GROWING.includes(type));
  const starRow = heroStars.find(starKey({ dataId, star }));
  add(sums, first);
  add(sums, growing, (level - 1) * GROWTH);
  add(sums, starRow?.gradeAttributeValue);
  add(sums, starRow?.attributeValue);
  add(sums, heroStages.find(stage)?.attributeValue);
  for (const [type, growth] of STAR_GROWTH)
    sums.set(type, (sums.get(type) ?? 0) * (1 + (sums.get(growth) ?? 0) / WHOLE));
  return new Map([...sums].map(([type, count]) => [type, Math.round(count)]));
}

/** Every list of heroes asks for hundreds of them. */
const grownOnce = remembered(grown, 20_000);

export function attributesOf({ dataId, star, level, stage, equips, souls }: Hero): Attributes {
  const own = grownOnce(dataId, star, level, stage);
  // Most heroes of a roster wear nothing.
  if (!equips.some(Boolean) && !souls.some(Boolean)) return own;
  const sums = new Map(own);
  for (const id of equips) add(sums, equipment.find(id)?.attributeValue);
  add(sums, setBonuses(equips));
  for (const id of souls.flatMap((soul) => soul?.property ?? [])) add(sums, soulAttributes.find(id)?.attributeValue);
  return sums;
}

export function powerOf(attributes: Attributes): number {
  return Math.ceil(WEIGHTS.reduce((sum, [type, weight]) => sum + (attributes.get(type) ?? 0) * weight, 0));
}
