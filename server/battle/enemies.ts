/** Opponents that nobody plays. Their strength comes from the curve, and the same order always gives the same ones. */
import { type CurvePoint, curveAt } from '../../content/tables/battle/curve';
import { dutyOf, dutyShare, heroData, monsterIds } from '../../content/tables/hero/heroData';
import { type Duty, formId, heroLines, lineIdOf } from '../../content/tables/hero/heroLines';
import { heroForms } from '../../content/tables/hero/heroStars';
import { AttrType } from '../../protocol/enums/hero';
import { FormatType } from '../../protocol/kinds';
import { Random } from '../game/random';
import type { Hero } from '../game/state';
import type { Army } from '../rules/battle/army';
import { type Attributes, attributesOf, powerOfValues } from '../rules/battle/attributes';
import { emptyFormat, HERO_SLOTS } from '../rules/hero/heroes';
import { fielded, type Team } from './team';

export interface ArmyOrder {
  seed: number | string;
  /** The level of the steady player whom it matches. */
  level: number;
  /** Scales life, attack and defence. A steady player nearly always beats 0.8, and hardly ever 1.25. */
  factor?: number;
  /** In place of a factor: the very power that it has. */
  power?: number;
  /** How many fight: six, or a boss alone. */
  size?: number;
  /** The rows of the hero table to choose from; all monsters without one. */
  pool?: readonly number[];
  /** The row of the hero table that stands in the middle of the front row. */
  leader?: number;
  equips?: Hero['equips'];
  /** Stands in the middle of the front row, with a huge life unless one is given; `left` is what remains of it. */
  boss?: { dataId?: number; life?: number; left?: number };
}

/** More than any team takes in one battle. */
const HUGE_LIFE = 1e12;
const BOSS_SLOT = 1;

/** The slots in the order they are filled, each with the duties that suit it. */
const PLACES: readonly (readonly [slot: number, duties: readonly Duty[]])[] = [
  [BOSS_SLOT, ['tank']],
  [4, ['mage']],
  [0, ['warrior']],
  [3, ['assassin']],
  [2, ['warrior', 'tank']],
  [5, ['healer', 'mage']],
];

/** The heroes that a steady player of a level fields, each in the form of its star. */
export function heroPool(level: number): number[] {
  const { star } = curveAt(level);
  return heroLines
    .filter((line) => line.rank >= 3 && line.stars[0]! <= star && star <= line.top)
    .map((line) => formId(line, line.stars.findLast((first) => first <= star)!));
}

function steadyHero(code: string, dataId: number, { star, heroLevel, stage }: CurvePoint): Hero {
  const top = heroForms.find(dataId)?.startop ?? star;
  return {
    code,
    dataId,
    star: Math.max(heroData.find(dataId)!.startcs, Math.min(star, top)),
    level: heroLevel,
    stage,
    lock: false,
    equips: [0, 0, 0, 0],
    souls: [null, null],
    magics: [0, 0, 0],
    starStage: [],
  };
}

/** The curve gives the four main values, shared out as the duty has them; passives add the others. */
function valuesOnCurve(hero: Hero, point: CurvePoint, factor: number): Attributes {
  const duty = dutyOf(hero.dataId);
  const of = (value: 'life' | 'attack' | 'defence' | 'speed', scale: number) =>
    Math.max(1, Math.round(point[value] * dutyShare(duty, value) * scale));
  return new Map([
    ...attributesOf(hero),
    [AttrType.LIFE, of('life', factor)],
    [AttrType.ATTACK, of('attack', factor)],
    [AttrType.DEFENCE, of('defence', factor)],
    [AttrType.SPEED, of('speed', 1)],
  ]);
}

function valuesAtPower(heroes: readonly Hero[], point: CurvePoint, power: number): Army['valuesOf'] {
  const powerAt = (factor: number) =>
    heroes.reduce((sum, hero) => sum + powerOfValues(valuesOnCurve(hero, point, factor)), 0);
  const usual = powerAt(1);
  const factor = 1 + (power - usual) / (powerAt(2) - usual);
  // The leader's life makes up for the rounding.
  const leader = new Map(valuesOnCurve(heroes[0]!, point, factor));
  const wanted = powerOfValues(leader) + power - powerAt(factor);
  const step = Math.sign(wanted - powerOfValues(leader));
  while (step * (wanted - powerOfValues(leader)) > 0) leader.set(AttrType.LIFE, leader.get(AttrType.LIFE)! + step);
  return (hero) => (hero === heroes[0] ? leader : valuesOnCurve(hero, point, factor));
}

/** An army on the curve, standing in its general formation. The codes of its heroes are the seed and their slot. */
export function steadyArmy(order: ArmyOrder): Army {
  const { seed, level, factor = 1, power, leader, equips, boss, size = boss ? 1 : 6, pool = monsterIds } = order;
  const random = new Random('army', seed);
  const point = curveAt(level);
  const format = emptyFormat();
  let free = random.shuffled(pool);
  const heroes = PLACES.slice(0, size).map(([slot, duties]) => {
    const given = slot === BOSS_SLOT ? (boss?.dataId ?? leader) : undefined;
    // Only a pool that is used up gives a line twice.
    const dataId = given ?? free.find((id) => duties.includes(dutyOf(id))) ?? free[0] ?? random.pick(pool);
    free = free.filter((id) => lineIdOf(id) !== lineIdOf(dataId));
    const hero = steadyHero(`${seed}-${slot}`, dataId, point);
    if (equips) hero.equips = equips;
    format[HERO_SLOTS[slot]!] = hero.code;
    return hero;
  });
  return {
    heroes,
    artifacts: [],
    formats: { [FormatType.NORMAL]: format },
    valuesOf: power ? valuesAtPower(heroes, point, power) : (hero) => valuesOnCurve(hero, point, factor),
  };
}

/** It bears the name and head of its leader, unless it is given a name. */
export function enemyTeam(order: ArmyOrder & { name?: string }): Team {
  const army = steadyArmy(order);
  const leader = heroData.find(army.heroes[0]!.dataId)!;
  const who = { name: order.name ?? leader.name, head: lineIdOf(leader.id) };
  const team = fielded(army, army.formats[FormatType.NORMAL]!, who);
  if (!order.boss) return team;
  const { life: bossLife = HUGE_LIFE, left = bossLife } = order.boss;
  const heroes = team.heroes.map((hero) =>
    hero.slot === BOSS_SLOT ? { ...hero, bossLife, life: left / bossLife } : hero,
  );
  return { ...team, heroes };
}
