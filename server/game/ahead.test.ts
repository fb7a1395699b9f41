/*
 * Checks when the registered reads are due, and that a ranking needs no loading after a restart.
 */
import { expect, it, vi } from 'vitest';
import { ArenaRankRequest } from '../../protocol/messages';
import { Store } from '../state/store';
import { TestPlayer } from '../testPlayer';
import { testServer } from '../testServer';
import { ahead } from './ahead';
import { daily } from './time/periods';

const server = testServer({ readsAhead: true });

it('reads ahead again when the day has turned, and not before', () => {
  const read = vi.fn();
  ahead(read);
  // The server has already read ahead for this day, so a read registered later waits for the next
  // one.
  server.game.tick();
  expect(read).not.toHaveBeenCalled();
  server.pass(daily);
  expect(read).toHaveBeenCalled();
});

it('has the players of a ranking at hand when the doors open', async () => {
  const listed = await TestPlayer.join(server, 'all');
  const asker = await TestPlayer.join(server, 'middle');
  await server.restart();
  await asker.enter(server);
  // Watched only from here on, so that loads during the restart and the asker's entry do not
  // count.
  const load = vi.spyOn(Store.prototype as unknown as { load(key: string): unknown }, 'load');
  const { rank } = await asker.ask(ArenaRankRequest);
  const loaded = load.mock.calls.filter(([key]) => key.startsWith(`player/${listed.code}/`));
  load.mockRestore();
  expect(rank.map(({ playerInfo }) => playerInfo?.playerCode)).toContain(listed.code);
  expect(loaded).toEqual([]);
});
