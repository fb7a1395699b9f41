/*
 * Checks the shared damage board and the blows of invented players. The board is filled in one
 * turn and read in another, so its sums must outlast the turn that made them.
 */
import { expect, it } from 'vitest';
import { DAY, HOUR } from '../../game/time/periods';
import { testServer } from '../../testServer';
import { damageBoard, newBlows } from './damage';

const server = testServer();

it('sums blows up to the life left, remembers the last one whole, and puts the earlier of equals first', () => {
  server.game.turn((turn) => {
    const board = damageBoard(turn, 'foe');
    expect([board.hit('a', 30), board.hit('b', 50), board.hit('c', 0), board.hit('a', 70, 20)]).toEqual([
      30, 50, 0, 20,
    ]);
  });
  server.game.turn((turn) => {
    const board = damageBoard(turn, 'foe');
    expect([board.total(), board.lastOf('a'), board.lastOf('d')]).toEqual([100, 70, 0]);
    // Both have 50, but the second blow of a moved it behind b, which had reached that sum
    // earlier.
    expect(board.seenBy('a', 1)).toEqual({
      top: [{ code: 'b', rank: 1, damage: 50 }],
      my: { code: 'a', rank: 2, damage: 50 },
    });
    expect(board.seenBy('c', 9).my.rank).toBe(0);
  });
});

it('tells each invented blow once, however the time is cut', () => {
  const players = ['r1', 'r500', 'real'].map((code) => ({ code, joined: 0 }));
  const habit = { name: 'striking', times: 3, chance: 1 };
  server.game.turn((turn) => {
    const blows = (name: string, length: number) =>
      newBlows(turn, name, players, habit, { from: turn.now, to: turn.now + length }).map(
        ({ code, time, damage }) => `${code} ${time} ${damage}`,
      );
    const whole = blows('whole', 2 * DAY);
    expect(whole.length).toBeGreaterThan(6);
    // Each stretch starts at the same moment, so only what lies past the furthest earlier end is
    // new: the second 5 hours give nothing, and the day gives its last 19 hours.
    expect([5 * HOUR, 5 * HOUR, DAY, 2 * DAY].flatMap((length) => blows('cut', length))).toEqual(whole);
  });
});
