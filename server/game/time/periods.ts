import type { Turn } from '../turn';

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** A day, a week, a round: from `start` up to, but without, `end`. The next one has the next number. */
export interface Period {
  number: number;
  start: number;
  end: number;
}

/** Cuts time into periods, and tells the one in which a time lies. `turn.period(weekly)` is the present one. */
export type Cycle = (time: number, turn: Pick<Turn, 'zone' | 'opened'>) => Period;

/** Rounds of some days each. Round 0 begins at the midnight before `since`, else before the server's opening. */
export const days =
  (count: number, since?: number): Cycle =>
  (time, turn) =>
    roundAt(time, count, since ?? turn.opened, turn.zone);

function roundAt(time: number, count: number, since: number, zone: number): Period {
  const shift = zone * HOUR;
  const first = Math.floor((since + shift) / DAY) * DAY - shift;
  const number = Math.floor((time - first) / (count * DAY));
  const start = first + number * count * DAY;
  return { number, start, end: start + count * DAY };
}

/** Noon of a Monday, so that it is the same day of the week wherever days turn. */
const monday = (zone: number) => 4 * DAY + 12 * HOUR - zone * HOUR;

export const daily: Cycle = (time, { zone }) => roundAt(time, 1, monday(zone), zone);

/** From Monday to Sunday. */
export const weekly: Cycle = (time, { zone }) => roundAt(time, 7, monday(zone), zone);

export const monthly: Cycle = (time, { zone }) => {
  const local = new Date(time + zone * HOUR);
  const [year, month] = [local.getUTCFullYear(), local.getUTCMonth()];
  const first = (of: number) => Date.UTC(year, of) - zone * HOUR;
  return { number: year * 12 + month, start: first(month), end: first(month + 1) };
};

/**
 * Turns at these times after the start of each period, given in rising order: `at(daily, 21 * HOUR)` every evening,
 * `at(weekly, DAY + 22 * HOUR, 3 * DAY + 22 * HOUR)` late on Tuesdays and Thursdays. The number, divided by the count of
 * times, leaves the index of the one at which the period began.
 */
export const at =
  (cycle: Cycle, ...times: readonly [number, ...number[]]): Cycle =>
  (time, turn) => {
    const whole = cycle(time - times[0], turn);
    const turns = [...times.map((after) => whole.start + after), whole.end + times[0]];
    const index = turns.findLastIndex((start) => start <= time);
    return { number: whole.number * times.length + index, start: turns[index]!, end: turns[index + 1]! };
  };
