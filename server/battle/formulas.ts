/** Every number of a fight that is not a skill's own. Chances and powers are parts of 1. */
import { Buff } from '../../content/tables/battle/buffs';
import { AttrType } from '../../protocol/enums/hero';
import { type Actor, Fighter } from './fighter';

const CRIT_CHANCE = 0.05;
const CRIT_DAMAGE = 1.5;
const DODGE_CHANCE = 0.03;
/** However high the values grow, nobody is out of reach. */
const MOST_DODGE = 0.6;
const LEAST_DAMAGE = 0.2;
const CURSED_HEALING = 0.5;

/** What one side has of an attribute over what the other has against it. */
const edge = (caster: Actor, type: AttrType, target: Fighter, against: AttrType) =>
  caster.rate(type) - target.rate(against);

export const dodgeChance = (caster: Actor, target: Fighter): number =>
  Math.min(DODGE_CHANCE - edge(caster, AttrType.HIT, target, AttrType.DODGE), MOST_DODGE);

export const critChance = (caster: Actor, target: Fighter): number =>
  CRIT_CHANCE + edge(caster, AttrType.CRIT, target, AttrType.CRIT_RESIST);

export const critFactor = (caster: Actor, target: Fighter): number =>
  Math.max(CRIT_DAMAGE + edge(caster, AttrType.CRIT_DAMAGE_BONUS, target, AttrType.CRIT_DAMAGE_REDUCE), 1);

export const controlChance = (caster: Actor, target: Fighter, chance: number): number =>
  chance * (1 + edge(caster, AttrType.CONTROL, target, AttrType.CONTROL_RESIST));

/** An artifact's blow is neither physical nor magic. */
function kindBonus(caster: Actor, target: Fighter): number {
  if (!(caster instanceof Fighter)) return 0;
  return caster.usesMagic
    ? edge(caster, AttrType.MAGIC_BONUS, target, AttrType.MAGIC_REDUCE)
    : edge(caster, AttrType.PHYSICAL_BONUS, target, AttrType.PHYSICAL_REDUCE);
}

/** Before a critical hit, and not rounded. Artifacts ignore defence. */
export function damage(caster: Actor, target: Fighter, power: number, inRage: boolean): number {
  const { attack } = caster;
  const defence = caster instanceof Fighter ? target.defence : 0;
  const bonus =
    edge(caster, AttrType.DAMAGE_BONUS, target, AttrType.DAMAGE_REDUCE) +
    kindBonus(caster, target) +
    (target.debuffed ? caster.rate(AttrType.DEBUFFED_BONUS) : 0) +
    (inRage ? caster.rate(AttrType.RAGE_BONUS) : 0);
  return ((attack * power * attack) / (attack + defence)) * Math.max(1 + bonus, LEAST_DAMAGE);
}

export const healingGiven = (caster: Actor, power: number): number =>
  caster.attack * power * (1 + caster.rate(AttrType.HEAL));

export const healingTaken = (target: Fighter, given: number): number =>
  Math.ceil(given * (1 + target.rate(AttrType.HEALED)) * (target.buffs.has(Buff.curse) ? CURSED_HEALING : 1));
