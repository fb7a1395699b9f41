/*
 * Checks the cycles of `./periods` against a table of local times. Each case makes a cycle and
 * gives a moment with the start and end expected around it; the one test runs every case in three
 * zones, reading the same local strings with another offset each time.
 */
import { expect, it } from 'vitest';
import { at, type Cycle, DAY, daily, days, HOUR, monthly, weekly } from './periods';

/**
 * The suffix has `Date.parse` read a local string in that zone, and the number is the same offset
 * in hours for the turn, so the two must agree.
 */
const zones = { '+08:00': 8, '-03:30': -3.5, '+14:00': 14 };

// 1 January 2030 is a Tuesday.
const cases: [string, (time: (local: string) => number) => Cycle, string, string, string][] = [
  ['the last moment of a day', () => daily, '2030-01-01T23:59:59.999', '2030-01-01T00:00', '2030-01-02T00:00'],
  ['the first moment of a day', () => daily, '2030-01-02T00:00', '2030-01-02T00:00', '2030-01-03T00:00'],
  ['Sunday night', () => weekly, '2030-01-06T23:30', '2029-12-31T00:00', '2030-01-07T00:00'],
  ['a leap day', () => monthly, '2032-02-29T23:30', '2032-02-01T00:00', '2032-03-01T00:00'],
  ['early in December', () => monthly, '2030-12-01T00:30', '2030-12-01T00:00', '2031-01-01T00:00'],
  ["rounds from the server's opening", () => days(3), '2030-01-04T01:00', '2030-01-04T00:00', '2030-01-07T00:00'],
  [
    'rounds from a late evening',
    (time) => days(7, time('2030-03-05T23:00')),
    '2030-03-12T00:10',
    '2030-03-12T00:00',
    '2030-03-19T00:00',
  ],
  ['before the evening turn', () => at(daily, 21 * HOUR), '2030-01-02T20:00', '2030-01-01T21:00', '2030-01-02T21:00'],
  ['three a day', () => at(daily, 0, 9 * HOUR, 19 * HOUR), '2030-01-02T09:00', '2030-01-02T09:00', '2030-01-02T19:00'],
  [
    'Tuesdays and Thursdays, on Monday',
    () => at(weekly, DAY + 22 * HOUR, 3 * DAY + 22 * HOUR),
    '2030-01-07T12:00',
    '2030-01-03T22:00',
    '2030-01-08T22:00',
  ],
];

it.each(cases)('finds the period, wherever days turn: %s', (_name, make, now, start, end) => {
  for (const [suffix, zone] of Object.entries(zones)) {
    const time = (local: string) => Date.parse(local + suffix);
    const [cycle, turn] = [make(time), { zone, opened: time('2030-01-01T15:00') }];
    const period = cycle(time(now), turn);
    expect(period).toMatchObject({ start: time(start), end: time(end) });
    // A period's end already belongs to the next one: three a day, 19:00 ends number 3n + 1 and
    // begins 3n + 2.
    expect(cycle(period.end, turn)).toMatchObject({ number: period.number + 1, start: period.end });
  }
});
