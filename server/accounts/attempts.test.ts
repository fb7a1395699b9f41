/*
 * Gives one address thirty failures within thirty ticks, enough to lock it, and checks that
 * another shares the lock only when both reduce to the same owner.
 */
import { expect, it } from 'vitest';
import { Attempts } from './attempts';

it.each([
  ['2001:db8::1', '2001:db8:0:0:ffff::2', true],
  ['2001:db8:1:2:3:4:5:6', '2001:db8:1:2::', true],
  ['2001:db8:1:2::1', '2001:db8:1:3::1', false],
  ['::1', '::2:0:0:0:1', false],
  ['::ffff:10.0.0.1', '::ffff:10.0.0.2', false],
])('what %s has tried counts for %s: %s', (tried, other, isSame) => {
  const attempts = new Attempts();
  for (let time = 0; time < 30; time++) attempts.fail(tried, time);
  expect([attempts.lockedUntil(tried, 30) > 0, attempts.lockedUntil(other, 30) > 0]).toEqual([true, isSame]);
});
