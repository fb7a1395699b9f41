/*
 * Runs the shared contest rules on one server whose clock the tests move themselves. What one test
 * leaves behind, the time included, is there for the next. The two that depend on the week
 * therefore first pass to a new one, where the calendar and the board start over.
 */
import { expect, it } from 'vitest';
import { RewardType } from '../../../protocol/enums/reward';
import { fightAtOnce } from '../../battle/road/fight';
import { findReport } from '../../battle/road/reports';
import { defendingTeam } from '../../battle/road/teams';
import { DAY, HOUR, weekly } from '../../game/time/periods';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';
import { tries } from '../battle/tries';
import { calendar } from './calendar';
import { placeBoard } from './places';
import { fightRecords } from './records';

/**
 * Both states come twice, with unequal lengths: shut for 8 hours, open for 16, shut for 48, open
 * for 96.
 */
const week = calendar(weekly, [
  ['shut', 0],
  ['open', 8 * HOUR],
  ['shut', DAY],
  ['open', 3 * DAY],
]);
const settled: string[] = [];
week.atEnd('testWeek', (_, { state, end, season }) => settled.push(`${state} ${(end - season.start) / HOUR}`));
const board = placeBoard({ name: 'test', cycle: weekly, size: 20, first: 100 });

const server = testServer();

it('tells the state and its next start by the clock, and settles each phase of a week that was slept through', () => {
  server.pass(weekly);
  server.pass(week.phases);
  server.game.turn((turn) => {
    const { state, season, end } = week.now(turn);
    expect([state, end, week.next(turn, 'open')]).toEqual(['open', season.start + DAY, season.start + 3 * DAY]);
  });
  // The passes above have already settled phases into this list.
  settled.length = 0;
  server.pass(7 * DAY);
  // The clock runs from hour 8 of one week to hour 8 of the next, so the last entry belongs to the
  // new week and counts from its start.
  expect(settled).toEqual(['open 24', 'shut 72', 'open 168', 'shut 8']);
});

it('gives each place to one holder through wins, nights and leaving, and begins anew with the week', async () => {
  server.pass(weekly);
  const [one, other] = [await TestPlayer.join(server), await TestPlayer.join(server, 'new.other')];
  const codes = () => server.game.turn((turn) => board.top(turn).map(({ code }) => code));
  const offered = (who: TestPlayer) => who.onServer((player) => board.offer(player, 3).map(({ rank }) => rank));
  const fresh = codes();
  // Without a place a player counts as rank 21 of 20, and half of that, rounded up, is 11.
  expect(Math.min(...offered(one))).toBeGreaterThan(10);
  // The order matters, since each win starts from the places that the earlier ones left. The third
  // changes nothing: rank 5 is below the 2 already held.
  const wins = [
    [one, 12, { winner: 12, loser: 0 }],
    [one, 2, { winner: 2, loser: 12 }],
    [one, 5, { winner: 2, loser: 5 }],
    [other, 9, { winner: 9, loser: 0 }],
    [other, 2, { winner: 2, loser: 9 }],
  ] as const;
  for (const [who, rank, after] of wins) expect(who.onServer((player) => board.win(player, rank))).toEqual(after);
  // Only rank 1 lies above rank 2, so the other two come from below.
  expect(offered(other)).toEqual([1, 3, 4]);
  const before = codes();
  // It began at rank 2 and got the winner's old place.
  expect(before[11]).toBe('r101');

  server.pass(2 * DAY);
  expect(codes()).not.toEqual(before);
  // The nights move only invented players, so these two keep ranks 2 and 9.
  expect([codes()[1], codes()[8]]).toEqual([other.code, one.code]);
  for (const who of [one, other]) who.onServer(board.leave);
  // Displaced invented players fill both places: the same twenty as at first, but in the order
  // that the nights have left.
  expect(codes().sort()).toEqual(fresh);
  server.pass(weekly);
  expect(codes()).toEqual(fresh);
});

it('sells tries along the price list, up to the limit', async () => {
  const who = await TestPlayer.join(server, 'rich');
  const some = tries({ name: 'test', free: 1, lack: 1, sale: { limit: 3, prices: [10, 30], soldOut: 2 } });
  const purse = () => who.onServer((player) => player.purse[RewardType.TYPE_DIAMOND]!);
  const before = purse();
  who.onServer(some.use);
  expect(() => who.onServer(some.use)).toThrow('with 1');
  who.onServer(some.useOrBuy);
  // One is bought already, and three more would exceed the limit of 3.
  expect(() => who.onServer((player) => some.buy(player, 3))).toThrow('with 2');
  who.onServer((player) => some.buy(player, 2));
  // 10 for the first try and 30 for each of the next two, as the last price repeats.
  expect([before - purse(), who.onServer(some.left)]).toMatchObject([70, { times: 2, buytimes: 0 }]);
});

it('keeps the last twenty records, each with its report', async () => {
  const who = await TestPlayer.join(server);
  const records = fightRecords<{ round: number }>('test');
  who.onServer((player) => {
    const { turn } = player;
    const team = defendingTeam(turn, 'r999');
    for (let round = 1; round <= 25; round++)
      records.add(turn, who.code, { round }, fightAtOnce(player, 7, { left: team, right: team }, () => []).playback);
    const kept = records.of(player);
    // Five of the 25 rounds have dropped out, and the latest comes first.
    expect([kept.length, kept[0]!.round]).toEqual([20, 25]);
    expect(kept.filter(({ reports }) => !findReport(turn, reports[0]!))).toEqual([]);
  });
});
