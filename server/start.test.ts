/*
 * Starts real servers and talks to them over HTTP and WebSocket, to hold them to what they promise
 * at their doors: who may connect, what is refused, and what a restart keeps. Two servers are
 * shared, one that takes developers' orders and one that runs as for everybody. Tests that start
 * servers themselves do so on a temporary folder and remove it only after closing them, since a
 * running server holds a lock there.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { WebSocket } from 'ws';
import { LoginResultCode } from '../protocol/account';
import { ChatSendRequest, PlayerInfoRequest, StartGameRequest } from '../protocol/messages';
import { realPlayers } from './rules/player/playerIndex';
import { ranking } from './rules/social/ranking';
import { type GameServer, startServer } from './start';
import { post, TestPlayer } from './testPlayer';
import { testServer } from './testServer';

const server = testServer();
const published = testServer({ development: false });

it('is reached by this machine alone', async () => {
  // A server that listens to others too would answer here as well.
  await expect(fetch(server.url.replace('127.0.0.1', '127.0.0.2'))).rejects.toThrow('fetch failed');
});

it('says so when its port is taken', async () => {
  // A folder apart from the shared server's, since the lock is taken before the port: on a folder
  // in use the start would fail for that reason instead.
  const state = mkdtempSync(join(tmpdir(), 'server-'));
  const port = Number(new URL(server.url).port);
  await expect(startServer({ port, state })).rejects.toMatchObject({ code: 'EADDRINUSE' });
  rmSync(state, { recursive: true });
});

it('shares its folder with no other server while it runs', async () => {
  const state = mkdtempSync(join(tmpdir(), 'server-'));
  const first = await startServer({ state });
  // Both starts leave the port at 0, so only the folder can stand in the way. The third start
  // shows that closing gives the lock back.
  await expect(startServer({ state })).rejects.toThrow('Another server runs on the folder');
  await first.close();
  await (await startServer({ state })).close();
  rmSync(state, { recursive: true });
});

it('lets only its own pages into the game', async () => {
  const open = (origin: string) =>
    new Promise<string>((done) => {
      const socket = new WebSocket(`${server.url.replace('http', 'ws')}ws`, { origin });
      socket.on('open', () => done('open')).on('error', (error) => done(error.message));
      socket.on('open', () => socket.terminate());
    });
  // An origin has no slash at its end, but the server's address does.
  expect(await open(server.url.slice(0, -1))).toBe('open');
  expect(await open('http://elsewhere.example')).toMatch('401');
});

it('takes no frame beyond its measure, and goes on with the others', async () => {
  const [greedy, other] = [await TestPlayer.join(server, 'new.greedy'), await TestPlayer.join(server, 'new.other')];
  const gone = greedy.closed();
  greedy.send(ChatSendRequest, { channel: 2, text: 'x'.repeat(70_000) });
  await gone;
  expect((await other.ask(PlayerInfoRequest, { playerCode: other.code })).result.number).toBe(0);
  other.leave();
});

it('bears addresses that make no sense', async () => {
  // A lone percent sign passes as a URL, but `decodeURIComponent` throws on it; `pathOf` turns
  // that into undefined, which is answered with 400.
  expect((await fetch(`${server.url}%`)).status).toBe(400);
});

it('admits nothing that was prepared for developers when it runs for everybody', async () => {
  const state = mkdtempSync(join(tmpdir(), 'server-'));
  const trial = await startServer({ state, development: true });
  const [prepared, ordinary] = [await TestPlayer.join(trial, 'rich'), await TestPlayer.join(trial, 'ordinary')];
  const board = ranking({ name: 'trial' });
  const listed = ({ game }: GameServer) =>
    game.turn((turn) => [realPlayers(turn), board.places(turn)].map((all) => all.map(({ code }) => code).join()));
  trial.game.turn((turn) => {
    board.note(turn, prepared.code, 2);
    board.note(turn, ordinary.code, 1);
  });
  // The order of joining and the order by score, 2 before 1, are the same, so one string does for
  // both lists.
  const both = `${prepared.code},${ordinary.code}`;
  expect(listed(trial)).toEqual([both, both]);
  await trial.close();

  // Development is false unless given, so the players saved above now meet a server for everybody.
  const real = await startServer({ state });
  expect(listed(real)).toEqual([ordinary.code, ordinary.code]);
  const { accountId, token } = prepared;
  await expect(prepared.enter(real)).rejects.toThrow('refused');
  // The token comes from the development run, and must be refused here just as the name and
  // password are.
  expect(await post(real, 'game', { accountId, token, serverId: 5 })).toEqual({ result: LoginResultCode.Err_令牌失效 });
  expect(await post(real, 'login', { username: 'rich', password: 'rich' })).toEqual({
    result: LoginResultCode.Err_用户名错误,
  });
  await ordinary.enter(real);
  // Here the name is one like any other.
  const namesake = await TestPlayer.join(real, 'all');
  expect(await namesake.ask(StartGameRequest)).toMatchObject({ gm: false, playerinfo: { level: 1 } });
  await real.close();
  rmSync(state, { recursive: true });
});

it('takes orders from outside in development only', async () => {
  const player = await TestPlayer.join(server, 'new.ordered');
  const gone = player.closed();
  const order = { order: 'misbehave', fault: 'closeBeforeReply', times: 1 };
  expect(await post(server, 'operator', order)).toEqual({ result: 0 });
  player.send(PlayerInfoRequest, { playerCode: player.code });
  await gone;
  // Without development the table of services has no such path, so the answer is the 404 with its
  // empty object.
  expect(await post(published, 'operator', order)).toEqual({});
});
