/*
 * Checks that `pay` and `grant` both refuse malformed counts with `ParamError`, the work of their
 * shared `checkCounts`.
 */
import { expect, it } from 'vitest';
import { diamonds } from '../../../content/tables/values';
import { Result } from '../../../protocol/enums/result';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';
import { grant, pay } from './goods';

const server = testServer();

// One case for each way to fail: below zero, a fraction, not a number, and one past the largest
// safe integer, 2 ** 53 - 1.
it.each([-1, 0.5, Number.NaN, 2 ** 53])('nobody pays or gets a count of %d', async (count) => {
  const rich = await TestPlayer.join(server, 'rich');
  const goods = [diamonds(count)];
  const refusal = expect.objectContaining({ code: Result.ParamError });
  expect(() => server.game.turn((turn) => pay(turn.player(rich.code), goods))).toThrow(refusal);
  expect(() => server.game.turn((turn) => grant(turn.player(rich.code), goods))).toThrow(refusal);
  rich.leave();
});
