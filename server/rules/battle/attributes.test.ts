/*
 * Checks the order in which attributesOf applies stage, growth, flat bonuses and skills, by
 * comparing variants of one level 1 hero without equipment or souls.
 */
import { expect, test } from 'vitest';
import { heroStages } from '../../../content/tables/hero/heroLevels';
import { attribute } from '../../../content/tables/values';
import { AttrType } from '../../../protocol/enums/hero';
import type { Hero } from '../../game/state';
import { attributesOf } from './attributes';

/** 关羽, whose first passive gives 10 % life from the second stage. */
const hero = (more: Partial<Hero> = {}): Hero => ({
  code: '',
  dataId: 2140105,
  star: 5,
  level: 1,
  stage: 0,
  lock: false,
  equips: [0, 0, 0, 0],
  souls: [null, null],
  magics: [0, 0, 0],
  starStage: [],
  ...more,
});
const { LIFE, ATTACK, DAMAGE_REDUCE, ATTACK_GROWTH } = AttrType;

test('a passive counts from the stage that opens it', () => {
  const at = (stage: number) => attributesOf(hero({ stage }));
  const ofStage = (stage: number) => heroStages.find(stage)!.attributeValue.find(({ type }) => type === LIFE)!.count;
  const life = at(0).get(LIFE)!;
  expect(at(1).get(LIFE)).toBe(life + ofStage(1));
  // The stage's flat life joins before the passive, so the 10 % raises it too.
  expect(at(2).get(LIFE)).toBe(Math.round((life + ofStage(2)) * 1.1));
});

test('two books of percents add up', () => {
  // Damage reduction is no main attribute, so the books add plain points instead of scaling a sum.
  expect(attributesOf(hero({ magics: [601, 0, 602] })).get(DAMAGE_REDUCE)).toBe(500 + 800);
});

test("growth raises the hero's own attack, a book the bonuses too", () => {
  const own = attributesOf(hero()).get(ATTACK)!;
  // Growth of 10,000 is 100 % and doubles only the hero's own attack. From 200 that makes 400,
  // plus the flat 1,000 is 1,400, which the book raises to 1,568.
  const bonuses = [attribute(ATTACK, 1000), attribute(ATTACK_GROWTH, 10_000)];
  expect(attributesOf(hero(), bonuses).get(ATTACK)).toBe(own * 2 + 1000);
  // The second level of the book of attack gives 12 %.
  expect(attributesOf(hero({ magics: [0, 102, 0] }), bonuses).get(ATTACK)).toBe(Math.round((own * 2 + 1000) * 1.12));
});
