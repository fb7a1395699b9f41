/*
 * Follows one player's gift document through several turns, to see when a result kept by `lasting`
 * serves again and when it is reckoned anew.
 */
import { expect, it, vi } from 'vitest';
import { TestPlayer } from '../testPlayer';
import { testServer } from '../testServer';
import { lasting } from './lasting';
import type { Player } from './player';
import { refuse } from './refusal';
import { HOUR } from './time/periods';

const server = testServer({ now: () => Date.parse('2030-01-01T12:00+08:00') });

it('keeps a result until a document changes or a time comes, and none of a refused turn', async () => {
  const joined = await TestPlayer.join(server, 'new.lasting');
  const turn = <T>(act: (player: Player) => T) => server.game.turn((one) => act(one.player(joined.code)));
  const giftOf = (player: Player) => player.doc('test/gift', () => ({ count: 1, until: player.turn.now + HOUR }));
  const reckon = vi.fn((player: Player) => (player.turn.reached(giftOf(player).until) ? 0 : giftOf(player).count));
  const count = lasting(reckon);
  // Made in a turn of its own, so that both counts below find the document unchanged.
  turn(giftOf);
  expect([turn(count), turn(count)]).toEqual([1, 1]);
  expect(reckon).toHaveBeenCalledOnce();
  expect(turn((player) => [++giftOf(player).count, count(player), ++giftOf(player).count, count(player)])).toEqual([
    2, 2, 3, 3,
  ]);
  // The arguments are worked out before `refuse` throws, so 4 is reckoned within the turn and must
  // vanish with it: the next turn counts 3 again.
  expect(() => turn((player) => refuse(1, ++giftOf(player).count, count(player)))).toThrow('Refused');
  expect(turn(count)).toBe(3);
  server.pass(HOUR);
  expect(turn(count)).toBe(0);
  joined.leave();
});
