import { mkdirSync, readdirSync } from 'node:fs';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { basename, join } from 'node:path';
import type { WebSocketServer } from 'ws';
import { LoginResultCode } from '../protocol/account';
import { AccountService, signIn } from './accounts/service';
import { Game, type GameOptions } from './game/game';
import type { Cycle } from './game/time/periods';
import { operate } from './operator';
import { endPayment } from './rules/goods/payments';
import { lockFolder } from './state/lock';
import { Store } from './state/store';
import { gameConfig } from './web/config';
import { Files } from './web/files';
import { readJson, sendJson } from './web/json';
import { oneByOne } from './web/oneByOne';
import { isAddressed, isOwn } from './web/origin';
import { openSockets } from './web/sockets';

export interface ServerOptions extends GameOptions {
  /** 0, the default, takes a free one. */
  port?: number;
  /** Others than this machine reach the server only when told so. */
  host?: string;
  /** The folder in which the server keeps everything. */
  state: string;
  /** What the content build and the client build made. */
  content?: string;
  client?: string;
}

export interface GameServer {
  port: number;
  url: string;
  game: Game;
  sockets: WebSocketServer;
  /** Moves the clock on, by milliseconds or to the next period: `pass(weekly)`. What falls due is done on return. */
  pass(span: number | Cycle): void;
  close(): Promise<void>;
}

/** Every file in the folder and its subfolders is a feature and says itself what it answers. */
export async function loadFeatures(): Promise<void> {
  const folder = new URL('features/', import.meta.url);
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) =>
    /^[\w/\\]+\.ts$/.test(name),
  );
  // One after the other and by their own names, so that their listeners stand in the same order in whatever folder.
  names.sort((a, b) => (basename(a) + a < basename(b) + b ? -1 : 1));
  for (const name of names) await import(new URL(name, folder).href);
}

/** What is asked for, unless the address makes no sense. */
function pathOf({ url }: IncomingMessage): string | undefined {
  try {
    return decodeURIComponent(new URL(url!, 'http://game').pathname);
  } catch {
    return undefined;
  }
}

export async function startServer(options: ServerOptions): Promise<GameServer> {
  const { port = 0, host = '127.0.0.1', state, development = false } = options;
  await loadFeatures();
  // It holds what passwords can be tried against.
  mkdirSync(state, { recursive: true, mode: 0o700 });
  const lock = lockFolder(state);
  const store = new Store(join(state, 'game.db'));
  const game = new Game(store, signIn(development), options);
  // What fell due during a stop is settled before the doors open, not on the first player's request.
  game.tick();
  const accounts = new AccountService(game, development);
  const files = new Files(options.client ?? 'out/client', options.content ?? 'out/content');

  const services: Record<string, (body: never, address: string, from: string) => object | Promise<object>> = {
    '/login': (body, _address, from) => accounts.login(body, from),
    '/servers': (body) => accounts.servers(body),
    '/game': (body, address) => accounts.entry(body, address),
    '/params': (_body, address) => ({
      result: 0,
      server: { url: `http://${address}`, pay_url: `http://${address}/pay` },
    }),
    '/pay': (body) => endPayment(game, body),
    ...(development && { '/operator': (body: never) => operate(game, body) }),
  };

  async function respond(request: IncomingMessage, response: ServerResponse): Promise<void> {
    if (!isAddressed(request, host)) return sendJson(response, {}, 403);
    const address = request.headers.host ?? `${host}:${port}`;
    const path = pathOf(request);
    if (path === undefined) return sendJson(response, {}, 400);
    if (path === '/config.json') return sendJson(response, gameConfig(address, development));
    if (request.method === 'GET' || request.method === 'HEAD') return files.serve(request, response, path);
    const service = request.method === 'POST' && isOwn(request) ? services[path] : undefined;
    if (!service) return sendJson(response, {}, 404);
    const body = await readJson(request);
    const from = request.socket.remoteAddress ?? '';
    sendJson(response, body ? await service(body as never, address, from) : { result: LoginResultCode.Err_用户名错误 });
  }

  const web = createServer(
    oneByOne((request, response) => {
      respond(request, response).catch((error) => {
        console.error(error);
        if (response.headersSent) response.destroy();
        else sendJson(response, {}, 500);
      });
    }),
  );
  const sockets = openSockets(web, host, game);
  async function close(): Promise<void> {
    game.stop();
    for (const socket of sockets.clients) socket.terminate();
    web.closeAllConnections();
    await new Promise((done) => web.close(done));
    store.close();
    lock.release();
  }
  await new Promise<void>((done, fail) => {
    // The socket server passes on the faults of the web server.
    sockets.once('error', fail);
    web.listen(port, host, done);
  }).catch(async (error) => {
    await close();
    throw error;
  });

  const bound = (web.address() as AddressInfo).port;
  return {
    port: bound,
    url: `http://${host}:${bound}/`,
    game,
    sockets,
    pass: (span) => game.pass(span),
    close,
  };
}
