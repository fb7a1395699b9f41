/*
 * Plays one week on a test server and then checks the result from several sides. All the playing
 * happens once in beforeAll, which stores a standing for each evening, while the player's diary
 * keeps the events. The tests only read these two, so their order does not matter, but none of
 * them means anything without the played week.
 */
import { beforeAll, expect, it } from 'vitest';
import { LAST_STAGE } from '../../content/tables/campaign';
import { vipLevel } from '../../server/rules/levels';
import { testServer } from '../../server/testServer';
import { HABITS } from './habits';
import { SteadyPlayer } from './SteadyPlayer';
import { standingOf } from './standing';

// The clock moves only when the player passes time, so the same tables always give the same week.
const server = testServer({ now: () => Date.UTC(2026, 0, 4, 12) });
const me = new SteadyPlayer(server, HABITS);
const evenings: ReturnType<typeof standingOf>[] = [];

// The whole week runs inside this hook, hence its limit of five minutes. The entry at index 0 is
// the first evening, and the tests below count on seven of them.
beforeAll(async () => {
  while (me.day < 7) {
    await me.playDay();
    evenings.push(me.look(standingOf));
  }
  // For whoever tunes the tables: `npm test -- tests/steady --silent=false`.
  console.table(evenings);
  console.table(me.diary);
}, 300_000);

it('is played by an ordinary account that never pays', () => {
  expect(me.look((player) => ({ gm: player.profile.gm, vip: vipLevel(player.purse) }))).toEqual({ gm: false, vip: 0 });
});

it('reaches the trials in about half an hour', () => {
  expect(me.diary['trials open']?.minutes).toBeGreaterThan(15);
  expect(me.diary['trials open']?.minutes).toBeLessThan(40);
});

it.each([
  ['stage lost', 1],
  ['sweep', 1],
  ['dungeon 1', 1],
  ['tower', 1],
  ['arena', 1],
  ['gauntlet', 2],
  ['mission', 2],
  ['artifact chain', 3],
  ['artifact strengthened', 3],
  ['endless trial', 3],
  ['dungeon 5', 4],
  ['gauntlet 1 cleared', 5],
  ['solo ride', 7],
])('has come to "%s" by day %i', (event, day) => {
  // An event that never happened has no day, and undefined fails this comparison too.
  expect(me.diary[event]?.day).toBeLessThanOrEqual(day);
});

it('gains levels and power every day, and stages in the second half of the week too', () => {
  for (const [index, today] of evenings.entries()) {
    const day = `day ${index + 1}`;
    // The first evening has no predecessor and is measured against level 1 and power 0.
    expect(today.level, day).toBeGreaterThan(evenings[index - 1]?.level ?? 1);
    expect(today.power, day).toBeGreaterThan(evenings[index - 1]?.power ?? 0);
  }
  // With poor summons a chapter's last stage holds for some days.
  expect(evenings[6]!.stage).toBeGreaterThan(evenings[2]!.stage);
});

it('does not race: half the campaign is left, and the heroes can use all their experience', () => {
  const last = evenings.at(-1)!;
  expect(last.stage).toBeGreaterThan(LAST_STAGE / 4);
  expect(last.stage).toBeLessThanOrEqual(LAST_STAGE / 2);
  // Takes the highest evening of the week, so a hoard that was spent by the last day still fails.
  expect(Math.max(...evenings.map(({ heroExp }) => heroExp))).toBeLessThan(1_000_000);
});

it('stays near the curve', () => {
  // Comparing the filtered list with an empty one makes a failure print the evenings outside 0.7
  // to 1.3 times the curve.
  expect(evenings.filter(({ ofCurve }) => Math.abs(ofCurve - 1) > 0.3)).toEqual([]);
});
