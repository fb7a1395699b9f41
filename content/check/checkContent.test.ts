/*
 * Spoils one value of the real tables, or of `Res.Sound`, in each case and expects `checkContent`
 * to tell of it in exactly one matching line. The tables are shared by all cases of the run, so
 * whatever `damage` changes must be put back before the next case, which `repair` does after each.
 * A new case therefore needs a row that exists, a single change and a pattern narrow enough for
 * one line.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { Res } from '../../client/core/res/Res';
import { skills } from '../tables/battle/skills';
import { stages } from '../tables/campaign/campaign';
import { currencies } from '../tables/goods/currencies';
import { Item } from '../tables/goods/itemIds';
import { items, packages } from '../tables/goods/items';
import { heroStages } from '../tables/hero/heroLevels';
import { heroForms } from '../tables/hero/heroStars';
import { strategies } from '../tables/hero/strategies';
import { functions } from '../tables/player/functions';
import { playerLevels } from '../tables/player/playerLevels';
import { SOLO_RIDE } from '../tables/trial/seriesTrials';
import { floors } from '../tables/trial/tower';
import { item } from '../tables/values';
import { checkContent } from './checkContent';

describe('the proof of the content', () => {
  // Does nothing until the first damage, so that `afterEach` has something to call in any case.
  let repair = () => {};
  // Runs after a failed expectation too; otherwise one failure would spoil the cases behind it.
  afterEach(() => repair());

  // Only the latest change is remembered: a second call within one case would leave the first one
  // in the tables. A row that is not found makes the case fail with an error here.
  const damage = <Row extends object>(row: Row | undefined, field: keyof Row, value: unknown) => {
    const right = row![field];
    row![field] = value as Row[keyof Row];
    // The old value is kept by reference, which suffices because the field is replaced and its
    // content is not altered.
    repair = () => (row![field] = right);
  };

  // The damage is wrapped in a function because this list is evaluated while the tests are
  // collected; done directly, all the damage would be there at once.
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
      'a cost that nothing gives',
      () => damage(strategies.find(101), 'costValue', [item(2301, 1)]),
      /magicdata-new.json 101 costValue.0 costs 天机秘卷, which nothing gives/,
    ],
    [
      'a way to a source that no longer pays',
      () => damage(SOLO_RIDE, 'stridePay', []),
      /getjump.json 1030 leads to DungeonLayer, which gives no 悬赏令牌/,
    ],
    [
      'a declared cost that nothing gives',
      () => damage(heroStages.find(0), 'itemValue', [item(2301, 1)]),
      /stage of a hero costs 天机秘卷/,
    ],
    [
      'a source that the player is not told of',
      () => damage(floors.find(1), 'rewardValue', [item(Item.dew, 1)]),
      /getjump.json 1010 does not lead to XiuLianTaLayer/,
    ],
    [
      'music that nobody wrote',
      () => damage(Res.Sound, 'sound_city', 'sound/gone'),
      /sound_city names sound\/gone, which nobody plays/,
    ],
  ])('finds %s', (_, break_, told) => {
    break_();
    // One change may cause several faults, so only matching lines are counted. In a circle of
    // heroes, for instance, every row of it gets its own line, and the pattern picks the one of
    // 2140110.
    expect(checkContent().filter((fault) => told.test(fault))).toHaveLength(1);
  });
});
