/*
 * Checks how deeds are counted, heard and undone, and how days in the game are told from them. The
 * tests share one server whose time only moves forward, so each uses a player of its own. Most of
 * them act directly in turns, without a connection.
 */
import { expect, it, vi } from 'vitest';
import { createPlayer } from '../accounts/players';
import { testServer } from '../testServer';
import { Deed, daysPlayed, did, doneEver, doneSince, doneToday, onDeed } from './deeds';
import type { Player } from './player';
import { refuse } from './refusal';
import { DAY, daily, HOUR } from './time/periods';

const NOON = Date.parse('2030-01-01T12:00+08:00');
const server = testServer({ now: () => NOON });
/**
 * Makes the player on first use; later calls find the same one.
 */
const as = <T>(code: string, act: (player: Player) => T) =>
  server.game.turn((turn) => act(turn.player(code).exists ? turn.player(code) : createPlayer(turn, code, 1, '')));

it('counts for life, for today, and from any moment on', () => {
  const sweep = (count: number) => as('1', (player) => did(player, Deed.sweep, count));
  sweep(1);
  server.pass(HOUR);
  sweep(10);
  server.pass(daily);
  sweep(100);
  server.pass(DAY);
  sweep(1000);
  // Both fall on the same moment and share one entry, which adds up to 2000.
  sweep(1000);
  as('1', (player) => {
    expect([doneEver(player, Deed.sweep), doneToday(player, Deed.sweep)]).toEqual([2111, 2000]);
    const since = (after: number) => doneSince(player, Deed.sweep, NOON + after);
    // The sweeps lie at 0, 1, 12 and 36 hours after noon. A moment counts itself, so from HOUR on
    // the 10 is still in (2110), and one millisecond later it is not (2100).
    expect([-DAY, 0, 1, HOUR, HOUR + 1, 12 * HOUR, 12 * HOUR + 1, 2 * DAY].map(since)).toEqual([
      2111, 2111, 2110, 2110, 2100, 2100, 2000, 0,
    ]);
    expect(doneEver(player, Deed.summon)).toBe(0);
  });
});

it('is heard within its turn, and undone with it', () => {
  const heardBy = (player: Player) => player.find<number[][]>('test/heard');
  // The listener stays for the whole run, but writes only for a player who has the document.
  onDeed(Deed.sweep, (player, count, subject) => heardBy(player)?.push([count, subject, doneEver(player, Deed.sweep)]));
  as('2', (player) => {
    player.doc('test/heard', () => []);
    did(player, Deed.sweep, 2, 7);
  });
  const refused = (player: Player) => {
    did(player, Deed.sweep);
    refuse(1);
  };
  expect(() => as('2', refused)).toThrow('Refused');
  // The second sweep was counted and heard before the refusal, and both are gone again.
  expect(as('2', (player) => [heardBy(player), doneEver(player, Deed.sweep)])).toEqual([[[2, 7, 2]], 2]);
});

it('counts each day that a player spends in the game, also without coming or going', async () => {
  const me = await server.join('new.stays');
  for (let day = 0; day < 5; day++) server.pass(daily);
  expect(me.onServer(daysPlayed)).toBe(6);
  me.leave();
  // Until the server has noticed the parting, the days that pass would still count as stays.
  await vi.waitUntil(() => !server.game.turn((turn) => turn.online.includes(me.code)));
  server.pass(7 * DAY);
  // The six days before, and today; the days away add nothing.
  expect(me.onServer(daysPlayed)).toBe(7);
});
