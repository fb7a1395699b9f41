/*
 * Sends letters in turns of a test server that takes its time from `now`, then reads the mailbox
 * back.
 */
import { expect, it } from 'vitest';
import { gold } from '../../../content/tables/values';
import { DAY } from '../../game/time/periods';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';
import { mailboxOf, sendLetter } from './letters';

let now = Date.UTC(2030, 0, 1);
const server = testServer({ now: () => now });

const send = (to: string, title: string) =>
  server.game.turn((turn) => sendLetter(turn, to, { title, content: '', goods: [gold(7)] }));
const lettersOf = (code: string) => server.game.turn((turn) => mailboxOf(turn.player(code)).letters);

it('keeps a letter for an absent player for seven days, under a code that never comes again', async () => {
  const absent = await TestPlayer.join(server, 'new');
  absent.leave();
  send(absent.code, '一');
  const first = lettersOf(absent.code).at(-1)!;
  expect(first).toMatchObject({ goods: [gold(7)], sendtime: now, expirytime: now + 7 * DAY, rewarded: false });
  // One millisecond short of the expiry, the second delivery still keeps the first letter, since
  // its `expirytime` is above `now`.
  now += 7 * DAY - 1;
  send(absent.code, '二');
  expect(lettersOf(absent.code)).toContainEqual(first);
  // Now both are equal, and the third delivery drops it; reading alone would remove nothing.
  now += 1;
  send(absent.code, '三');
  const left = lettersOf(absent.code);
  expect(left.map(({ title }) => title)).toEqual(['二', '三']);
  // Codes come from a running count, not the list's length, so a dropped letter frees none.
  expect(new Set([first, ...left].map(({ code }) => code)).size).toBe(3);
});

it('keeps none for an invented player', () => {
  send('r1', '一');
  expect(lettersOf('r1')).toEqual([]);
});
