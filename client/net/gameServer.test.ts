/*
 * Plays one player's session between the client's network layer and a real server with a temporary
 * state folder. Login and entry go over HTTP, and what they bring is stored in
 * `GameData.gameData`, where the socket connection finds its addresses and credentials. From then
 * on requests are queued with `SendMessage`, an interval sends them in place of the frame loop,
 * and `next` waits for the replies.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import type { GameReply, LoginReply } from '../../protocol/account';
import type { CommandMessage, MessageClass } from '../../protocol/codec';
import {
  AuthenticationResponse,
  HeartbeatResponse,
  PlayerRandomNameRequest,
  PlayerRandomNameResponse,
  RestartGameResponse,
  StartGameRequest,
  StartGameResponse,
  SystemCmd,
} from '../../protocol/messages';
import { type GameServer, startServer } from '../../server/start';
import { ServiceHub } from '../core/hub/ServiceHub';
import { GameData } from '../core/state/GameData';
import type { UIMgr } from '../ui/facade/UIMgr';
import { commandParse } from './commandParse';
import { SendMessage } from './SendMessage';
import { authentication, connectToGameServer, STATE_NONE } from './WebManager';

let server: GameServer;
let folder: string;
let pump: ReturnType<typeof setInterval>;

beforeEach(async () => {
  for (const level of ['log', 'trace', 'info'] as const) vi.spyOn(console, level).mockReturnValue();
  vi.stubGlobal('WebSocket', WebSocket);
  folder = mkdtempSync(join(tmpdir(), 'net-'));
  server = await startServer({ state: folder });
  ServiceHub.ui = { showWaitLayer() {}, closeWaitLayer() {} } as unknown as UIMgr;
  // Queued messages leave with `sendRun`, so without this nothing would reach the server; while a
  // connection is being replaced the ticks pass idly.
  pump = setInterval(() => {
    if (GameData.webManager?.getState() === WebSocket.OPEN) GameData.webManager.sendRun();
  });
});
afterEach(async () => {
  clearInterval(pump);
  const manager = GameData.webManager;
  manager?.closeConnect();
  // Closing takes a while: the server and its folder must stay until the manager has no connection
  // left.
  await vi.waitFor(() => expect(manager?.getState()).toBe(STATE_NONE));
  await server.close();
  rmSync(folder, { recursive: true });
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

async function post<Reply>(path: string, body: object): Promise<Reply> {
  const reply = await fetch(new URL(path, server.url), { method: 'POST', body: JSON.stringify(body) });
  return (await reply.json()) as Reply;
}

/**
 * Listens from the moment of the call, so it has to be called before the reply can be handed
 * round.
 */
const next = <T extends CommandMessage>(reply: MessageClass<T>) =>
  new Promise<T>((resolve) => commandParse.once(reply.proto, {}, (data) => resolve(reply.decode(data))));

test('a player signs in, loses the connection and is known again on the other line', async () => {
  const {
    accountId,
    token,
    server: suggested,
  } = await post<LoginReply>('login', { username: 'somebody', password: 'x' });
  const entry = await post<GameReply>('game', { accountId, token, serverId: suggested!.id });
  Object.assign(GameData.gameData, { accountId, token, gameUrls: entry.gameUrls });

  connectToGameServer();
  SendMessage(authentication(), SystemCmd.AuthenticationRequest);
  expect((await next(AuthenticationResponse)).result).toBe(true);
  SendMessage(new StartGameRequest());
  const { result, playerinfo } = await next(StartGameResponse);
  expect([result.number, playerinfo?.heros.length]).toEqual([0, expect.any(Number)]);
  GameData.webManager!.enterGame();

  const { url } = GameData.webManager!;
  // One request loses its line before the reply; `times: 1` lets the repeated one through, whose
  // nickname ends the test.
  server.game.mischief.start('closeBeforeReply', { times: 1 });
  SendMessage(new PlayerRandomNameRequest());
  // Both listeners must stand before the first of the two replies comes, or the other could slip
  // by.
  const [known, clock] = await Promise.all([next(AuthenticationResponse), next(HeartbeatResponse)]);
  expect([known.result, Math.abs(clock.timestamp - Date.now()) < 1000]).toEqual([true, true]);
  expect(GameData.webManager!.url).not.toBe(url);
  expect((await next(RestartGameResponse)).result.number).toBe(0);
  expect((await next(PlayerRandomNameResponse)).nickname).toBeTruthy();
});
