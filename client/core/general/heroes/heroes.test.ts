/*
 * Checks the sorting of heroes, equipment and activity rows, the choice of heroes for a star-up,
 * the question before famous ones are given away, and the hero preview. The tests open small
 * tables that hold just the rows a case needs, then call the functions directly; two also run over
 * the real content tables to show that the rules hold for those rows. The functions read global
 * state, so tables, `ServiceHub.player` and `lateFunctions` must be set before the call that uses
 * them.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { heroForms, heroStars, starOrders } from '../../../../content/tables/hero/heroStars';
import { StarCostType } from '../../../../protocol/enums/hero';
import { HeroRecord } from '../../../../protocol/messages';
import { openTables } from '../../cfg/testTables';
import { ServiceHub } from '../../hub/ServiceHub';
import { Res } from '../../res/Res';
import { PlayerProfile } from '../../state/PlayerProfile';
import { applyFunc } from '../../utils/func';
import { lateFunctions } from '../late';
import { getHeroBaseData } from './heroPreview';
import { CompareActShow, CompareActShowEx, CompareEquip, CompareHero, CompareKey, CompareKeyEx2 } from './ordering';
import { CheckFamous, CheckSelectNum, CheckStarUp } from './starUp';

const { HERO_DATA, HERO_ADVANCED, HERO_ADVANCED_DATA, HERO_STAR_ORDER, EQUIP, GLOBAL_PARAMETER } = Res.CONFIG;

beforeEach(() => {
  // Warnings are silenced for each test; the returned function runs as its clean-up and puts the
  // console back.
  vi.spyOn(console, 'warn').mockReturnValue();
  return () => vi.restoreAllMocks();
});

describe('heroes in order', () => {
  const hero = (code: string, dataId: number, star = 5, level = 1) => HeroRecord.of({ code, dataId, star, level });
  // Camps 1, 1, 2 and one that no table knows.
  const heroes = [hero('a', 2110101), hero('b', 2110201), hero('c', 2120101), hero('d', 99, 5, 2), hero('e', 1, 4, 9)];

  // In the first row d leads by level, c follows by its higher camp, a and b are parted by line,
  // and e comes last by star in spite of level 9. Ascending order turns star, level and camp
  // round, but not the line unless the formation goes first.
  test.each([
    [false, true, 'd c a b e'],
    [true, true, 'a d c b e'],
    [false, false, 'e a b c d'],
    [true, false, 'a e b c d'],
  ])('formation first %s, descending %s', (formationFirst, descending, order) => {
    openTables({ [HERO_DATA]: { 2110101: { power: 1 }, 2110201: { power: 1 }, 2120101: { power: 2 } } });
    const info = new PlayerProfile();
    // Only a stands in the formation, so it leads both orders that ask for the formation first,
    // whatever the direction.
    info.format = { FU: heroes[0]! };
    ServiceHub.player = { info };
    // The sort works in place and `heroes` serves every row of cases, so each sorts a copy.
    const list = [...heroes];
    CompareHero(list, formationFirst, descending);
    expect(list.map(({ code }) => code).join(' ')).toBe(order);
  });

  test('of one camp: the later line first only behind the formation', () => {
    openTables({ [HERO_DATA]: { 2110101: { power: 1 }, 2110201: { power: 1 } } });
    ServiceHub.player = { info: new PlayerProfile() };
    // Star, level and camp are equal and nobody is in the formation, which leaves the line, 21101
    // or 21102, to decide.
    const list = heroes.slice(0, 2);
    CompareHero(list, true);
    expect(list.map(({ code }) => code)).toEqual(['b', 'a']);
    // Starts from b, a, so the result comes from a real reordering and not from a stable sort that
    // left the list alone.
    CompareHero(list);
    expect(list.map(({ code }) => code)).toEqual(['a', 'b']);
  });
});

test('rows and goods in order', () => {
  openTables({
    [EQUIP]: {
      1: { quality: 2, star: 1, position: 1 },
      2: { quality: 3, star: 1, position: 2 },
      3: { quality: 3, star: 1, position: 1 },
    },
  });
  const sorted = <T extends { id: number }>(list: T[], sort: (list: T[]) => void) => {
    sort(list);
    return list.map(({ id }) => id);
  };
  const rows = (...states: [id: number, canget: number, paycanget: number][]) =>
    states.map(([id, canget, paycanget]) => ({ id, canget, paycanget }));
  // State 1 comes first, 2 last and anything else between; the id decides among equals, as for 0
  // and 1 here.
  expect(sorted(rows([3, 2, 0], [2, 0, 0], [1, 1, 0], [0, 1, 0]), CompareActShow)).toEqual([0, 1, 2, 3]);
  // One claimable half is enough to lead, as in row 3. Row 2 has only one half claimed and so
  // ranks with the untouched row 4, ahead of row 1, where both are.
  expect(sorted(rows([1, 2, 2], [2, 2, 0], [3, 2, 1], [4, 0, 0]), CompareActShowEx)).toEqual([3, 2, 4, 1]);
  const equipment = [1, 2, 3].map((id) => ({ id, dataId: id }));
  // Quality 3 beats 2, and between the two of quality 3 the lower position wins.
  expect(sorted(equipment, CompareEquip)).toEqual([3, 2, 1]);
  expect(sorted(equipment, (list) => CompareKey(list, 'id', false))).toEqual([1, 2, 3]);
  const worth = [
    { id: 1, price: 5 },
    { id: 2, price: 9 },
  ];
  // Element 3 has no row in `worth`, counts as 0 and so falls behind the prices 9 and 5.
  expect(sorted(equipment, (list) => CompareKeyEx2(list, 'dataId', worth, 'price'))).toEqual([2, 1, 3]);
});

describe('the heroes for a star-up', () => {
  // The id is built so that `lineOf` gives the line back: 21103 becomes 2110301.
  const material = (code: string, line: number, duty = false) => ({ code, dataId: line * 100 + 1, duty });
  const cost = (conditionType: number, count: number, more = {}) => ({ conditionType, count, starLv: 5, ...more });
  const choose = (starCost: object[], pool: Parameters<typeof CheckSelectNum>[0]) => {
    // The cost key is the hero id with the star padded to two digits. The camp of 2110201 is
    // needed because an appointed hero is looked for in its own camp.
    openTables({ [HERO_ADVANCED]: { 211010105: { starCost } }, [HERO_DATA]: { 2110201: { power: 1 } } });
    return CheckSelectNum(pool, 2110101, 5, 1);
  };

  test('come from the lowest camp where any will do', () => {
    const pool = { 5: { 2: [material('c', 22101)], 1: [material('a', 21103), material('b', 21104)] } };
    expect(choose([cost(StarCostType.ANY_HERO, 2)], pool)).toEqual({
      111: 3,
      0: [],
      1: ['a', 'b'],
      2: [],
      3: [],
      4: [],
    });
  });

  test('are taken once, by the choosiest entry first, and whoever is on duty counts as the hero itself', () => {
    const pool = {
      5: {
        1: [material('a', 21101), material('b', 21101, true), material('c', 21102), material('d', 21103)],
        2: [material('e', 22101)],
      },
    };
    const starCost = [
      cost(StarCostType.ANY_HERO, 2),
      cost(StarCostType.ITEM, 300),
      cost(StarCostType.CAMP_HERO, 1, { raceId: 1 }),
      cost(StarCostType.APPOINT_HERO, 2, { heroId: 2110201 }),
    ];
    // b goes to 0 for being on duty, though a comes first. The appointed entry then finds only c
    // for its two places, the camp entry takes a, and d and e are left for the entry that takes
    // anyone. The total counts what is needed, not what was found: 1 + 2 + 1 + 2, and one for the
    // item whatever its 300.
    expect(choose(starCost, pool)).toEqual({ 111: 7, 0: ['b'], 1: ['d', 'e'], 2: [], 3: ['a'], 4: ['c'] });
  });

  test('are none without a pool or a cost', () => {
    const nobody = { 111: 0, 0: [], 1: [], 2: [], 3: [], 4: [] };
    // The first call has no pool; the second has an empty one, but no cost row for hero 1.
    expect([choose([], null), CheckSelectNum({}, 1, 5, 1)]).toEqual([nobody, nobody]);
  });

  test('are asked for in every row of the tables', () => {
    openTables({ [HERO_ADVANCED]: heroStars.content, [HERO_STAR_ORDER]: starOrders.content });
    const needed = heroStars.rows
      .filter(({ starCost }) => starCost.length > 0)
      .map(({ heroid, starlv }) => CheckSelectNum({}, heroid, starlv, 1)[111]);
    const orders = starOrders.rows.map((row) => CheckSelectNum({}, row.heroid, row.starlv, 1, row.starorder)[111]);
    // A cost that is not found would give 0, and one whose entries add nothing would give 1, so
    // either fails here.
    expect(Math.min(...needed, ...orders)).toBeGreaterThan(1);
  });
});

describe('famous heroes', () => {
  const form = (name: string, startop: number, evolutionid = -1) => ({ name, startop, evolutionid });
  const heroes = [
    { code: 'a', dataId: 1 },
    { code: 'b', dataId: 1 },
    { code: 'c', dataId: 4 },
    { code: 'd', dataId: 5 },
  ];
  beforeEach(() => {
    openTables({
      [HERO_ADVANCED_DATA]: {
        1: form('青', 5, 2),
        2: form('青云', 10, 3),
        3: form('青天', 13),
        4: form('石', 6),
        5: form('剑', 11),
      },
    });
  });

  test('are known by a later form', () => {
    // 1 becomes famous through form 2, which starts at 10; 4 ends at 6 without a further form, and
    // 9 is in no table.
    expect([1, 2, 4, 5, 9].map(CheckFamous)).toEqual([true, true, false, true, false]);
    openTables({ [HERO_ADVANCED_DATA]: heroForms.content });
    expect(new Set(heroForms.rows.map(({ id }) => CheckFamous(id)))).toEqual(new Set([true, false]));
  });

  test('are given away only after a question that names each once', () => {
    const board = vi.fn();
    lateFunctions.showPromptBoard = board;
    const goOn = vi.fn();
    // c never becomes famous and the unknown code is dropped, so the star-up goes on at once
    // without a question.
    CheckStarUp('x', 1, ['c', 'gone'], heroes, goOn, goOn);
    expect([goOn.mock.calls, board.mock.calls.length]).toEqual([[['x', 1]], 0]);
    // a and b both lead to 青云, which is named once. The name is that of the famous form, not of
    // the present one, 青.
    CheckStarUp('x', 2, ['a', 'd', 'b'], heroes, goOn, goOn);
    expect(goOn).toHaveBeenCalledOnce();
    const [html, buttons, owner, callbacks] = board.mock.calls[0]!;
    expect([html, buttons, callbacks.length, callbacks[1]]).toEqual([
      expect.stringContaining('英雄（青云，剑），'),
      2,
      2,
      null,
    ]);
    // Only the first button's callback goes on with the star-up; until then `goOn` has just its
    // earlier call.
    applyFunc(callbacks[0], owner);
    expect(goOn).toHaveBeenLastCalledWith('x', 2);
  });
});

test('the preview of a hero sums up its tables and leaves them alone', () => {
  const attack = (count: number) => [{ type: 102, condition: 0, count }];
  openTables({
    [HERO_DATA]: { 2110101: { attributeValue: attack(31) } },
    [HERO_ADVANCED]: {
      211010105: { gradeAttributeValue: attack(0), attributeValue: [{ type: 151, condition: 0, count: 9 }] },
    },
    [Res.Json.JSON_HeroStageCost]: [
      { id: 0, attributeValue: attack(2) },
      { id: 1, attributeValue: attack(5) },
    ],
    [GLOBAL_PARAMETER]: { attackPowerValue: 1.5 },
  });
  const hero = { heroid: 2110101, lv: 1, advance: 1, starlv: 5 };
  // Attack is 31 + 2 + 0 = 33, since `advance` 1 takes stage 0 only; 33 × 1.5 = 49.5 rounds up to
  // 50, and type 151 adds no power.
  const expected = { property: [...attack(33), { type: 151, condition: 0, count: 9 }], battlepower: 50 };
  // Called twice because a sum written into the table's row would make the second attack 35.
  expect([getHeroBaseData(hero), getHeroBaseData(hero)]).toEqual([expected, expected]);
  expect(getHeroBaseData({ ...hero, advance: undefined })).toBeUndefined();
});
