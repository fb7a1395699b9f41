import { afterEach, describe, expect, it } from 'vitest';
import { Res } from '../../client/core/res/Res';
import { stages } from '../tables/campaign';
import { currencies } from '../tables/currencies';
import { functions } from '../tables/functions';
import { heroForms } from '../tables/heroStars';
import { items, packages } from '../tables/items';
import { playerLevels } from '../tables/playerLevels';
import { skills } from '../tables/skills';
import { checkContent } from './checkContent';

describe('the proof of the content', () => {
  let repair = () => {};
  afterEach(() => repair());

  const damage = <Row extends object>(row: Row | undefined, field: keyof Row, value: unknown) => {
    const right = row![field];
    row![field] = value as Row[keyof Row];
    repair = () => (row![field] = right);
  };

  it.each<[string, () => void, RegExp]>([
    ['an id without a row', () => damage(items.find(2001), 'packageid', 7), /item-new.json 2001 packageid names 7/],
    [
      'a reward that does not exist',
      () => damage(packages.find(2), 'itemValue', [{ type: 5, id: 7, count: 1 }]),
      /packagedata.json 2 itemValue.0 names 7/,
    ],
    [
      'heroes that evolve into each other',
      () => damage(heroForms.find(2140110), 'evolutionid', 2140105),
      /heroadvanceddata-new.json 2140110 evolutionid leads round/,
    ],
    ['a quality beyond the last', () => damage(items.find(101), 'quality', 7), /item-new.json 101 quality is 7/],
    ['a number that is none', () => damage(stages.find(9), 'coin', Number.NaN), /map-new.json 9 coin is NaN/],
    ['a skipped level', () => damage(playerLevels.find(5), 'lv', 6), /playerlvcost.json 5 lv/],
    [
      'a description with a place too many',
      () => damage(skills.rows[0], 'describe', '造成%s%的伤害，持续%s回合。'),
      /skillgroup-new.json \d+ describe/,
    ],
    [
      'a view that nobody knows',
      () => damage(functions.find(10001), 'view', 'GoneLayer'),
      /10001 view opens GoneLayer/,
    ],
    [
      'a picture that nobody draws',
      () => damage(currencies.find(1), 'icon', 'tongyong/gone.png'),
      /currency-new.json 1 icon .* names the picture tongyong\/gone.png/,
    ],
    [
      'music that nobody wrote',
      () => damage(Res.Sound, 'sound_city', 'sound/gone'),
      /sound_city names sound\/gone, which nobody plays/,
    ],
  ])('finds %s', (_, break_, told) => {
    break_();
    expect(checkContent().filter((fault) => told.test(fault))).toHaveLength(1);
  });
});
