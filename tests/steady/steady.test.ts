import { beforeAll, expect, it } from 'vitest';
import { DEMANDS } from './demands';
import { type Played, playDays } from './playDays';

/** Each event of the calendar has come by once in this time. `npm run steady` plays all sixty days. */
const DAYS = 21;
let played: Played;

beforeAll(async () => {
  played = await playDays(DAYS, 1);
}, 900_000);

it.each(Object.entries(DEMANDS))('a steady player %s', (_, faultsOf) => {
  expect(faultsOf(played)).toEqual([]);
});
