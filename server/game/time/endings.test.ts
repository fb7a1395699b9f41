/*
 * Plays a small contest on a real server to see that periods which end are settled once and in
 * order, also after a stop. The two endings are registered when the module loads and write what
 * they see into a diary document, which the tests then read. Each test gets its own state
 * directory, and `now` stands for the machine's time, so a restart on the same directory meets
 * saved state at a chosen moment.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createPlayer } from '../../accounts/players';
import { mailboxOf, sendLetter } from '../../rules/social/letters';
import { type GameServer, startServer } from '../../start';
import type { Turn } from '../turn';
import { atEnd } from './endings';
import { at, DAY, daily, HOUR, MINUTE, weekly } from './periods';

/** A contest with a prize each evening and a score for each week. Only a server that has its diary plays it. */
const diaryOf = (turn: Turn) => turn.find<{ lines: string[]; broken: boolean }>('test/diary');
const scoreOf = (turn: Turn) => turn.doc('test/score', () => ({ points: 0 }), weekly);
const PLAYER = '1';

atEnd('test.week', weekly, (turn) => {
  const diary = diaryOf(turn);
  if (!diary) return;
  diary.lines.push(`week ${scoreOf(turn).points}`);
  // Thrown after the line was written, so the diary also shows whether a failed settlement leaves
  // anything behind.
  if (diary.broken) throw new Error('broken');
  sendLetter(turn, PLAYER, { title: '周榜', content: '' });
});
// Notes the score before raising it: a week that starts at 0 writes evenings 0 to 6 and ends with
// 7.
atEnd('test.evening', at(daily, 21 * HOUR), (turn) => diaryOf(turn)?.lines.push(`evening ${scoreOf(turn).points++}`));

const FRIDAY_NOON = Date.parse('2030-01-04T12:00+08:00');
let now: number;
let state: string;
let server: GameServer;
/**
 * Without a zone the clock keeps the saved one, so restarts stay at the 8 hours of the first
 * start.
 */
const start = async (zone?: number) => (server = await startServer({ state, zone, now: () => now }));
const lines = () => server.game.turn((turn) => diaryOf(turn)!.lines);

beforeEach(async () => {
  now = FRIDAY_NOON;
  state = mkdtempSync(join(tmpdir(), 'endings-'));
  await start(8);
  server.game.turn((turn) => {
    createPlayer(turn, PLAYER, 1, '');
    turn.doc('test/diary', () => ({ lines: [], broken: false }));
    scoreOf(turn).points = 50;
  });
});
afterEach(async () => {
  await server.close();
  rmSync(state, { recursive: true });
});

it("works off a month's stop before the first request: in order, once, each period with its own documents", async () => {
  await server.close();
  now += 30 * DAY;
  await start();
  const evenings = (count: number, first = 0) => Array.from({ length: count }, (_, day) => `evening ${first + day}`);
  const week = [...evenings(7), 'week 7'];
  // Friday to Sunday raise 50 to 53, three whole weeks follow, and six evenings lead up to Sunday
  // noon: 30 evenings and four week ends.
  const month = [...evenings(3, 50), 'week 53', ...week, ...week, ...week, ...evenings(6)];
  expect(lines()).toEqual(month);
  const letters = server.game.turn((turn) => mailboxOf(turn.player(PLAYER)).letters);
  expect(letters.map(({ sendtime }) => sendtime)).toEqual([now, now, now, now]);

  await server.close();
  await start();
  expect(lines()).toEqual(month);
});

it('keeps the clock where it was moved, so that no day comes twice', async () => {
  server.pass(daily);
  await server.close();
  await start();
  // The machine's time has not moved; the 12 hours to midnight come from the clock's saved
  // setting.
  expect(server.game.now()).toBe(FRIDAY_NOON + 12 * HOUR);
  expect(lines()).toEqual(['evening 50']);
});

it('keeps owing what could not be settled, and goes on with the rest', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const setBroken = (broken: boolean) => server.game.turn((turn) => Object.assign(diaryOf(turn)!, { broken }));
  setBroken(true);
  server.pass(weekly);
  expect(lines()).toEqual(['evening 50', 'evening 51', 'evening 52']);
  expect(error).toHaveBeenCalledOnce();
  setBroken(false);
  server.pass(MINUTE);
  // The clock is in the new week by now, yet the settlement still reads the 53 points of the week
  // that ended.
  expect(lines().slice(3)).toEqual(['week 53']);
  error.mockRestore();
});
