/*
 * Checks the hero tables against each other rather than any running game. The steps from one star
 * to the next are worked out once, and two of the tests walk them: one for whether the costs can
 * be met, one for whether the level cap holds.
 */
import { expect, it } from 'vitest';
import { heroData } from '../../../content/tables/hero/heroData';
import { reachableStage } from '../../../content/tables/hero/heroLevels';
import { heroLines } from '../../../content/tables/hero/heroLines';
import { heroForms, heroStars, type StarCost, starOrders } from '../../../content/tables/hero/heroStars';
import { StarCostType } from '../../../protocol/enums/hero';
import { levelCap } from './heroes';

/** Every hero at every star that has a next one, and what it becomes. */
const steps = heroStars.rows.flatMap((from) => {
  const { startop, evolutionid } = heroForms.find(from.heroid)!;
  // Rows are keyed by hero id times 100 plus star. With startop 5, hero 7 at star 4 leads to 705,
  // while at star 5 the evolved form takes over with star 6.
  const to = heroStars.find((from.starlv < startop ? from.heroid : evolutionid) * 100 + from.starlv + 1);
  return to ? [{ from, to }] : [];
});

it('heroes come with every star from one to five', () => {
  expect(new Set(heroLines.map(({ stars }) => stars[0]))).toEqual(new Set([1, 2, 3, 4, 5]));
});

it('every star can be reached with heroes that can be had before it', () => {
  // Starts with the rows that no step leads to, which must therefore be had in some other way.
  const had = new Set(heroStars.rows.filter((row) => !steps.some(({ to }) => to === row)));
  const payable = ({ conditionType, heroId, raceId, starLv }: StarCost) =>
    conditionType === StarCostType.ITEM ||
    [...had].some(({ heroid, starlv }) => {
      if (starlv !== starLv) return false;
      if (conditionType === StarCostType.APPOINT_HERO) return heroid === heroId;
      return conditionType === StarCostType.ANY_HERO || heroData.find(heroid)!.power === raceId;
    });
  // Lower stars go first, because had grows along the way and a cost may only name what is already
  // in it.
  for (const { from, to } of steps.toSorted((a, b) => a.from.starlv - b.from.starlv)) {
    const orders = starOrders.rows.filter(({ heroid, starlv }) => heroid === from.heroid && starlv === from.starlv);
    const cost = from.herostarorder ? orders.flatMap(({ starCost }) => starCost) : from.starCost;
    // An empty cost would slip through the next check, which looks only for entries that cannot be
    // paid.
    expect(cost, `${from.id} costs nothing`).not.toEqual([]);
    expect(
      cost.filter((entry) => !payable(entry)),
      String(from.id),
    ).toEqual([]);
    had.add(to);
  }
});

it('no star lowers the level cap, at whatever stage it is won', () => {
  // The added 1 counts stage 0: a reachable stage of 3 tests 0, 1, 2 and 3.
  const lowering = steps.filter(({ from, to }) =>
    Array.from({ length: reachableStage({ dataId: from.heroid, star: from.starlv }) + 1 }, (_, stage) => stage).some(
      (stage) =>
        levelCap({ dataId: to.heroid, star: to.starlv, stage }) <
        levelCap({ dataId: from.heroid, star: from.starlv, stage }),
    ),
  );
  expect(lowering.map(({ from }) => from.id)).toEqual([]);
});
