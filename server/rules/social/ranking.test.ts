/*
 * Checks the order of noted and invented scores on a board, and that a board with a cycle empties
 * when its period ends.
 */
import { expect, it } from 'vitest';
import { daily } from '../../game/time/periods';
import { testServer } from '../../testServer';
import { ranking } from './ranking';

const server = testServer();

it('places the higher score first, and of equals who had it first', () => {
  const invented: Record<string, number> = { r0: 9, r1: 5, r2: 4 };
  const board = ranking({ name: 'ties', places: 5, invented: ({ code }) => invented[code] ?? 0 });
  server.game.turn((turn) => {
    const notes = [
      ['a', 3],
      ['b', 5],
      ['a', 5],
      ['b', 5],
      ['r2', 7],
      ['c', 2],
    ] as const;
    // b has 5 with order 2, a only with order 3; b's repeated 5 changes nothing.
    for (const [code, score] of notes) board.note(turn, code, score);
    // The noted 7 replaces r2's invented 4, and r1 without an order precedes b.
    expect(board.places(turn).map(({ code, rank }) => `${rank}${code}`)).toEqual(['1r0', '2r2', '3r1', '4b', '5a']);
    const seen = ['a', 'c', 'd'].map((code) => board.seenBy(turn.player(code), 2));
    expect(seen[0]!.top).toHaveLength(2);
    // c has a score but comes sixth of five places, so its rank is 0.
    expect(seen.map(({ my }) => [my.rank, my.score])).toEqual([
      [5, 5],
      [0, 2],
      [0, 0],
    ]);
  });
});

it('begins anew with its cycle', () => {
  const board = ranking({ name: 'today', cycle: daily });
  server.game.turn((turn) => board.note(turn, 'a', 1));
  expect(server.game.turn(board.places)).toHaveLength(1);
  server.pass(daily);
  expect(server.game.turn(board.places)).toEqual([]);
});
