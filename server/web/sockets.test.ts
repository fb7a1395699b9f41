/*
 * Puts the game's socket under strain and checks that the server stays responsive: floods, players
 * that read nothing, broken frames, replaced sessions and foreign host names. Players act over
 * real sockets through TestPlayer, while `purses` and `isOnline` look straight into the running
 * game, so a result can be checked even when the player no longer reads replies. The tests share
 * one server, and each uses account names of its own.
 */
import { get } from 'node:http';
import { afterEach, expect, it, vi } from 'vitest';
import { WebSocket } from 'ws';
import { RewardType } from '../../protocol/enums/reward';
import {
  HeartbeatRequest,
  HerosRequest,
  ItemUseRequest,
  PackageItemNumberRequest,
  Parcal,
} from '../../protocol/messages';
import { TestPlayer } from '../testPlayer';
import { testServer } from '../testServer';

const server = testServer();
// Gives the console back even when the test that silenced it fails.
afterEach(() => void vi.restoreAllMocks());

const PURSE = { type: RewardType.TYPE_ITEM, dataId: 2004 };
const usePurse = (player: TestPlayer) => player.send(ItemUseRequest, { dataId: PURSE.dataId, num: 1 });
const purses = (code: string) => server.game.turn((turn) => turn.player(code).bag[PURSE.type]![PURSE.dataId]!);
const isOnline = ({ code }: TestPlayer) => server.game.turn(({ online }) => online.includes(code));

it('answers others in between when one socket floods it', async () => {
  const [flooder, other] = [await TestPlayer.join(server, 'all.flood'), await TestPlayer.join(server, 'new.waits')];
  const before = purses(flooder.code);
  flooder.stopReading();
  for (let sent = 0; sent < 2000; sent++) usePurse(flooder);
  // Two round trips must finish while the flood is still being worked through. Had the server gone
  // on with the flooder alone, far more than 50 purses could be gone by then.
  await other.ask(HeartbeatRequest);
  await other.ask(HeartbeatRequest);
  expect(before - purses(flooder.code)).toBeLessThan(50);
  flooder.leave();
  other.leave();
});

it('keeps no replies without end for a socket that reads nothing', { timeout: 60_000 }, async () => {
  const deaf = await TestPlayer.join(server, 'all.deaf');
  deaf.stopReading();
  for (let sent = 0; sent < 5000; sent++) deaf.send(HerosRequest, {});
  // The player never leaves by itself here, so going offline means that the server gave the
  // connection up.
  await expect.poll(() => isOnline(deaf), { timeout: 55_000 }).toBe(false);
  deaf.leave();
});

// The first is broken as a frame; the second is a proper Parcal around data that its request
// cannot be read from.
it.each([
  ['frames', new Uint8Array([0x2a])],
  ['requests', Parcal.encode({ proto: ItemUseRequest.proto, data: new Uint8Array([0x08]) })],
])('cuts a socket whose %s make no sense, and says so once', async (_name, garbage) => {
  const logged = [vi.spyOn(console, 'warn').mockReturnValue(), vi.spyOn(console, 'error').mockReturnValue()];
  const player = await TestPlayer.join(server, 'new.noise');
  // Listens before anything is sent, since a close that came earlier would never be heard.
  const gone = player.closed();
  for (let sent = 0; sent < 200; sent++) player.sendRaw(garbage);
  await gone;
  // Calls of both spies are put together: 200 bad frames may leave one line in all, made of two
  // strings.
  expect(logged.flatMap(({ mock }) => mock.calls)).toEqual([[expect.any(String), expect.any(String)]]);
});

it('takes nothing more from a session that was replaced', async () => {
  const first = await TestPlayer.join(server, 'rich.replaced');
  // So it never learns that it should go.
  first.stopReading();
  const second = await TestPlayer.join(server, 'rich.replaced');
  const before = purses(second.code);
  usePurse(first);
  // This round trip gives the server time to read the old session's request before the purses are
  // counted.
  await second.ask(HeartbeatRequest);
  expect((await second.ask(PackageItemNumberRequest, PURSE)).item!.number).toBe(before);
  first.leave();
  second.leave();
});

it.each([
  ['localhost', true],
  ['[::1]', true],
  ['elsewhere.example', false],
  ['127.0.0.1.elsewhere.example', false],
  ['notlocalhost', false],
])('on this machine, a page of %s is let in: %s', async (name, welcome) => {
  const host = `${name}:${new URL(server.url).port}`;
  // The connection still goes to the test server; only the headers name another host. Origin and
  // host agree, so isOwn has no objection and the name alone decides.
  const headers = { host, origin: `http://${host}` };
  const served = new Promise((done) =>
    get(`${server.url}config.json`, { headers }, (response) => done(response.resume().statusCode === 200)),
  );
  const socket = new WebSocket(`${server.url.replace('http', 'ws')}ws`, { headers });
  const opened = new Promise((done) => socket.on('open', () => done(true)).on('error', () => done(false)));
  expect([await served, await opened]).toEqual([welcome, welcome]);
  socket.terminate();
});
