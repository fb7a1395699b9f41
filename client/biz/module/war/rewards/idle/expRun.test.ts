/*
 * Checks expRun against a made-up table of needs: where the run starts, that it ends exactly at
 * the given standing, and how many ticks it takes.
 */
import { expect, it } from 'vitest';
import { expRun } from './expRun';

/** Level 1 needs 100, level 2 needs 200; 9 is the top. */
const needAt = (level: number) => (level < 1 ? undefined : level < 9 ? level * 100 : 0);

// For the second case the gain of 50 takes 50 steps of 1: 30 from 370 to 400, 20 more in level 5,
// then the end itself.
it.each([
  ['within a level', { level: 5, exp: 300 }, 100, { level: 5, exp: 200 }, 51],
  ['over a level', { level: 5, exp: 20 }, 50, { level: 4, exp: 370 }, 51],
  ['over several levels, for twice as long', { level: 5, exp: 20 }, 800, { level: 2, exp: 120 }, 102],
  [
    'from the start of the level, when the gain is more than there ever was',
    { level: 2, exp: 50 },
    500,
    { level: 2, exp: 0 },
    11,
  ],
  ['not at all at the top level', { level: 9, exp: 4000 }, 500, { level: 9, exp: 4000 }, 1],
])('the bar runs %s', (_case, end, gain, start, ticks) => {
  const run = expRun(end, gain, needAt);
  expect([run[0], run.at(-1), run.length]).toEqual([start, end, ticks]);
  expect(run.slice(0, -1).filter(({ level, exp }) => exp >= needAt(level)!)).toEqual([]);
});
