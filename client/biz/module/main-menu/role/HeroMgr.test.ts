/*
 * Checks the look-ups of HeroMgr against the real hero tables, without a server: the next star of
 * a form, star orders, lists of skills and the search among own heroes. The tables are opened anew
 * before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { heroCollection } from '../../../../../content/tables/hero/heroCollection';
import { heroForms, heroStars, starOrders } from '../../../../../content/tables/hero/heroStars';
import { openTables } from '../../../../core/cfg/testTables';
import { HeroMgr } from './HeroMgr';

const GUAN_YU = 2140105;
const EVOLVED = 2140110;

beforeEach(() => {
  const tables = [heroCollection, heroForms, heroStars, starOrders];
  openTables(Object.fromEntries(tables.map(({ file, content }) => [file, content])));
});

// In turn: a form not yet complete keeps its id; a complete one goes on as its evolution, still
// one star higher; beyond the last star there is no row; an id without a form ends the search
// early.
test.each([
  [GUAN_YU, 5, [GUAN_YU, 6]],
  [GUAN_YU, 9, [EVOLVED, 10]],
  [EVOLVED, 15, undefined],
  [1, 5, undefined],
])('the form %i with %i stars goes on as %j', (dataId, star, next) => {
  const row = HeroMgr.getNextAdvanceCfg({ dataId, star });
  expect(row && [row.heroid, row.starlv]).toEqual(next);
});

test('a star order is found by line, star and order', () => {
  // The key joins line, star and order without a separator, so it ends in 112 here.
  expect(HeroMgr.getStarOrderCfg(EVOLVED, 11, 2)).toMatchObject({ heroid: EVOLVED, starlv: 11, starorder: 2 });
});

test('skills are listed of a star, of the step to the next, and of the book of heroes', () => {
  const places = (...args: Parameters<typeof HeroMgr.getSkillUpStarList>) =>
    HeroMgr.getSkillUpStarList(...args).map(({ index }) => index);
  // Levels and passive1 are fixed here so that the expected places don't hang on the table's
  // values.
  const row = { ...HeroMgr.getAdvanceCfg(GUAN_YU, 5)!, passive1: 0, level: [1, 1, 1, 0, 1, 0] };
  expect(places(row)).toEqual([1, 2, 4]);
  expect(places(row, true)).toEqual([0, 1, 2, 4]);
  expect(places(row, false, true)).toEqual([1, 2, 3, 4]);
  // Against the next row the levels at 0, 3 and 4 rise, yet only place 4 is expected.
  expect(places(row, { ...row, level: [2, 1, 1, 1, 2, 0] })).toEqual([4]);
  const [rage, active] = HeroMgr.getSkillUpStarList(HeroMgr.getHeroCollectCfgByHeroId(EVOLVED));
  expect([rage, active?.type]).toEqual([{ index: 0, id: row.anger, lvl: -1, activation: 0, type: 'anger' }, undefined]);
});

test('an own hero is found by its code, or by its form and more', () => {
  // Both have the same form and the one with 6 stars comes first, so only a working `match` finds
  // the second.
  const heroes = [6, 5].map((star) => ({ code: `h${star}`, dataId: GUAN_YU, star }));
  expect(HeroMgr.getOwnHero('h5', heroes)).toBe(heroes[1]);
  expect(HeroMgr.getOwnHero(GUAN_YU, heroes, { star: 5 })).toBe(heroes[1]);
  expect(HeroMgr.getOwnHero('', heroes)).toBeUndefined();
});
